import {
  CommonActions,
  DrawerActions,
  type NavigationContainerRef,
  type NavigationState,
  type ParamListBase,
} from '@react-navigation/native';
import { screenOccurrences } from '@/core/analytics';
import { addBreadcrumb, logExceptionMessage } from '@/core/crash';
import { focusedRoute, getActiveTab, routeNamed, type StateNode } from './navigation_state';
import type { RouteArguments, RouteName } from './routes/route_names';
import { type Destination, type Move, type Origin, RoutePlaces } from './routes/route_places';
import type { RouteRenderer } from './routes/route_registry';

type Container = NavigationContainerRef<ParamListBase>;
type Params = Record<string, unknown>;

// The navigators register here, so that code outside of any screen can navigate.
const registered = {
  main: null as Container | null,
  rightPanel: null as Container | null,
  beside: undefined as Pick<Container, 'dispatch'> | undefined,
  places: new RoutePlaces(),
  /** There while the navigators are drawn with the first tables only. */
  readAllTables: undefined as (() => RouteRenderer) | undefined,
  waitingMoves: [] as (() => void)[],
  tabChoices: 0,
  /** What a user answers whom the last move would take from something unsent. */
  leaving: undefined as Promise<boolean> | undefined,
  /** Takes that question away. */
  leavingQuestion: undefined as AbortController | undefined,
  /** The keys of the pages that hold something unsent. */
  unsent: new Set<string>(),
  isModalOpen: false,
};

export function setMainNavigator(
  container: Container | null,
  places = new RoutePlaces(),
  readAllTables?: () => RouteRenderer,
): void {
  Object.assign(registered, { main: container, places, readAllTables });
  if (readAllTables) return;
  const moves = registered.waitingMoves.splice(0);
  if (container) for (const move of moves) move();
}

/** Whatever needs a table that isn't read yet happens as soon as the navigators are drawn with it. */
export function waitForTables(move: () => void): boolean {
  if (!registered.readAllTables) return false;
  registered.waitingMoves.push(move);
  registered.readAllTables();
  return true;
}

/** `beside` leads from the right panel to the rest of the window. */
export function setLandscapeRightPanelNavigator(
  container: Container | null,
  beside?: Pick<Container, 'dispatch'>,
): void {
  Object.assign(registered, { rightPanel: container, beside });
}

export const getBesideRightPanel = () => registered.beside;

export function getLandscapeRightPanelNavigator(): Container | null {
  return registered.rightPanel?.isReady() ? registered.rightPanel : null;
}

export function setIsModalOpen(isOpen: boolean): void {
  registered.isModalOpen = isOpen;
}

export function getIsModalOpen(): boolean {
  return registered.isModalOpen;
}

/** Before the container's first navigator has mounted there is nothing that could take an action. */
export const getMain = () => (registered.main?.isReady() ? registered.main : undefined);

function getOpenTab(): string | undefined {
  return getActiveTab(routeNamed(getMain()?.getRootState(), 'MainLeftDrawer')?.state);
}

export function reportUnreachable(name: string): void {
  const message = `[Navigation] No screen called "${name}" can be opened from here`;
  logExceptionMessage(message);
  console.error(message);
}

/** Whether any feature has a route of this name, perhaps in a certain stack. */
export function isDeclared<Name extends string>(
  name: Foreign<Name> | RouteName,
  within: string = name,
): boolean {
  const { places } = registered.readAllTables?.() ?? registered;
  return places.getPaths(name).some((path) => path.includes(within));
}

/** False when no navigator around the caller leads there. */
function send(to: Pick<Container, 'dispatch'>, move: Move, where: Destination, from: Origin) {
  noteLeaving();
  const { places } = registered;
  const path = places.findPath(where, from);
  if (!path) return false;
  const rightPanel = getLandscapeRightPanelNavigator();
  const rightTabs = rightPanel?.getRootState()?.routeNames ?? [];
  const crossing = path.findIndex((step) => rightTabs.includes(step));
  if (rightPanel && crossing > 0) {
    // The way up to the tab uncovers the panels; the rest is the right panel's.
    to.dispatch(places.createAction(move, path.slice(0, crossing)));
    rightPanel.dispatch(places.createAction(move, path.slice(crossing), where.params));
  } else {
    const around = getMain()?.getRootState();
    const isBuried = places.isBuried(path, where.params, around, registered.unsent);
    const way = move === 'navigate' && isBuried ? 'push' : move;
    to.dispatch(places.createAction(way, path, where.params));
  }
  // The page that is left may have been opened from the drawer, which would now cover the tab.
  if (path[0] === 'MainLeftDrawer') getMain()?.dispatch(DrawerActions.closeDrawer());
  return true;
}

interface ScreenNavigation extends Pick<Container, 'dispatch'> {
  getState(): NavigationState | undefined;
  getParent(): ScreenNavigation | undefined;
}

/** Opens a route from a screen, which need not be the focused one. */
export function moveFrom(navigation: ScreenNavigation, move: Move, destination: Destination): void {
  // Sheets stand beside the navigators, and have only the container above them.
  if ('getRootState' in navigation) {
    moveMain(move, destination);
    return;
  }
  if (waitForTables(() => moveFrom(navigation, move, destination))) return;
  const routeNames: string[][] = [];
  for (let next: ScreenNavigation | undefined = navigation; next; next = next.getParent()) {
    routeNames.push(next.getState()?.routeNames ?? []);
  }
  // The right panel's screens have only their own tabs above them.
  if (!send(navigation, move, destination, { routeNames, tab: getOpenTab() }))
    moveMain(move, destination);
}

