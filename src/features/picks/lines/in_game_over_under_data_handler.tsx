import { useEffect, useEffectEvent, useState } from 'react';
import { useAppSelector } from '@/core/store';
import { getInGameSquadSports } from '@/state/dfs';
import {
  useAppState,
  useDidUpdateEffect,
  useIsScreenAndTabFocused,
  useMessageBus,
} from '@/ui/hooks';
import { followLines } from './follow_lines';
import { useInGameLineGroupsForGame } from './line_queries';
import { onInGameLineGroupUpdates } from './writers';

interface InGameOverUnderDataHandlerProps {
  sport: string;
  gameId: string;
  /** Told whether the game's lines are being loaded, after the first drawing. */
  onLoadingChange?: (isLoading: boolean) => void;
}

/** Keeps the lines of a running game up to date while its screen is shown. */
export function InGameOverUnderDataHandler(props: InGameOverUnderDataHandlerProps) {
  return useAppSelector(getInGameSquadSports).includes(props.sport) ? (
    <GameFollower {...props} />
  ) : null;
}

function GameFollower({ sport, gameId, onLoadingChange }: InGameOverUnderDataHandlerProps) {
  const season = useAppSelector(({ sportInfo }) => sportInfo[sport]?.season);
  const seasonType = useAppSelector(({ sportInfo }) => sportInfo[sport]?.season_type);
  const { isScreenAndTabFocused: isFocused } = useIsScreenAndTabFocused();
  const isInFront = useAppState() !== 'background';
  const [isLoading, setIsLoading] = useState(false);

  const isKnown = !!season && !!seasonType;
  const { refetch } = useInGameLineGroupsForGame({
    sport,
    gameId,
    season: season ?? '',
    seasonType: seasonType ?? '',
    // Only the state is of interest here: no update of a line draws this again.
    queryConfig: { enabled: isKnown, select: () => undefined },
  });

  const load = useEffectEvent(async (isShown: boolean) => {
    if (isShown) setIsLoading(true);
    await refetch({ cancelRefetch: false });
    setIsLoading(false);
  });

  const isActive = isFocused && isInFront;
  useEffect(() => {
    if (!isActive || !season || !seasonType) return;
    return followLines({
      topic: `dfs:line_group_updates.in_game.v2:${sport}_${seasonType}_${season}_${gameId}`,
      window: 1000,
      onBatch: (lineGroups) =>
        onInGameLineGroupUpdates({ sport, season, seasonType, gameId, lineGroups }),
      onJoined: () => load(true),
    });
  }, [isActive, sport, season, seasonType, gameId]);

  useMessageBus(
    (stream) =>
      stream
        .filter(
          ({ type, action }) =>
            type === 'solo_over_under' && action === 'fetch_in_game_line_groups',
        )
        .subscribe(() => load(false)),
    [],
  );

  useDidUpdateEffect(() => onLoadingChange?.(isLoading), [isLoading]);
  return null;
}
