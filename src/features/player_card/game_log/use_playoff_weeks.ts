/*
 * Reads a player's weekly postseason lines from the store and asks for them when they are missing,
 * handing back the weeks with the means to retry.
 */
import { useAppSelector } from '@/core/store';
import { getPlayerSeasonKey, getSeasonStatsForPlayer, type LinesByWeek } from '@/state/player';
import { useLoadWhenMissing } from '@/ui/hooks';
import type { SeasonRowProps } from '../summary/use_season_line';

/**
 * One shared object, so callers get the same reference on each render while there is nothing to
 * show.
 */
const NO_WEEKS: LinesByWeek = {};

/** A player's lines after the regular season, by week; none where they are not wanted. */
export function usePlayoffWeeks({ sport, playerId, season }: SeasonRowProps, isWanted: boolean) {
  const key = getPlayerSeasonKey(playerId, season, 'post');
  const weeks = useAppSelector(({ player }) => player.playerSeasonStats[sport]?.[key]);
  const load = useLoadWhenMissing(
    `playoff weeks ${sport} ${key}`,
    (dispatch) =>
      dispatch(getSeasonStatsForPlayer(sport, playerId, season, 'post', { grouping: 'week' })),
    isWanted,
  );
  // The flag is checked here too, since the store may hold weeks that this caller does not want.
  return {
    weeks: (isWanted && (weeks as LinesByWeek | undefined)) || NO_WEEKS,
    hasFailed: load.hasFailed,
    retry: load.retry,
  };
}
