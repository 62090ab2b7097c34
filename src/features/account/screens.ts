import { declareScreens, screen } from '@/navigation';

/** They stand in the profile's stack. */
export const accountScreens = declareScreens({
  GenericStackScreens: {
    AccountSettingsScreen: screen(() => import('./account_settings_screen')),
    AccountSettingsSystemScreen: screen(() => import('./preferences/system_screen')),
    AccountSettingsNotificationScreen: screen(() => import('./preferences/notification_screen')),
    AccountSettingsUsernameScreen: screen(() => import('./editors/username_screen')),
    AccountSettingsPasswordScreen: screen(() => import('./editors/password_screen')),
    AccountSettingsPhoneEmailScreen: screen(() => import('./editors/contact_screen')),
    AccountSettingsPhoneEmailVerifyScreen: screen(() => import('./editors/contact_code_screen')),
    AccountConfirmationScreen: screen(() => import('./editors/confirmation_screen')),
    AccountDeleteScreen: screen(() => import('./deletion/account_delete_screen')),
    AccountDeleteConfirmationScreen: screen(
      () => import('./deletion/account_delete_confirmation_screen'),
    ),
  },
});
