import { declareScreens, screen, stack } from '@/navigation';

export const signInScreens = declareScreens({
  AuthNavigator: {
    LoginScreenStack: stack('LoginEmailOrUsernameScreen', {
      LoginEmailOrUsernameScreen: screen(() => import('./login_email_or_username_screen')),
      LoginPasswordScreen: screen(() => import('./login_password_screen')),
    }),
  },
});
