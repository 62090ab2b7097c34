import { isLeagueOfLegends } from '@/constants/sports';
import type { Operation } from '@/core/store';
import { REGULAR_SEASON } from '@/features/scores/player_points/player_lines';
import { getLeaguePlayersStatus } from '@/state/league';
import {
  getOwnershipKey,
  getPlayersOwnership,
  getSeasonProjectionsByPositions,
  getSeasonStatsByPositions,
  getWeeklyProjectionsByPositions,
  getWeeklyStatsByPositions,
  type PlayerStatLine,
} from '@/state/player';
import { batchGetScoresByWeek } from '@/state/score';
import { averagePlayedGames, keepComingGames } from './basketball_lines';
import { getListCalendar, getListScoring, getOwnershipWeek } from './list_inputs';
import { sumGames } from './lol_lines';
import type { ListPlace, ListSettings } from './types';

export interface LoadedLines {
  lines: readonly PlayerStatLine[];
  /** What the lines are of: not what was asked for, where the list has fallen back. */
  settings: ListSettings;
  errors?: readonly string[];
}

function requestLines(
  sport: string,
  { statType, period, season }: ListSettings,
  positions: readonly string[],
  orderBy: string,
): Operation<Promise<{ data?: readonly PlayerStatLine[]; errors?: readonly string[] }>> {
  if (typeof period !== 'number') {
    const request =
      statType === 'stats' ? getSeasonStatsByPositions : getSeasonProjectionsByPositions;
    return request(sport, season, REGULAR_SEASON, positions, orderBy);
  }
  return statType === 'stats'
    ? getWeeklyStatsByPositions(sport, season, period, REGULAR_SEASON, positions, true)
    : getWeeklyProjectionsByPositions(sport, season, period, REGULAR_SEASON, positions, orderBy);
}

/**
 * A list's lines, one a player, together with what its rows read from the store. One that may fall
 * back shows the week before, where nothing has been played yet.
 */
export const loadLines =
  (
    place: ListPlace,
    settings: ListSettings,
    mayFallBack = false,
  ): Operation<Promise<LoadedLines>> =>
  async (dispatch, getState) => {
    const { sport, leagueId } = place;
    const { statType, period } = settings;
    const calendar = getListCalendar(getState(), place);
    const { orderBy, leagueType } = getListScoring(getState(), place, settings);
    const week = typeof period === 'number' ? period : calendar.currentWeek;
    const shares = [
      calendar.season,
      REGULAR_SEASON,
      getOwnershipWeek(calendar, period),
      leagueType,
    ] as const;
    const hasShares = getState().player.ownership[sport]?.[getOwnershipKey(...shares)];

    if (period === week)
      dispatch(batchGetScoresByWeek(sport, REGULAR_SEASON, settings.season, week));
    const [{ data = [], errors }] = await Promise.all([
      dispatch(requestLines(sport, settings, calendar.positions, orderBy)),
      !hasShares && dispatch(getPlayersOwnership(sport, ...shares)),
      leagueId && dispatch(getLeaguePlayersStatus(leagueId)),
    ]);
    let lines = data;
    if (sport === 'nba' && statType === 'proj')
      lines = keepComingGames(data, getState().score.scoresMap);
    if (sport === 'nba' && statType === 'stats') lines = averagePlayedGames(data);
    if (isLeagueOfLegends(sport) && typeof period === 'number') lines = sumGames(data);

    return mayFallBack && !errors && lines.length === 0 && statType === 'stats' && week > 1
      ? dispatch(loadLines(place, { ...settings, period: week - 1 }))
      : { lines, settings, errors };
  };
