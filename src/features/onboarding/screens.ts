/*
 * Declares the onboarding screens for two navigators: the sign-up steps with a modal stack for the
 * terms, and the tabs tour as a transparent modal. The screens are given as import functions, so
 * their modules can load when asked for.
 */
import { termsScreens } from '@/features/legal/screens';
import { declareScreens, screen, stack } from '@/navigation';

export const OnboardingInterface = declareScreens({
  OnboardingNavigator: {
    OnboardAgeScreen: screen(() => import('./onboard_age_screen')),
    OnboardBirthdateScreen: screen(() => import('./onboard_birthdate_screen')),
    OnboardNotificationScreen: screen(() => import('./onboard_notification_screen')),
    TermsScreenStack: stack('TermsIndexScreen', termsScreens, { presentation: 'modal' }),
  },
  GlobalFullscreenModals: {
    TabsOnboardingScreen: screen(() => import('./tabs_tour/tabs_onboarding_screen'), {
      presentation: 'transparentModal',
    }),
  },
});
