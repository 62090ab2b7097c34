import {
  CommonActions,
  type NavigationAction,
  type NavigationContainerRef,
  type ParamListBase,
  StackActions,
} from '@react-navigation/native';
import { AnalyticsTracker } from '@/core/analytics';
import { addBreadcrumb } from '@/core/crash';
import type { RouteName } from './route_names';

type Container = NavigationContainerRef<ParamListBase>;
type Params = Record<string, unknown>;

// The navigators register here, so that code outside of any screen can navigate.
const registered: { main: Container | null; rightPanel: Container | null; isModalOpen: boolean } = {
  main: null,
  rightPanel: null,
  isModalOpen: false,
};

export function setMainNavigator(container: Container | null): void {
  registered.main = container;
}

export function setLandscapeRightPanelNavigator(container: Container | null): void {
  registered.rightPanel = container;
}

export function getLandscapeRightPanelNavigator(): Container | null {
  return registered.rightPanel;
}

export function setIsModalOpen(isOpen: boolean): void {
  registered.isModalOpen = isOpen;
}

export function getIsModalOpen(): boolean {
  return registered.isModalOpen;
}

/** Before the container's first navigator has mounted there is nothing that could take an action. */
const getMain = () => (registered.main?.isReady() ? registered.main : undefined);

const dispatchToMain = (action: NavigationAction) => getMain()?.dispatch(action);

/** Leads back to a screen that is open further down, rather than opening it a second time. */
const GO_BACK_TO_OPEN = { pop: true };

export function navigateMain(name: RouteName, params?: Params): void {
  dispatchToMain(CommonActions.navigate(name, params, GO_BACK_TO_OPEN));
}

export function navigateMainNested(name: RouteName, screen: RouteName, params?: Params): void {
  navigateMain(name, { screen, params, ...GO_BACK_TO_OPEN });
}

/** Puts one screen in place of all that fills the window. */
export function resetMain(name: RouteName, params?: Params): void {
  getMain()?.resetRoot({ index: 0, routes: [{ name, params }] });
}

/** Puts a screen in place of the focused one. */
export function replaceMain(name: RouteName, params?: Params): void {
  dispatchToMain(StackActions.replace(name, params));
}

/** Closes the topmost route of the root stack, whatever is focused inside it. */
export function dismissStack(): void {
  const state = getMain()?.getRootState();
  if (!state) return;
  const source = state.routes.at(-1)?.key;
  dispatchToMain({ ...CommonActions.goBack(), source, target: state.key });
}

/** The current route of the window, for code that is not inside a screen. */
export function getCurrentMainRouteData(): { routeName: string; params: Params } {
  const route = getMain()?.getCurrentRoute();
  return { routeName: route?.name ?? '', params: { ...route?.params } };
}

export function trackScreenMobile(name: string, params: Params): void {
  AnalyticsTracker.mobile_trackScreen(name, params);
  addBreadcrumb({ category: 'screen', message: `Navigate to ${name}`, level: 'info' });
}
