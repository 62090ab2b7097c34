import { termsScreens } from '@/features/legal/screens';
import { declareScreens, screen, stack } from '@/navigation';

const VerifyCodeScreen = screen(() => import('./verify_code_screen'));
const InviteErrorScreen = screen(() => import('@/features/invites/landing/invite_error_screen'));

/** The road to a new account, which every signed-out stack holds. */
const signUpRoad = {
  SignupPhoneOrEmailScreen: screen(() => import('./sign_up/signup_phone_or_email_screen')),
  SignupPasswordScreen: screen(() => import('./sign_up/signup_password_screen')),
  VerifyCodeScreen,
  SignupUsernameScreen: screen(() => import('./sign_up/signup_username_screen')),
  InviteErrorScreen,
};

export const signInScreens = declareScreens({
  AuthNavigator: {
    AuthMain: stack('IntroScreen', {
      IntroScreen: screen(() => import('./intro/intro_screen')),
      ...signUpRoad,
    }),
    LoginScreenStack: stack('LoginScreen', {
      LoginScreen: screen(() => import('./login/login_screen')),
      LoginPhoneScreen: screen(() => import('./login/login_phone_screen')),
      LoginEmailOrUsernameScreen: screen(() => import('./login/login_email_or_username_screen')),
      LoginPasswordScreen: screen(() => import('./login/login_password_screen')),
      DevLoginScreen: screen(() => import('./login/dev_login_screen')),
      ForgotPasswordScreen: screen(() => import('./reset/forgot_password_screen')),
      SetNewPasswordScreen: screen(() => import('./reset/set_new_password_screen')),
      ...signUpRoad,
      ...termsScreens,
    }),
    SignupAvatarScreen: screen(() => import('./sign_up/signup_avatar_screen')),
    ForgotPasswordConfirmationScreen: screen(
      () => import('./reset/forgot_password_confirmation_screen'),
      { gestureEnabled: false },
    ),
    InviteErrorScreen,
  },
  InviteNavigator: {
    InviteMain: stack('InviteScreen', {
      InviteScreen: screen(() => import('@/features/invites/landing/invite_screen')),
      ...signUpRoad,
    }),
  },
  GenericStackScreens: { VerifyCodeScreen },
});
