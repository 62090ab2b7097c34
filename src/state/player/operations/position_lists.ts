import { isLeagueOfLegends } from '@/constants/sports';
import { ApiClient, ApiClientError, getBaseApiUrl, pathOf, type QueryParams } from '@/core/api';
import {
  type ActionMarks,
  buildFailedAction,
  createRetryableActionCreator,
  type DeclaredType,
  type FailureType,
  getStoreCacheData,
  type Operation,
  type Outcome,
  type PayloadOf,
  type StoreAction,
} from '@/core/store';
import { Duration } from '@/utils/duration';

type ListType = Extract<DeclaredType, `player/GET_${'WEEKLY' | 'SEASON' | 'SCHEDULE'}_${string}`>;

interface RememberedRead<Type extends ListType> {
  type: Type;
  errorType: Extract<FailureType, `player/${string}`>;
  /** What the answer is remembered by. */
  key: readonly (string | number | undefined)[];
  url: string;
  params: QueryParams;
  payload: NoInfer<Omit<PayloadOf<Type>, 'data' | 'schedule'>>;
  /** The member of the completed action that holds the answer. */
  dataName?: 'data' | 'schedule';
  timeStampPath?: ActionMarks['timeStampPath'];
  force?: boolean;
}

/** A long session asks again from time to time; while nothing has changed, that costs little. */
const REMEMBERED_FOR = Duration.hours(1);

/**
 * Reads a long list once and dispatches the remembered answer after that. `isRemembered` tells the
 * store that live updates may have made the lines it holds newer than these.
 */
function rememberedRead<Type extends ListType>(read: RememberedRead<Type>) {
  const { type, errorType, key, url, params, payload, dataName = 'data', force } = read;
  const { timeStampPath } = read;
  const operation: Operation = async (dispatch) => {
    const queryKey = ['players', ...key];
    try {
      const { Client, query, QueryBuilder } = ApiClient;
      const remembered = Client.getQueryData(queryKey);
      const list = QueryBuilder.get(`${getBaseApiUrl()}${url}`, { params }, { queryKey });
      const answer = await query(list, {
        staleTime: force ? 0 : REMEMBERED_FOR,
        gcTime: REMEMBERED_FOR,
        networkMode: 'always',
      });
      const isRemembered = answer === remembered;
      const tag = timeStampPath && !isRemembered ? { etag: answer.etag } : {};
      const etagsMatch = !!tag.etag && tag.etag === getStoreCacheData(type, timeStampPath).etag;
      return dispatch({
        type,
        ...payload,
        ...tag,
        [dataName]: answer.data,
        isRemembered,
        etagsMatch,
        timeStampPath,
      } as unknown as StoreAction);
    } catch (failure) {
      if (!(failure instanceof ApiClientError)) throw failure;
      return dispatch(buildFailedAction({ type: errorType }, failure.error));
    }
  };
  return operation as Operation<Promise<Outcome<Type>>>;
}

const sorted = (positions: readonly string[]) => [...positions].sort();

export const getWeeklyStatsByPosition = (
  sport: string,
  season: string,
  week: number,
  seasonType: string,
  position: string,
  force = false,
) =>
  rememberedRead({
    type: 'player/GET_WEEKLY_STATS_BY_POSITION',
    errorType: 'player/GET_WEEKLY_STATS_BY_POSITION_ERROR',
    key: ['weekly_stats', sport, season, seasonType, week, position],
    url: pathOf`/stats/${sport}/${season}/${week}`,
    params: { season_type: seasonType, position, order_by: 'pts_ppr' },
    payload: { sport, season, seasonType, position, week, category: 'stat' },
    force,
  });

export function getWeeklyStatsByPositions(
  sport: string,
  season: string,
  week: number,
  seasonType: string,
  positions: readonly string[],
  force = false,
) {
  const inOrder = sorted(positions);
  return rememberedRead({
    type: 'player/GET_WEEKLY_STATS_BY_POSITIONS',
    errorType: 'player/GET_WEEKLY_STATS_BY_POSITIONS_ERROR',
    key: ['weekly_stats', sport, season, seasonType, week, inOrder.join()],
    url: pathOf`/stats/${sport}/${season}/${week}`,
    params: {
      season_type: seasonType,
      position: inOrder,
      order_by: sport === 'nfl' ? 'pts_ppr' : 'pts_std',
    },
    payload: { sport, season, seasonType, positions, week, category: 'stat' },
    timeStampPath: [sport, season, week, seasonType, ...inOrder],
    force,
  });
}

export const getWeeklyStatsByPositionsRetryable =
  createRetryableActionCreator(getWeeklyStatsByPositions);

