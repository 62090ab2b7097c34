import { useEffect, useEffectEvent } from 'react';
import { useAppDispatch, useAppSelectorShallowEqual } from '@/core/store';
import { ScoreChannelListener } from '@/features/scores/live/score_channel_listener';
import { useLoadWhenMissing } from '@/ui/hooks';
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

/** Draws nothing. Runs a screen's named loads when it opens, and again at each refresh. */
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
  const sports = useAppSelectorShallowEqual((state) => getSportsConcerned(state, leagueId));
  const names = excludePlayerInitializers ? requests : [...requests, 'Players' as const];
  const complete = useEffectEvent(() => onRefreshComplete?.());
  const refresh = useEffectEvent(() => dispatch(runLoads(names, leagueId, true)));

  const { loading } = useLoadWhenMissing(
    `${names} for ${leagueId} and ${sports}`,
    (load) => load(runLoads(names, leagueId, false)),
    isLoading && !isRefreshing,
  );
  useEffect(() => {
    if (isLoading && !loading) complete();
  }, [isLoading, loading]);

  useEffect(() => {
    if (!isRefreshing) return;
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
