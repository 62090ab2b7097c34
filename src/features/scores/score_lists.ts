import { useMemo } from 'react';
import { weatherImages } from '@/assets/catalogues/weather';
import { SCORE_SPORTS } from '@/constants/sports';
import { TeamService } from '@/core/services';
import { useAppSelectorShallowEqual } from '@/core/store';
import {
  getForecastFromScore,
  getGenericScoreDetails,
  getIsSportFilterAppliedForScore,
  isNightGame,
  sortScores,
} from '@/rules/games';
import type { Game } from '@/state/score';
import { dayjs } from '@/utils/dates';

type Games = readonly Game[] | undefined;

// By their own names: only so does the compiler know them for hooks, and remember what follows.
const { useFavoriteTeams, useTeamsBySport } = TeamService.Hooks;

const NONE: readonly never[] = [];

/** The sports that are being played. */
export const useSportsInSeason = () =>
  useAppSelectorShallowEqual(({ sportInfo }) =>
    SCORE_SPORTS.filter((sport) => (sportInfo[sport]?.season_type ?? 'off') !== 'off'),
  );

/** The user's favourite teams first, then what is running. */
export function useSortedScores(games: Games): readonly Game[] {
  const { data: favorites = NONE } = useFavoriteTeams();
  // A list that is new each time would have `useCalmOrder` draw for ever.
  return useMemo(() => sortScores(games ?? NONE, favorites), [games, favorites]);
}

/** The same day by day, from a date on: from today, unless one is given. */
export function useSortedScoresFromDate(games: Games, date?: dayjs.ConfigType): readonly Game[] {
  const { data: favorites = NONE } = useFavoriteTeams();
  const from = dayjs(date).format('YYYY-MM-DD');
  return useMemo(() => sortScores(games ?? NONE, favorites, from), [games, favorites, from]);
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
  return weatherImages[isNightGame(game) ? 'night' : 'sunny'];
}
