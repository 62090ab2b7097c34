/*
 * Loads the details behind a score: a game's stat lines and its plays, and the latest plays of a
 * week. Each server operation pairs a request with the action that files its answer and the one
 * that reports a failure. Stat lines pass through `fileByKey` first, so that they can be looked up
 * by player. For rows in a list, the request is merely announced on the message bus, for a
 * listener to gather.
 */
import { pathOf, read } from '@/core/api';
import { messageStream } from '@/core/message_bus';
import type { Play, PlayerStatLine, StatCategory } from '@/core/services';
import { type Operation, serverOperation } from '@/core/store';
import { getPlayerStatLookUpKey } from '@/rules/scoring';
import { keepingLiveLines } from '@/state/player/live_lines';
import type { StatPath } from '../action_types';
import { gameStatsRequest } from '../requests';

declare module '@/core/message_bus/message_stream' {
  interface BusEvents {
    stats_by_game_data_manager: { get_game_stats_batch: { data: object } };
  }
}

/**
 * All three are strings, so the compiler does not notice when the part of the season and the year
 * are swapped.
 */
type Season = [sport: string, seasonType: string, season: string];

/** Every line under the key of its game; football's readers look under that of its week too. */
function fileByKey(lines: readonly PlayerStatLine[], gameId: string, asked: StatCategory) {
  const stats: Record<string, PlayerStatLine> = {};
  for (const line of lines) {
    // A line that names no category counts as one of the category that was asked for.
    const { player_id: playerId, sport, season_type: seasonType, season, category = asked } = line;
    const place = { playerId, sport, seasonType, season, category, gameId };
    // Such a line is copied to receive its category; the line from the answer is not changed.
    const filed = line.category ? line : { ...line, category };
    // The same object goes under the key with the week and the one without. Where both keys are
    // equal, the second write changes nothing. If two lines share a key, the later one stays.
    stats[getPlayerStatLookUpKey({ ...place, week: line.week })] = filed;
    stats[getPlayerStatLookUpKey(place)] = filed;
  }
  return { stats, gameId, playerStatKeys: Object.keys(stats) };
}

export function getGameStats(
  sport: string,
  seasonType: string,
  season: string,
  category: StatCategory,
  gameId: string,
  orderBy?: string,
  positions?: readonly string[],
) {
  // These fields have the same names in the action and in the request; the others are renamed for
  // the API below.
  const asked = { sport, season, category, positions };
  return serverOperation({
    start: { type: 'score/GET_GAME_STATS', ...asked, seasonType, gameId, orderBy },
    request: () =>
      gameStatsRequest({ ...asked, season_type: seasonType, game_id: gameId, order_by: orderBy }),
    // A missing answer counts as an empty one, so the load still completes, with no lines.
    completed: (lines = []) => ({
      type: 'score/GET_GAME_STATS_COMPLETED',
      ...fileByKey(lines, gameId, category),
      category,
    }),
    failed: { type: 'score/GET_GAME_STATS_ERRORS' },
  });
}

type GameLines = [...Season, category: StatPath, gameId: string];

/**
 * `keepingLiveLines` supplies `update`, which statistics pass through before they are filed.
 * Projections are filed as they came.
 */
export const getGameStatsRest = (...[sport, seasonType, season, category, gameId]: GameLines) =>
  keepingLiveLines((update) =>
    serverOperation({
      request: () =>
        read<PlayerStatLine[]>(pathOf`/${category}/${sport}/game/${gameId}`, {
          season_type: seasonType,
          season,
        }),
      // Without an answer there is no action, but an empty list still completes. The keys use
      // `stat` or `proj`, while the action's `category` stays the path, `stats` or `projections`.
      completed: (lines) =>
        lines && {
          type: 'score/GET_GAME_STATS_REST_COMPLETED',
          ...(category === 'stats'
            ? fileByKey(update(lines), gameId, 'stat')
            : fileByKey(lines, gameId, 'proj')),
          category,
        },
      failed: { type: 'score/GET_GAME_STATS_REST_ERROR', errors: ['Could not fetch game stats'] },
    }),
  );

/** For the rows of a list: the score screens gather these, and ask once for each game. */
export const getGameStatsRestBatch =
  (...[sport, seasonType, season, category, gameId]: GameLines): Operation<void> =>
  () =>
    messageStream.onNext({
      type: 'stats_by_game_data_manager',
      action: 'get_game_stats_batch',
      data: { sport, seasonType, season, category, gameId },
    });

/** The latest plays of a game; with a limit of 0, all. */
export const getAllGamePlays = (
  ...[sport, seasonType, season, gameId, limit = 0]: [...Season, gameId: string, limit?: number]
) =>
  serverOperation({
    request: () =>
      read<Play[]>(pathOf`/plays/${sport}/${seasonType}/${season}/game/${gameId}`, { limit }),
    // The week is taken from the first play, as the caller does not give one. A game without plays
    // has none.
    completed: (plays) =>
      plays && {
        type: 'score/GET_GAME_PLAYS_COMPLETED',
        plays,
        sport,
        season,
        seasonType,
        week: plays[0]?.week,
        gameId,
      },
    failed: { type: 'score/GET_GAME_PLAYS_ERRORS' },
  });

/**
 * Here a limit left out means 40 plays, unlike for a single game, where it means all.
 */
export const getPlaysForWeek = (
  ...[sport, seasonType, season, week, limit = 40]: [...Season, week: number, limit?: number]
) =>
  serverOperation({
    request: () =>
      read<Play[]>(pathOf`/plays/${sport}/recent`, {
        season_type: seasonType,
        season,
        week,
        limit,
      }),
    completed: (plays) =>
      plays && {
        type: 'score/GET_PLAYS_BY_WEEK_COMPLETED',
        plays,
        sport,
        season,
        seasonType,
        week,
      },
    failed: { type: 'score/GET_PLAYS_BY_WEEK_ERRORS' },
  });
