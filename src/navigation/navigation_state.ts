import { sumBy } from '@/utils/numbers';

/** A navigation state as the readers below see it: any navigator's, complete or not yet filled in. */
export interface StateNode {
  routes?: readonly RouteNode[];
  routeNames?: readonly string[];
  index?: number;
  key?: string;
  /** Of tabs: the way back through them. */
  history?: readonly unknown[];
}

export interface RouteNode {
  name: string;
  key?: string;
  params?: unknown;
  state?: StateNode;
}

export function focusedRoute(state: StateNode | undefined): RouteNode | undefined {
  return state?.routes?.[state.index ?? -1];
}

export function routeNamed(state: StateNode | undefined, name: string): RouteNode | undefined {
  return state?.routes?.find((route) => route.name === name);
}

/** The deepest focused route. */
export function getActiveRouteFromNavigationStateRecursive(
  state: StateNode | undefined,
): RouteNode | undefined {
  const route = focusedRoute(state);
  return route?.state ? getActiveRouteFromNavigationStateRecursive(route.state) : route;
}

/** The outermost route on the focused chain that the predicate accepts. */
export function findRouteFromNavigationStateRecursive(
  state: StateNode | undefined,
  predicate: (route: RouteNode) => boolean,
): RouteNode | undefined {
  const route = focusedRoute(state);
  if (!route || predicate(route)) return route;
  return findRouteFromNavigationStateRecursive(route.state ?? getOpeningState(route), predicate);
}

/** Until something moves in a navigator, those around it know only which screen it was opened at. */
export function getOpeningState(route: RouteNode): StateNode | undefined {
  const { screen, params } = (route.params ?? {}) as { screen?: string; params?: unknown };
  return screen ? { index: 0, routes: [{ name: screen, params }] } : undefined;
}

/** Whether a route on the focused chain has this text in its name. */
export const isOnFocusedChain = (state: StateNode | undefined, text: string): boolean =>
  !!findRouteFromNavigationStateRecursive(state, ({ name }) => name.includes(text));

/** The focused bottom tab, given the state of the left drawer. */
export function getActiveTab(drawerState: StateNode | undefined): string | undefined {
  return focusedRoute(routeNamed(drawerState, 'MainBottomTabs')?.state)?.name;
}

/** The focused route inside the focused tab's stack, given the main stack's root state. */
export function getActiveTabRoute(rootState: StateNode | undefined): RouteNode | undefined {
  const tabs = routeNamed(routeNamed(rootState, 'MainLeftDrawer')?.state, 'MainBottomTabs');
  return focusedRoute(focusedRoute(tabs?.state)?.state);
}

/** How many steps lead back through all that is open, tabs beside the focused one included. */
export function countStepsBack({ index = 0, history, routes = [] }: StateNode = {}): number {
  const steps = history ? history.length - 1 : index;
  return steps + sumBy(routes, ({ state }) => countStepsBack(state));
}

/** The league id in a chain of nested route params; the deepest one wins. */
export function getLeagueIdFromParams(params: unknown): string | undefined {
  if (typeof params !== 'object' || params === null) return undefined;
  const { params: nested, leagueId } = params as { params?: unknown; leagueId?: string };
  return getLeagueIdFromParams(nested) ?? (leagueId || undefined);
}
