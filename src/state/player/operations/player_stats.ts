/*
 * Builds the store operations that read one player's stat lines: a season by weeks, a season as a
 * whole, or the latest games. All but the latest games go through readLinesOf, and the parameters
 * decide which shape comes back. The two weekly operations share one reader and differ in the type
 * of action they end in.
 */
import { cachedRead, pathOf, type QueryParams } from '@/core/api';
import { serverOperation } from '@/core/store';
import type { LinesByWeek, PlayerStatLine, StatCategory } from '../types';
import { readLinesOf } from './read_lines';

/**
 * Both weekly operations take these arguments and pass them on untouched. The player comes before
 * the sport here, while getSeasonStatsForPlayer has them the other way round; as both are strings,
 * the compiler won't notice a swap.
 */
type SeasonOfPlayer = [
  playerId: string,
  sport: string,
  season: string,
  category: StatCategory,
  seasonType: string,
];

async function readByWeek(...[playerId, sport, season, category, seasonType]: SeasonOfPlayer) {
  const params = { season_type: seasonType, season, grouping: 'week' };
  const answer = await readLinesOf<LinesByWeek>(category, sport, playerId, params);
  // Spreading the answer first keeps its errors, and the new data then replaces the bare lines
  // with an object that says whose they are. A player without lines gets empty stats, so data is
  // an object in each case.
  return { ...answer, data: { stats: answer.data ?? {}, playerId, category, season } };
}

/** A player's season, week by week. */
export const getPlayerStats = (...wanted: SeasonOfPlayer) =>
  serverOperation({
    request: () => readByWeek(...wanted),
    // The spread puts stats, playerId, category and season directly beside the type, so a field
    // added in readByWeek shows up in both weekly actions.
    completed: (weeks) => weeks && { type: 'player/GET_PLAYER_STATS_COMPLETED', ...weeks },
    failed: { type: 'player/GET_PLAYER_STATS_ERROR' },
  });

/** The same for the caller alone: the store doesn't take it. */
export const getPlayerStatsForSeasonGroupedByWeek = (...wanted: SeasonOfPlayer) =>
  serverOperation({
    request: () => readByWeek(...wanted),
    completed: (weeks) =>
      weeks && { type: 'player/GET_PLAYER_STATS_FOR_SEASON_GROUPED_WEEKLY', ...weeks },
    failed: { type: 'player/GET_PLAYER_STATS_FOR_SEASON_GROUPED_WEEKLY_ERROR' },
  });

export const getPlayerAverageStats = (playerId: string, sport: string, season: string) =>
  serverOperation({
    // No grouping is asked for, so one line for the whole regular season is expected instead of a
    // map by week.
    request: () =>
      readLinesOf<PlayerStatLine>('stat', sport, playerId, { season_type: 'regular', season }),
    completed: (stats) => ({
      type: 'player/GET_PLAYER_AVG_STATS_COMPLETED',
      stats,
      playerId,
      season,
    }),
    failed: { type: 'player/GET_PLAYER_AVG_STATS_ERROR' },
  });

export const getSeasonStatsForPlayer = (
  sport: string,
  playerId: string,
  season: string,
  seasonType = 'regular',
  moreParams?: QueryParams,
) =>
  serverOperation({
    // The extra parameters come last and so win over the ones before them. With a grouping of
    // 'week', as in readByWeek, the answer is a map by week, hence the two possible types.
    request: () =>
      readLinesOf<PlayerStatLine | LinesByWeek>('stat', sport, playerId, {
        season_type: seasonType,
        season,
        ...moreParams,
      }),
    // The action repeats the arguments, not the parameters sent: a season_type overridden through
    // moreParams doesn't show in seasonType here.
    completed: (data) => ({
      type: 'player/GET_SEASON_STATS_FOR_PLAYER_COMPLETED',
      sport,
      playerId,
      season,
      seasonType,
      data,
    }),
    failed: { type: 'player/GET_SEASON_STATS_FOR_PLAYER_ERROR' },
  });

/** The latest games in which a player took part. */
export const getRecentPlayerStats = (
  playerId: string,
  sport: string,
  season: string,
  seasonTypes: readonly string[],
  numGames: number,
) =>
  cachedRead({
    type: 'player/GET_RECENT_PLAYER_STATS_COMPLETED',
    path: [playerId, sport, season, [...seasonTypes].sort().join(), numGames],
    minutes: 5,
    url: pathOf`/stats/${sport}/player/${playerId}/recent`,
    params: { season_type: seasonTypes, season, num_games: numGames, gp: 1 },
    // The season types in the path are sorted, so ['regular', 'post'] and ['post', 'regular'] both
    // count as 'post,regular'. The sort works on a copy, because sorting in place would reorder
    // the caller's array.
    payload: (stats: PlayerStatLine[]) => ({ stats, sport, playerId, season }),
    failed: {
      type: 'player/GET_RECENT_PLAYER_STATS_ERROR',
      errors: ['Could not fetch recent stats for player'],
    },
  });
