import { useAppSelector } from '@/core/store';
import { useLinesByWeek } from '@/features/player_card/projections/use_weekly_lines';
import { getFiguresSeason } from '@/state/sport_info';

const BEFORE_A_SEASON = ['off', 'pre'];

/** A player's statistics and projections, week by week, for the views that are drawn from them. */
export function useResearchSeason(sport: string, playerId: string, season: string) {
  const displaySeason = useAppSelector((state) => getFiguresSeason(state, sport, season));
  const isPreseason = useAppSelector(({ sportInfo }) =>
    BEFORE_A_SEASON.includes(sportInfo[sport]?.season_type ?? ''),
  );
  const isWanted = !!playerId;
  const isLastWanted = isWanted && displaySeason !== season;
  const now = { sport, playerId, season };
  const last = { sport, playerId, season: displaySeason };
  const stats = [useLinesByWeek(now, 'stat', isWanted), useLinesByWeek(last, 'stat', isLastWanted)];
  const loads = [
    ...stats,
    useLinesByWeek(now, 'proj', isWanted),
    useLinesByWeek(last, 'proj', isLastWanted),
  ];
  return {
    calendar: { displaySeason, isPreseason },
    /** Asks once more for statistics that haven't come. */
    retry: stats.find(({ hasFailed }) => hasFailed)?.retry,
    loading: !isWanted || loads.some(({ loading, weeks }) => loading && !weeks),
  };
}
