/*
 * Fetches season and weekly numbers for players, season numbers for teams, and the teams of a
 * daily draft's player pool. Most reads pass through unlessLacking, which checks their arguments
 * and either starts a rememberedRead or dispatches a failed action without asking the server. The
 * same failed action serves both outcomes, so callers handle one error type.
 * getWeeklyStatsForPosition goes around both helpers and sends its request directly.
 */
import { pathOf } from '@/core/api';
import {
  buildFailedAction,
  type DeclaredType,
  type FailedAction,
  type FailureType,
  type Operation,
  type Outcome,
  type StoreAction,
  serverOperation,
} from '@/core/store';
import type { PlayerStatLine } from '@/state/player';
import { rememberedRead } from '@/state/remembered_read';
import { weeklyStatsRequest } from '../requests';

/** Screens ask as soon as they open, also while their draft or league is still on its way. */
function unlessLacking<Type extends DeclaredType, Failed extends FailureType>(
  needed: readonly unknown[],
  failed: FailedAction<Failed>,
  read: (failed: FailedAction<Failed>) => Operation<Promise<Outcome<Type>>>,
): Operation<Promise<Outcome<Type>>> {
  // The test is for truthiness: an empty string, undefined or week 0 counts as lacking, but an
  // empty positions array passes, because an array is truthy.
  if (needed.every(Boolean)) return read(failed);
  // Built in the same shape as a failed request, with 'Invalid parameters' as its error, so
  // screens need no separate case for it.
  const action = buildFailedAction(failed, { errors: ['Invalid parameters'] }) as StoreAction;
  return async (dispatch) => dispatch(action) as Outcome<Type>;
}

/**
 * Only the exact word 'stat' leads to statistics; a different category, misspelt ones included,
 * reads projections.
 */
const getListPath = (category: string) => (category === 'stat' ? '/stats' : '/projections');

/** Asked for a league, the lines also become that league's list of players. */
export const getSeasonStats = (
  category: string,
  sport: string,
  seasonType: string,
  season: string,
  orderBy: string,
  positions: readonly string[],
  leagueId?: string,
  draftId?: string,
) =>
  unlessLacking(
    [category, sport, seasonType, season, orderBy, positions],
    { type: 'draft/GET_SEASON_STATS_ERROR' },
    (failed) =>
      rememberedRead({
        type: 'draft/GET_SEASON_STATS_COMPLETED',
        url: getListPath(category) + pathOf`/${sport}/${season}`,
        params: { season_type: seasonType, position: positions, order_by: orderBy },
        // The league, draft and category are not in the answer's lines, so they are added here
        // from the arguments for the reducer to file the lines by.
        payload: (stats: PlayerStatLine[]) => ({ stats, leagueId, draftId, category }),
        failed,
      }),
  );

/** Teams have statistics only, no projections. */
export const getSeasonStatsTeams = (
  sport: string,
  season: string,
  seasonType = 'regular',
  orderBy = 'pts_std',
) =>
  unlessLacking([sport, season], { type: 'draft/GET_SEASON_STATS_TEAMS_ERROR' }, (failed) =>
    rememberedRead({
      type: 'draft/GET_SEASON_STATS_TEAMS_COMPLETED',
      url: pathOf`/stats/${sport}/${season}`,
      params: { season_type: seasonType, position: ['TEAM'], order_by: orderBy },
      // This action names sport and season instead of a league or draft, so it is filed
      // differently from the players' lines.
      payload: (stats: PlayerStatLine[]) => ({ stats, sport, season }),
      failed,
    }),
  );

interface WeekQuestion {
  category: string;
  sport: string;
  seasonType: string;
  season: string;
  week: number;
  orderBy: string;
  positions: readonly string[];
  leagueId?: string;
  draftId?: string;
  /** A week's numbers change, so the server is asked unless this is false. */
  skipCache?: boolean;
}

/**
 * The ids and skipCache are split off because they take no part in the check or the address.
 * Leaving skipCache out means true, which becomes force: true below; an explicit false lets a
 * remembered answer do.
 */
export function getWeeklyStats({ leagueId, draftId, skipCache = true, ...asked }: WeekQuestion) {
  const { category, sport, seasonType, season, week, orderBy, positions } = asked;
  return unlessLacking(
    [category, sport, seasonType, season, week, orderBy, positions],
    { type: 'draft/GET_WEEKLY_STATS_ERROR' },
    (failed) =>
      rememberedRead({
        type: 'draft/GET_WEEKLY_STATS_COMPLETED',
        url: getListPath(category) + pathOf`/${sport}/${season}/${week}`,
        params: { season_type: seasonType, position: positions, order_by: orderBy },
        payload: (stats: PlayerStatLine[]) => ({ stats, leagueId, draftId, category }),
        failed,
        force: skipCache,
      }),
  );
}

/**
 * Shares its action types with getWeeklyStats, but the completed action has no leagueId, draftId
 * or category, so a reducer must cope with their absence. Arguments are not checked beforehand
 * either: a week of 0 is sent as it is.
 */
export const getWeeklyStatsForPosition = (
  category: string,
  sport: string,
  seasonType: string,
  season: string,
  week: number,
  orderBy: string,
  position: string,
) =>
  serverOperation({
    request: () =>
      weeklyStatsRequest({
        category,
        sport,
        season,
        season_type: seasonType,
        week,
        order_by: orderBy,
        positions: [position],
      }),
    // An answer without data gives an empty list of lines, still under the completed type.
    completed: (stats = []) => ({ type: 'draft/GET_WEEKLY_STATS_COMPLETED', stats }),
    failed: { type: 'draft/GET_WEEKLY_STATS_ERROR' },
  });

/** The teams whose players a daily draft offers. */
export const getDailyDraftPlayerPoolTeams = ({ playerPoolKey = '' }: { playerPoolKey?: string }) =>
  unlessLacking(
    [playerPoolKey],
    { type: 'draft/GET_DAILY_DRAFT_PLAYER_POOL_TEAMS_ERROR' },
    (failed) =>
      rememberedRead({
        type: 'draft/GET_DAILY_DRAFT_PLAYER_POOL_TEAMS_COMPLETED',
        url: pathOf`/daily_drafts/player_pool/${playerPoolKey}/team_aliases`,
        // The answer is a plain list of strings and goes into the action whole. The pool key is
        // not added, so the action does not say which pool the list belongs to.
        payload: (playerPool: string[]) => ({ playerPool }),
        failed,
      }),
  );
