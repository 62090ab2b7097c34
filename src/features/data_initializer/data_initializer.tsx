import { useEffect, useEffectEvent, useRef } from 'react';
import { useAppDispatch, useAppSelectorShallowEqual } from '@/core/store';
import { ScoreChannelListener } from '@/features/scores/live/score_channel_listener';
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
  const complete = useEffectEvent(() => onRefreshComplete?.());
  const load = useEffectEvent((league: string | undefined, force: boolean) =>
    dispatch(
      runLoads(excludePlayerInitializers ? requests : [...requests, 'Players'], league, force),
    ),
  );
  const isWanted = isLoading || isRefreshing;

  // Where `isLoading` stays true for good, the end of a refresh must not start another run.
  const hasJustRefreshed = useRef(false);
  useEffect(() => {
    const isEndOfRefresh = hasJustRefreshed.current && !isRefreshing;
    hasJustRefreshed.current = isRefreshing;
    if (!isWanted || isEndOfRefresh) return;
    let isCurrent = true;
    load(leagueId, isRefreshing).then(() => isCurrent && complete());
    return () => {
      isCurrent = false;
    };
  }, [isWanted, isRefreshing, leagueId]);

  return excludeScoreListeners
    ? null
    : sports.map((sport) => <ScoreChannelListener key={sport} sport={sport} />);
}
