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
import {
  findRouteFromNavigationStateRecursive,
  getActiveTab,
  getActiveTabRoute,
  getLeagueIdFromParams,
  routeNamed,
  type StateNode,
} from '../navigation_state';

const TAB_KEY = 'initialTab';
const LEAGUE_KEY = 'initialLeagueId';

type TabRoute = TabNavigationState<ParamListBase>['routes'][number];
type TabsRouter = Router<TabNavigationState<ParamListBase>, NavigationAction>;

/** Where the user was: the tab, and the league if one was open. It survives a restart. */
class PlaceKeeper {
  /** The screens of stacks that were left. These last only for the session. */
  readonly navigatorStates = new Map<string, NavigationState>();
  /** The tabs, with the screens that are open in each. */
  readonly tabRoutes = new Map<string, TabRoute>();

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
 * and so go on without a break.
 */
export function useMovedTabs() {
  const routes = usePlaceKeeper()?.tabRoutes;
  const keep = ({ data }: { data: { state: TabNavigationState<ParamListBase> } }) => {
    for (const route of data.state.routes) routes?.set(route.name, route);
  };
  const takeOver = (
    router: TabsRouter,
  ): Pick<TabsRouter, 'getInitialState' | 'getStateForRouteNamesChange'> => ({
    getInitialState(options) {
      const { index, ...initial } = router.getInitialState(options);
      const taken = initial.routes.map((route) => routes?.get(route.name) ?? route);
      const state = { index, routes: taken } as PartialState<TabNavigationState<ParamListBase>>;
      return router.getRehydratedState(state, options);
    },
    getStateForRouteNamesChange(state, options) {
      const others = [...(routes?.values() ?? [])].filter(
        ({ name }) => !state.routeNames.includes(name),
      );
      const known = { ...state, routes: [...state.routes, ...others] };
      return router.getStateForRouteNamesChange(known, options);
    },
  });
  return { state: keep, UNSTABLE_router: takeOver };
}
