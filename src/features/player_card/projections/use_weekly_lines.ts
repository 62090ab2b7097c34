import { useAppSelector } from '@/core/store';
import {
  getPlayerSeasonKey,
  getPlayerStats,
  type LinesByWeek,
  type StatCategory,
} from '@/state/player';
import { useLoadWhenMissing, useReturns } from '@/ui/hooks';

const HELD_IN = { stat: 'playerStats', proj: 'playerProjections' } as const;

interface PlayerSeason {
  sport: string;
  playerId: string;
  season: string;
}

/** A player's regular season by week: what is held at once, the newest when it has come. */
export function useLinesByWeek(
  { sport, playerId, season }: PlayerSeason,
  category: StatCategory,
  isWanted = true,
) {
  const key = getPlayerSeasonKey(playerId, season);
  const weeks = useAppSelector(
    ({ player }): LinesByWeek | undefined => player[HELD_IN[category]][key],
  );
  const { loading, hasFailed, retry } = useLoadWhenMissing(
    `weekly ${category} ${sport} ${key} ${useReturns()}`,
    (dispatch) => dispatch(getPlayerStats(playerId, sport, season, category, 'regular')),
    isWanted,
  );
  return { weeks, loading, hasFailed: hasFailed && !weeks, retry };
}

/** Of a sport with one game a week. */
export const lineOfWeek = (weeks: LinesByWeek | undefined, week: number) =>
  [weeks?.[week] ?? []].flat().at(0);

/** A football player's statistics, or projections, of any week. */
export function useWeeklyLines(player: PlayerSeason, category: StatCategory, isWanted?: boolean) {
  const { weeks } = useLinesByWeek(player, category, isWanted);
  return (week: number) => lineOfWeek(weeks, week)?.stats;
}
