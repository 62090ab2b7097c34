import { useAppSelector } from '@/core/store';
import { getPlayerSeasonKey, getPlayerStats, type StatCategory } from '@/state/player';
import { useLoadWhenMissing } from '@/ui/hooks';

const HELD_IN = { stat: 'playerStats', proj: 'playerProjections' } as const;

/** A football player's regular season by week: what is held at once, the newest when it has come. */
export function useWeeklyLines(
  { sport, playerId, season }: { sport: string; playerId: string; season: string },
  category: StatCategory,
  isWanted = true,
) {
  const key = getPlayerSeasonKey(playerId, season);
  const weeks = useAppSelector(({ player }) => player[HELD_IN[category]][key]);
  useLoadWhenMissing(
    `weekly ${category} ${sport} ${key}`,
    (dispatch) => dispatch(getPlayerStats(playerId, sport, season, category, 'regular')),
    isWanted,
  );
  return (week: number) => [weeks?.[week] ?? []].flat().at(0)?.stats;
}
