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

const GATES = ROOT_CHOICES.map(([name]) => name);

/** Whether it would come by itself before what fills the window, and isn't what follows on that. */
export function comesUnasked(name: RootNavigatorName, present: RootNavigatorName): boolean {
  return GATES.includes(name) && GATES.indexOf(name) < GATES.indexOf(present);
}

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
