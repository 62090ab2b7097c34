import type {
  NavigationAction,
  NavigationState,
  ParamListBase,
  PartialState,
  Router,
  TabNavigationState,
} from '@react-navigation/native';
import { createContext, type ReactNode, useContext, useEffect, useState } from 'react';
import { accountCache } from '@/core/storage';
import { countTabChoices } from '../navigation_service';
import {
  findRouteFromNavigationStateRecursive,
  getActiveTab,
  getActiveTabRoute,
  getLeagueIdFromParams,
  routeNamed,
  type StateNode,
} from '../navigation_state';
import type { TabBarPosition } from './main_tabs';

const TAB_KEY = 'initialTab';
const LEAGUE_KEY = 'initialLeagueId';

type TabsState = TabNavigationState<ParamListBase>;
type TabsRouter = Router<TabsState, NavigationAction>;

/** Stands in a bar that has no tabs. */
export const NO_TAB = 'NoTab';

/** Where the user was: the tab, and the league if one was open. It survives a restart. */
class PlaceKeeper {
  /** The screens of stacks that were left. These last only for the session. */
  readonly navigatorStates = new Map<string, NavigationState>();
  /** The tabs, with the screens that are open in each. */
  readonly tabRoutes = new Map<string, TabsState['routes'][number]>();
  /** As they last stood in one bar, and how often a tab had been chosen by then. */
  private allTabs?: TabsState;
  private choices?: number;
  /** That of a tablet's right panel, which a narrow window doesn't have. */
  private rightTab?: string;

  constructor(
    private tab: string | null,
    private leagueId: string | null,
  ) {}

  static async load(): Promise<PlaceKeeper> {
    const read = (key: string) => accountCache.getItem(key).catch(() => null);
    const [tab, leagueId] = await Promise.all([read(TAB_KEY), read(LEAGUE_KEY)]);
    return new PlaceKeeper(tab, leagueId);
  }

  getTab(): string | null {
    return this.tab;
  }

  getLeagueId(): string | null {
    return this.leagueId;
  }

  keepTabs(state: TabsState, position: TabBarPosition): void {
    for (const route of state.routes) this.tabRoutes.set(route.name, route);
    if (position === 'bottom') this.allTabs = state;
    const tab = state.routes[state.index].name;
    if (position === 'right' && tab !== NO_TAB) this.rightTab = tab;
  }

  /** To be called when a turn shares them out: what is pressed from now on counts as a move. */
  noteTurn(): void {
    this.choices = countTabChoices();
  }

  /**
   * The tab that was open while all stood in one bar, unless something has moved in these since. If that
   * isn't the right panel's, it goes on with its own.
   */
  findTabBefore({ routes }: TabsState, wanted: readonly string[]): string | null | undefined {
    if (routes[0].name === NO_TAB) {
      return this.tab && wanted.includes(this.tab) ? this.tab : this.rightTab;
    }
    const { allTabs } = this;
    const isUntouched =
      this.choices === countTabChoices() &&
      routes.every((route) => allTabs?.routes.includes(route));
    return isUntouched ? allTabs?.routes[allTabs.index].name : undefined;
  }

  /** Takes the place from the state of the main stack's root. */
  keep(rootState: StateNode): void {
    const tab = getActiveTab(routeNamed(rootState, 'MainLeftDrawer')?.state);
    // Before the tabs have reported a state of their own, nothing is known.
    if (!tab) return;
    const detail = findRouteFromNavigationStateRecursive(
      getActiveTabRoute(rootState)?.state,
      (route) => route.name.startsWith('LeaguesDetailScreen'),
    );
    const leagueId = getLeagueIdFromParams(detail?.params) ?? null;
    if (tab !== this.tab) write(TAB_KEY, tab);
    if (leagueId !== this.leagueId) write(LEAGUE_KEY, leagueId);
    this.tab = tab;
    this.leagueId = leagueId;
  }
}

/** A place that cannot be stored is only forgotten at the next start. */
function write(key: string, value: string | null): void {
  const done = value === null ? accountCache.removeItem(key) : accountCache.setItem(key, value);
  done.catch(() => undefined);
}

const PlaceContext = createContext<PlaceKeeper | undefined>(undefined);

/** Holds the navigators back for the moment that reading the remembered place takes. */
export function RememberedPlaceProvider({ children }: { children: ReactNode }) {
  const [place, setPlace] = useState<PlaceKeeper>();

  useEffect(() => {
    PlaceKeeper.load().then(setPlace);
  }, []);

  if (!place) return null;
  return <PlaceContext value={place}>{children}</PlaceContext>;
}

export const usePlaceKeeper = () => useContext(PlaceContext);

/** The tab to start on. It stays the same while the user goes on to others. */
export function useInitialTab(): string {
  const place = usePlaceKeeper();
  const [tab] = useState(() => place?.getTab() ?? 'FantasyTab');
  return tab;
}

/** The league that is open; at the start, the one that was open when the app last ran. */
export function useInitialSelectedLeagueId(): string | undefined {
  return usePlaceKeeper()?.getLeagueId() ?? undefined;
}

/**
 * Props for the tabs of a bar. A turn of a tablet moves some tabs to another one: they come as they were,
 * and so go on without a break. A turn back leads to the tab that was open before, if nobody has moved on.
 */
export function useMovedTabs(position: TabBarPosition) {
  const place = usePlaceKeeper();
  const keep = ({ data }: { data: { state: TabsState } }) => place?.keepTabs(data.state, position);
  useEffect(() => {
    if (position === 'bottom') return () => place?.noteTurn();
  }, [place, position]);
  const takeOver = (
    router: TabsRouter,
  ): Pick<TabsRouter, 'getInitialState' | 'getStateForRouteNamesChange'> => ({
    getInitialState(options) {
      const { index, ...initial } = router.getInitialState(options);
      const routes = initial.routes.map((route) => place?.tabRoutes.get(route.name) ?? route);
      return router.getRehydratedState({ index, routes } as PartialState<TabsState>, options);
    },
    getStateForRouteNamesChange(state, options) {
      const others = [...(place?.tabRoutes.values() ?? [])].filter(
        ({ name }) => !state.routeNames.includes(name),
      );
      const routes = [...state.routes, ...others];
      const openBefore = place?.findTabBefore(state, options.routeNames);
      const index = routes.findIndex(({ name }) => name === openBefore);
      const known = { ...state, routes, index: index < 0 ? state.index : index };
      return router.getStateForRouteNamesChange(known, options);
    },
  });
  return { state: keep, UNSTABLE_router: takeOver };
}
