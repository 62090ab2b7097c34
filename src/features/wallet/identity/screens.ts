/*
 * Declares the two ways into the identity check: a full-screen modal, and a stack in the KYC
 * navigator next to the location check and the terms. Both start at the same screen.
 */
import { accountScreens } from '@/features/account/screens';
import { termsScreens } from '@/features/legal/screens';
import { declareScreens, screen, stack } from '@/navigation';

const { AccountSettingsPhoneEmailScreen, AccountSettingsPhoneEmailVerifyScreen } =
  accountScreens.GenericStackScreens;

/**
 * Shared by both stacks, so a screen added here can be reached from either. The account's contact
 * screens are included under their own names.
 */
const verificationScreens = {
  KYCVerificationScreen: screen(() => import('./kyc_verification_screen')),
  AccountSettingsPhoneEmailScreen,
  AccountSettingsPhoneEmailVerifyScreen,
};

export const identityScreens = declareScreens({
  GlobalFullscreenModals: {
    KYCVerificationModal: stack('KYCVerificationScreen', verificationScreens),
  },
  KycNavigator: {
    SignupLocationCheckScreen: screen(() => import('../location/signup_location_check_screen')),
    TermsAndConditionsStack: stack('TermsIndexScreen', termsScreens, {
      presentation: 'modal',
      gestureEnabled: false,
    }),
    KYCVerificationScreenStack: stack('KYCVerificationScreen', verificationScreens),
  },
});
