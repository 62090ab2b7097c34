import { cachedRead, pathOf, type QueryParams } from '@/core/api';
import type { Operation, RootState } from '@/core/store';
import { getGameDay } from '@/rules/games';
import {
  BettingTier,
  getSquadSports,
  type LineGroup,
  type LinePickPercentage,
  validateLineGroup,
} from '@/rules/picks';
import type { Game } from '../score/types';
import type { GamePickTotals, RecentOutcome } from './game_data_state';

interface Refresh {
  /** Asks the server, however fresh the held answer is. */
  forceRefresh?: boolean;
}

interface SportSeason extends Refresh {
  sport: string;
  season: string;
  seasonType: string;
}

interface SportsAhead extends Refresh {
  sports: readonly string[];
  numberOfDays?: number;
}

/** From the games of now on, today's included. */
export const getDayWindow = (days: number) => ({
  date_from: getGameDay(),
  date_to: getGameDay(days),
});

/** Each sport with the day: what was fresh yesterday lacks the newest games. */
const nameToday = (sports: readonly string[]) =>
  sports.map((sport) => `${sport} ${getGameDay()}`).join(',');

const TIERS: readonly unknown[] = [BettingTier.BP, BettingTier.HEP];

/** The place of the user's tier among all; below zero without one. */
export const getUserTierFromState = ({ auth }: Pick<RootState, 'auth'>) =>
  TIERS.indexOf(auth.user?.metadata?.betting_tier);

/** Lets the platform choose lines for the user's tier. */
export function attachUserTierQueryParamHelper(params: QueryParams = {}, state: RootState) {
  const tier = getUserTierFromState(state);
  return tier < 0 ? params : { ...params, st: tier };
}

export const gamePickTotalsByDate = ({
  sport,
  season,
  seasonType,
  date,
  forceRefresh,
}: SportSeason & { date: string }) =>
  cachedRead({
    type: 'dfs/GET_GAME_PICK_TOTALS_COMPLETED',
    path: [sport, seasonType, season, date],
    minutes: 15,
    url: pathOf`/lines/pick_totals/${sport}/${seasonType}/${season}/date/${date}`,
    payload: (pickTotals: GamePickTotals[]) => ({ pickTotals }),
    failed: { type: 'dfs/GET_GAME_PICK_TOTALS_ERROR', errors: ['Could not get game totals'] },
    force: forceRefresh,
  });

export const gamePickTotalsByWeek = ({
  sport,
  season,
  seasonType,
  week,
  forceRefresh,
}: SportSeason & { week: number }) =>
  cachedRead({
    type: 'dfs/GET_GAME_PICK_TOTALS_BY_WEEK_COMPLETED',
    path: [sport, seasonType, season, week],
    minutes: 15,
    url: pathOf`/lines/pick_totals/${sport}/${seasonType}/${season}/week/${week}`,
    payload: (pickTotals: GamePickTotals[]) => ({ pickTotals }),
    failed: {
      type: 'dfs/GET_GAME_PICK_TOTALS_BY_WEEK_ERROR',
      errors: ['Could not get game totals'],
    },
    force: forceRefresh,
  });

export const pickPercentageForLineByGame = ({
  sport,
  season,
  seasonType,
  gameId,
  forceRefresh,
}: SportSeason & { gameId: string }) =>
  cachedRead({
    type: 'dfs/GET_PICK_PERCENTAGE_FOR_LINE_BY_GAME_COMPLETED',
    path: [sport, seasonType, season, gameId],
    minutes: 15,
    url: pathOf`/lines/picks/${sport}/${seasonType}/${season}/game/${gameId}`,
    payload: (pickPercentages: LinePickPercentage[]) => ({
      sport,
      season,
      seasonType,
      gameId,
      pickPercentages,
    }),
    failed: {
      type: 'dfs/GET_PICK_PERCENTAGE_FOR_LINE_BY_GAME_ERROR',
      errors: ['Could not get pick percents'],
    },
    force: forceRefresh,
  });

export const recentOutcomesByPlayer = (
  playerId: string,
  sport: string,
  wagerType: string,
  forceRefresh = false,
) =>
  cachedRead({
    type: 'dfs/GET_RECENT_OUTCOMES_BY_PLAYER_COMPLETED',
    path: [sport, playerId, wagerType],
    minutes: 5,
    url: pathOf`/lines/recent_outcomes/${sport}/${playerId}/${wagerType}`,
    payload: (outcomes: RecentOutcome[]) => ({ playerId, sport, wagerType, outcomes }),
    failed: {
      type: 'dfs/GET_RECENT_OUTCOMES_BY_PLAYER_ERROR',
      errors: ['Could not get recent player outcomes'],
    },
    force: forceRefresh,
  });

export const recommendedLinesForSports =
  ({
    sports,
    numberOfDays = 7,
    overrideCache = false,
    forceRefresh,
  }: SportsAhead & { overrideCache?: boolean }): Operation<Promise<unknown>> =>
  async (dispatch, getState) =>
    dispatch(
      cachedRead({
        type: 'dfs/GET_RECOMMENDED_LINES_COMPLETED',
        path: nameToday(sports),
        minutes: 5,
        url: '/lines/recommended',
        params: attachUserTierQueryParamHelper(
          { sports, ...getDayWindow(numberOfDays) },
          getState(),
        ),
        payload: (lines: LineGroup[]) => ({
          lines: lines.filter(validateLineGroup),
          overrideCache,
        }),
        failed: {
          type: 'dfs/GET_RECOMMENDED_LINES_ERROR',
          errors: ['Could not fetch recommended lines'],
        },
        force: forceRefresh,
      }),
    );

/** The part of a game's record that the board shows. */
const getScoreFields = () => [
  ...['nba', 'cbb'].flatMap((sport) => [
    `${sport}_metadata.home_team.team`,
    `${sport}_metadata.away_team.team`,
  ]),
  ...['nfl', 'cfb', 'mlb', 'nhl']
    .filter((sport) => sport !== 'nhl' || getSquadSports().includes(sport))
    .flatMap((sport) => [`${sport}_metadata.home_team`, `${sport}_metadata.away_team`]),
  ...['game_id', 'sport', 'season', 'season_type', 'week', 'date', 'start_time'],
  ...['status', 'last_updated'],
  ...[
    'status',
    'channel',
    'home_team.record',
    'away_team.record',
    'home_record',
    'away_record',
    'home_rank',
    'away_rank',
  ].map((field) => `metadata.${field}`),
];

/** The games for which there may be lines. Game days are those of the American west coast. */
export const scoresForDFS = ({ sports, numberOfDays = 7, forceRefresh }: SportsAhead) =>
  cachedRead({
    type: 'dfs/GET_SCORES_FOR_DFS_COMPLETED',
    path: nameToday(sports),
    minutes: 5,
    url: '/scores',
    params: {
      include: getScoreFields(),
      sports,
      ...getDayWindow(numberOfDays),
    },
    payload: (games: Game[]) => ({ games, sports }),
    failed: { type: 'dfs/GET_SCORES_FOR_DFS_ERROR', errors: ['Could not fetch scores'] },
    force: forceRefresh,
  });
