import { legalSamples } from '@/features/legal/screens.tour';
import type { TourSamples } from '@/navigation';
import type { signInScreens } from './screens';

const email = 'newcomer@example.com';
const withCode = { code: '1234', onCodeError: () => undefined };

export const signInSamples = {
  ...legalSamples,
  LoginPasswordScreen: () => ({ emailOrUsername: 'ada' }),
  SignupPasswordScreen: () => ({ email }),
  VerifyCodeScreen: () => ({ action: 'signup', email }),
  SignupUsernameScreen: () => ({ email, ...withCode }),
  SignupAvatarScreen: () => ({ onSelectAvatar: () => undefined }),
  SetNewPasswordScreen: () => ({ emailOrPhone: email, ...withCode }),
  InviteErrorScreen: () => ({ errors: ['This invitation has expired.'] }),
} satisfies TourSamples<typeof signInScreens>;
