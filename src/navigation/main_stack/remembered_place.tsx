import type {
  NavigationState,
  ParamListBase,
  StackNavigationState,
} from '@react-navigation/native';
import type { StackNavigatorProps } from '@react-navigation/stack';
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

/** Where the user was: the tab, and the league if one was open. It survives a restart. */
class PlaceKeeper {
  /** The screens of stacks that were left. These last only for the session. */
  readonly navigatorStates = new Map<string, NavigationState>();
  /** What is being written in a tab, what is chosen there, and how far down its lists are. */
  readonly notes = new Map<string, { isSplit: boolean; text: string }>();
  /** The screens of each tab, and the bar that it stands in. */
  readonly tabStates = new Map<
    string,
    { bar: string; state: StackNavigationState<ParamListBase> }
  >();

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
 * Props for a tab's stack. A turn of a tablet moves some tabs to another bar, and so builds their stacks
 * anew: on the screens that were open.
 */
export function useMovedTab(
  tab: string,
  bar: string,
): Pick<StackNavigatorProps, 'screenListeners' | 'UNSTABLE_router'> {
  const states = usePlaceKeeper()?.tabStates;
  return {
    screenListeners: {
      state: ({ data }) =>
        states?.set(tab, { bar, state: data.state as StackNavigationState<ParamListBase> }),
    },
    UNSTABLE_router: (router) => ({
      getInitialState(options) {
        const kept = states?.get(tab);
        return kept && kept.bar !== bar
          ? router.getRehydratedState(kept.state, options)
          : router.getInitialState(options);
      },
    }),
  };
}
