import type { TourSamples } from '@/navigation';
import type { signInScreens } from './screens';

export const signInSamples = {
  LoginPasswordScreen: () => ({ emailOrUsername: 'ada' }),
} satisfies TourSamples<typeof signInScreens>;