function listFocusedRouteNames(state: StateNode | undefined): Origin['routeNames'] {
  if (!state) return [];
  return [...listFocusedRouteNames(focusedRoute(state)?.state), state.routeNames ?? []];
}

function moveMain(move: Move, destination: Destination): boolean {
  const main = getMain();
  if (!main) return false;
  if (waitForTables(() => moveMain(move, destination))) return isDeclared(destination.name);
  const routeNames = listFocusedRouteNames(main.getRootState());
  const isSent = send(main, move, destination, { routeNames, tab: getOpenTab() });
  if (!isSent) reportUnreachable(destination.name);
  return isSent;
}

const toDestination = ([name, params]: readonly unknown[]) => ({ name, params }) as Destination;

/** Opens any route by its own name, in the nearest stack that has it. */
export function navigateMain<Name extends RouteName>(...route: RouteArguments<Name>): void {
  moveMain('navigate', toDestination(route));
}

/** The same, but never by way back: what lies over that screen, if it is open already, stays open. */
export function pushMain<Name extends RouteName>(...route: RouteArguments<Name>): void {
  moveMain('push', toDestination(route));
}

/** For a screen that several stacks or tabs have: opens it in the one that is named first. */
export function navigateMainNested<Name extends RouteName>(
  within: RouteName,
  ...route: RouteArguments<Name>
): void {
  moveMain('navigate', { ...toDestination(route), within });
}

/** Takes a text from outside, but no name that stands in the code. */
type Foreign<Name extends string> = string extends Name ? Name : never;

/**
 * For a name from a link or a mini. An unknown one is reported, and the user stays in place. The
 * app's own names go to `navigateMain`, which checks them and their params.
 */
export function navigateFromOutside<Name extends string>(
  name: Foreign<Name>,
  params?: object,
  within?: string,
): boolean {
  return moveMain('navigate', { name, params, within });
}

/** Puts one screen in place of all that fills the window. */
export function resetMain<Name extends RouteName>(...route: RouteArguments<Name>): void {
  const main = getMain();
  if (!main || waitForTables(() => resetMain(...route))) return;
  const { places } = registered;
  const destination = toDestination(route);
  const routeNames = [main.getRootState()?.routeNames ?? []];
  const path = places.findPath(destination, { routeNames, tab: getOpenTab() });
  if (path) main.resetRoot({ index: 0, routes: [places.nest(path, destination.params)] });
  else reportUnreachable(destination.name);
}

/** Puts a screen in place of the focused one. */
export function replaceMain<Name extends RouteName>(...route: RouteArguments<Name>): void {
  moveMain('replace', toDestination(route));
}

/** Closes the topmost route of the root stack, whatever is focused inside it. */
export function dismissStack(): void {
  const state = getMain()?.getRootState();
  if (!state) return;
  const source = state.routes.at(-1)?.key;
  getMain()?.dispatch({ ...CommonActions.goBack(), source, target: state.key });
}

/** The state of all navigators of the window, for code that is not inside a screen. */
export const getMainState = () => getMain()?.getRootState();

/**
 * Remembers all that is open now. What it answers leads back there, even if that has been closed
 * since, but nowhere once the user has chosen a tab.
 */
export function markPlace(): () => void {
  const state = getMain()?.getRootState();
  const { tabChoices } = registered;
  return () => {
    if (state && registered.tabChoices === tabChoices) getMain()?.resetRoot(state);
  };
}

/** For a page that holds something unsent; the answer ends it. */
export function noteUnsent(routeKey: string): () => void {
  registered.unsent.add(routeKey);
  return () => void registered.unsent.delete(routeKey);
}

/** Whether any open screen would ask before it closes. */
export const hasUnsent = () => registered.unsent.size > 0;

/** Only the last press counts: an earlier question that still stands is taken away. */
export function noteLeaving(answer?: Promise<boolean>, question?: AbortController): void {
  registered.leavingQuestion?.abort();
  Object.assign(registered, { leaving: answer, leavingQuestion: question });
}

/** Whether the last move has led on, or the user stays with something that he hasn't sent yet. */
export async function hasLeft(): Promise<boolean> {
  const answer = registered.leaving;
  if (!answer) return true;
  // After a yes, what lies further down may be unsent, too, and ask in its turn.
  return (await answer) && (registered.leaving === answer || hasLeft());
}

export function noteTabChoice(): void {
  registered.tabChoices += 1;
}

export const countTabChoices = () => registered.tabChoices;

/** The current route of the window, for code that is not inside a screen. */
export function getCurrentMainRouteData(): { routeName: string; params: Params } {
  const route = getMain()?.getCurrentRoute();
  return { routeName: route?.name ?? '', params: { ...route?.params } };
}

export function trackScreenMobile(name: string, params: Params): void {
  screenOccurrences.mobile_trackScreen(name, params);
  addBreadcrumb({ category: 'screen', message: `Navigate to ${name}`, level: 'info' });
}
