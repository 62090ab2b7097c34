/*
 * Turns a screen's list of load names into store requests and reports back when they have ended.
 * There are two paths: a keyed load for opening, returning and a new week, and a forced one while
 * `isRefreshing` is set. The first stands still during a refresh, so one run doesn't report twice.
 * Unless excluded, a score listener is mounted for each sport concerned.
 */
import { useEffect, useEffectEvent } from 'react';
import { useAppDispatch, useAppSelector, useAppSelectorShallowEqual } from '@/core/store';
import { ScoreChannelListener } from '@/features/scores/live/score_channel_listener';
import { useLoadWhenMissing, useReturns } from '@/ui/hooks';
import { getSportsConcerned, type LoadName, runLoads } from './loads';

interface DataInitializerProps {
  requests: readonly LoadName[];
  leagueId?: string;
  excludePlayerInitializers?: boolean;
  excludeScoreListeners?: boolean;
  /** False for a screen that has its data already: nothing is loaded until it refreshes. */
  isLoading?: boolean;
  isRefreshing?: boolean;
  onRefreshComplete?: () => void;
}

/** Draws nothing. Runs a screen's named loads when it opens, at each refresh and return, and in a new week. */
export function DataInitializer({
  requests,
  leagueId,
  excludePlayerInitializers,
  excludeScoreListeners,
  isLoading = true,
  isRefreshing = false,
  onRefreshComplete,
}: DataInitializerProps) {
  const dispatch = useAppDispatch();
  // Compared by content, because a league's sport comes wrapped in a new array at each call.
  const sports = useAppSelectorShallowEqual((state) => getSportsConcerned(state, leagueId));
  // Joined into a string so that it compares by value: weeks 3 and 7 give "3,7", and a change in
  // either gives a new key below.
  const weeks = useAppSelector(({ sportInfo }) =>
    sports.map((sport) => sportInfo[sport]?.week).join(),
  );
  const returns = useReturns();
  const names = excludePlayerInitializers ? requests : [...requests, 'Players' as const];
  const complete = useEffectEvent(() => onRefreshComplete?.());
  // Silent during a refresh, which reports its own end.
  const completeLoad = useEffectEvent(() => !isRefreshing && complete());
  const refresh = useEffectEvent(() => dispatch(runLoads(names, leagueId, true)));

  // Whatever should cause a new load has to be part of this key: names, league, sports, weeks and
  // returns.
  const { loading } = useLoadWhenMissing(
    `${names} for ${leagueId} and ${sports} in ${weeks}, ${returns}`,
    (load) => load(runLoads(names, leagueId, false)),
    isLoading && !isRefreshing,
  );
  useEffect(() => {
    if (isLoading && !loading) completeLoad();
  }, [isLoading, loading]);

  useEffect(() => {
    if (!isRefreshing) return;
    // Set to false when the refresh is called off or the component goes away, so a late answer no
    // longer calls `onRefreshComplete`.
    let isCurrent = true;
    refresh().then(() => isCurrent && complete());
    return () => {
      isCurrent = false;
    };
  }, [isRefreshing]);

  return excludeScoreListeners
    ? null
    : sports.map((sport) => <ScoreChannelListener key={sport} sport={sport} />);
}
