import { type RootState, useAppSelector } from '@/core/store';
import { useLinesByWeek } from '@/features/player_card/projections/use_weekly_lines';

/** Until a season's second week, its figures say too little: then the last one is shown. */
const getDisplaySeason = ({ sportInfo }: RootState, sport: string, season: string): string => {
  const { season_type: type, week = 1, previous_season: previous } = sportInfo[sport] ?? {};
  return ((type === 'pre' || (type === 'regular' && week <= 1)) && previous) || season;
};

/** A player's statistics and projections, week by week, for the views that are drawn from them. */
export function useResearchSeason(sport: string, playerId: string, season: string) {
  const displaySeason = useAppSelector((state) => getDisplaySeason(state, sport, season));
  const isPreseason = useAppSelector(({ sportInfo }) => sportInfo[sport]?.season_type === 'pre');
  const isWanted = !!playerId;
  const isLastWanted = isWanted && displaySeason !== season;
  const now = { sport, playerId, season };
  const last = { sport, playerId, season: displaySeason };
  const loads = [
    useLinesByWeek(now, 'stat', isWanted),
    useLinesByWeek(now, 'proj', isWanted),
    useLinesByWeek(last, 'stat', isLastWanted),
    useLinesByWeek(last, 'proj', isLastWanted),
  ];
  return {
    displaySeason,
    isPreseason,
    loading: !isWanted || loads.some(({ loading, weeks }) => loading && !weeks),
  };
}
