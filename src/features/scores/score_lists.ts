import { weatherImages } from '@/assets/catalogues/weather';
import { TeamService } from '@/core/services';
import {
  getForecastFromScore,
  getGenericScoreDetails,
  getIsSportFilterAppliedForScore,
  sortScores,
} from '@/rules/games';
import type { Game } from '@/state/score';
import { dayjs } from '@/utils/dates';

type Games = readonly Game[] | undefined;

// By their own names: only so does the compiler know them for hooks, and remember what follows.
const { useFavoriteTeams, useTeamsBySport } = TeamService.Hooks;

const NONE: readonly never[] = [];
const NIGHT_FROM_HOUR = 19;

/** The user's favourite teams first, then what is running. */
export function useSortedScores(games: Games): readonly Game[] {
  const { data: favorites = NONE } = useFavoriteTeams();
  return sortScores(games ?? NONE, favorites);
}

/** The same day by day, from a date on: from today, unless one is given. */
export function useSortedScoresFromDate(games: Games, date?: dayjs.ConfigType): readonly Game[] {
  const { data: favorites = NONE } = useFavoriteTeams();
  return sortScores(games ?? NONE, favorites, dayjs(date).format('YYYY-MM-DD'));
}

/** The games of a college conference, or of the best of the poll; without a group, all. */
export function useFilteredScores(
  games: readonly Game[],
  group: string | undefined,
  sport: string,
) {
  const { data } = useTeamsBySport(sport, { enabled: !!group });
  return group
    ? games.filter((game) => getIsSportFilterAppliedForScore(data?.teamsMap, game, group, sport))
    : games;
}

export const useGenericScoreDetails = getGenericScoreDetails;

export function useWeatherIconForScore(game: Game) {
  const forecast = getForecastFromScore(game);
  if (forecast && forecast !== 'sunny') return weatherImages[forecast];
  return weatherImages[dayjs(game.start_time).hour() >= NIGHT_FROM_HOUR ? 'night' : 'sunny'];
}
