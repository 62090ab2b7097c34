import { type DeferredRoutes, getFirstRoute, type RootNavigatorName } from '@/navigation';
import type { getRootNavigatorState } from '@/state/native_ui';

type RootNavigatorState = ReturnType<typeof getRootNavigatorState>;

/** The first row whose flag is set fills the window. */
const ROOT_CHOICES: readonly [RootNavigatorName, keyof RootNavigatorState][] = [
  ['InviteNavigator', 'isShowInviteScreens'],
  ['OnboardingNavigator', 'isShowNewUserOnboadingScreens'],
  ['TermsNavigator', 'hasRequiredLegalAgreements'],
  ['KycNavigator', 'isShowLocationCheck'],
  ['MainNavigator', 'isShowLoggedInScreens'],
];

/** A gate without screens is passed over: nobody could get through it. */
export function chooseRootNavigator(
  state: RootNavigatorState,
  routes: DeferredRoutes,
): RootNavigatorName {
  const choice = ROOT_CHOICES.find(
    ([name, flag]) =>
      state[flag] && (name === 'MainNavigator' || getFirstRoute(name, routes.readAll())),
  );
  return choice?.[0] ?? 'AuthNavigator';
}