export const getWeeklyProjectionsByPosition = (
  sport: string,
  season: string,
  week: number,
  seasonType: string,
  position: string,
  orderBy?: string,
) =>
  rememberedRead({
    type: 'player/GET_WEEKLY_PROJECTIONS_BY_POSITION',
    errorType: 'player/GET_WEEKLY_PROJECTIONS_BY_POSITION_ERROR',
    key: ['weekly_projections', sport, season, week, seasonType, position, orderBy],
    url: pathOf`/projections/${sport}/${season}/${week}`,
    params: { season_type: seasonType, position, order_by: orderBy },
    payload: { sport, season, week, seasonType, position, category: 'proj' },
  });

export const getWeeklyProjectionsByPositions = (
  sport: string,
  season: string,
  week: number,
  seasonType: string,
  positions: readonly string[],
  orderBy?: string,
) =>
  rememberedRead({
    type: 'player/GET_WEEKLY_PROJECTIONS_BY_POSITIONS',
    errorType: 'player/GET_WEEKLY_PROJECTIONS_BY_POSITIONS_ERROR',
    key: ['weekly_projections', sport, season, week, seasonType, sorted(positions).join(), orderBy],
    url: pathOf`/projections/${sport}/${season}/${week}`,
    params: { season_type: seasonType, position: positions, order_by: orderBy },
    payload: { sport, season, week, seasonType, positions, category: 'proj' },
    timeStampPath: [sport, season, week, seasonType],
  });

/** League of Legends lists are always ordered, if only by the server's own choice. */
const seasonOrder = (sport: string, orderBy?: string) =>
  orderBy ?? (isLeagueOfLegends(sport) ? '' : undefined);

export const getSeasonStatsByPosition = (
  sport: string,
  season: string,
  seasonType: string,
  position: string,
  orderBy?: string,
  force = false,
) =>
  rememberedRead({
    type: 'player/GET_SEASON_STATS_BY_POSITION_COMPLETED',
    errorType: 'player/GET_SEASON_STATS_BY_POSITIONS_COMPLETED_ERROR',
    key: ['season_stats', sport, season, seasonType, position, orderBy],
    url: pathOf`/stats/${sport}/${season}`,
    params: { season_type: seasonType, position, order_by: seasonOrder(sport, orderBy) },
    payload: { sport, season, seasonType, position },
    force,
  });

export const getSeasonStatsByPositions = (
  sport: string,
  season: string,
  seasonType: string,
  positions: readonly string[],
  orderBy?: string,
  force = false,
) =>
  rememberedRead({
    type: 'player/GET_SEASON_STATS_BY_POSITIONS_COMPLETED',
    errorType: 'player/GET_SEASON_STATS_BY_POSITIONS_COMPLETED_ERROR',
    key: ['season_stats', sport, season, seasonType, sorted(positions).join(), orderBy],
    url: pathOf`/stats/${sport}/${season}`,
    params: { season_type: seasonType, position: positions, order_by: seasonOrder(sport, orderBy) },
    payload: { sport, season, seasonType, positions },
    force,
  });

export const getSeasonProjectionsByPosition = (
  sport: string | undefined,
  season: string,
  seasonType: string,
  position: string,
  orderBy?: string,
) =>
  rememberedRead({
    type: 'player/GET_SEASON_PROJECTIONS_BY_POSITION',
    errorType: 'player/GET_SEASON_PROJECTIONS_BY_POSITION_ERROR',
    key: ['season_projections', sport, season, seasonType, position, orderBy],
    url: pathOf`/projections/${sport ?? 'nfl'}/${season}`,
    params: { season_type: seasonType, position, order_by: orderBy },
    payload: { sport: sport ?? 'nfl', season, seasonType, position },
  });

export const getSeasonProjectionsByPositions = (
  sport: string | undefined,
  season: string,
  seasonType: string,
  positions: readonly string[],
  orderBy?: string,
) =>
  rememberedRead({
    type: 'player/GET_SEASON_PROJECTIONS_BY_POSITIONS',
    errorType: 'player/GET_SEASON_PROJECTIONS_BY_POSITIONS_ERROR',
    key: ['season_projections', sport, season, seasonType, sorted(positions).join(), orderBy],
    url: pathOf`/projections/${sport ?? 'nfl'}/${season}`,
    params: { season_type: seasonType, position: positions, order_by: orderBy },
    payload: { sport: sport ?? 'nfl', season, seasonType, positions },
  });

export const getScheduleBySeason = (season: string, sport: string, seasonType = 'regular') =>
  rememberedRead({
    type: 'player/GET_SCHEDULE_BY_SEASON_COMPLETED',
    errorType: 'player/GET_SCHEDULE_BY_SEASON_ERROR',
    key: ['schedule', sport, season, seasonType],
    url: pathOf`/schedule/${sport}/${seasonType}/${season}`,
    params: {},
    payload: { sport, season, seasonType },
    dataName: 'schedule',
  });
