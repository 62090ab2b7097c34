import { messageStream } from '@/core/message_bus';
import { type Operation, serverOperation } from '@/core/store';
import { indexBy } from '@/utils/records';
import { gatherFor } from '@/utils/time_windows';
import { getStatKey } from '../keys';
import { type Fields, getWeeklyStatsRequest, playerStatsField } from '../requests';
import type { PlayerStatLine, StatCategory } from '../types';
import { askForEach } from './ask_for_each';

declare module '@/core/message_bus/message_stream' {
  interface BusEvents {
    stats_and_projections_data: { fetch: { sport: string; data: PlayerWeekRequest[] } };
  }
}

/** The week's line of each of the players, and an empty one for those who have none. */
export function getWeeklyStatsForPlayers(
  playerIds: readonly string[],
  sport: string,
  season: string,
  category: StatCategory,
  seasonType: string,
  week: number,
  fields?: Fields<PlayerStatLine>,
) {
  const wanted = { sport, season, category, season_type: seasonType, week, fields };
  return serverOperation({
    request: () =>
      askForEach('get_weekly_stats_for_players', playerIds, (id) => playerStatsField(id, wanted)),
    completed: (lines = {}) => ({
      type: 'player/GET_WEEKLY_STATS_FOR_PLAYERS_COMPLETED',
      week,
      stats: Object.fromEntries(playerIds.map((id) => [id, lines[id] ?? {}])),
      playerIds,
      category,
    }),
    failed: { type: 'player/GET_WEEKLY_STATS_FOR_PLAYERS_ERROR' },
  });
}

export function getWeeklyStatsForPositions(
  category: StatCategory,
  sport: string,
  seasonType: string,
  season: string,
  week: number,
  orderBy: string,
  positions: readonly string[],
  leagueId?: string,
) {
  const wanted = { category, sport, season, season_type: seasonType, week };
  return serverOperation({
    request: () => getWeeklyStatsRequest({ ...wanted, order_by: orderBy, positions }),
    completed: (weeklyStats = []) => {
      const stats = indexBy(weeklyStats, (line) => getStatKey(line, category));
      const players = Object.entries(stats).flatMap(([key, { player }]) =>
        player ? [[key, player] as const] : [],
      );
      return {
        type: 'player/GET_WEEKLY_STATS_COMPLETED',
        stats,
        weeklyStats,
        playersMap: Object.fromEntries(players),
        category,
        leagueId,
      };
    },
    failed: { type: 'player/GET_WEEKLY_STATS_ERROR' },
  });
}

/** One of the `data` of a "stats_and_projections_data" event. */
export interface PlayerWeekRequest {
  playerId: string;
  sport: string;
  season: string;
  seasonType: string;
  week: number;
}

const gatherRequests = gatherFor<PlayerWeekRequest>(100);

function postRequests(requests: PlayerWeekRequest[]): void {
  for (const sport of new Set(requests.map((request) => request.sport))) {
    const data = requests.filter((request) => request.sport === sport);
    messageStream.onNext({ type: 'stats_and_projections_data', action: 'fetch', sport, data });
  }
}

/** For rows, which all ask at once: whoever keeps a sport's lines hears of them in one event. */
export const getPlayerScoreAndProjection =
  (
    _leagueId: string | undefined,
    playerId: string,
    sport: string,
    season: string,
    seasonType: string,
    week: number,
  ): Operation<void> =>
  () =>
    gatherRequests({ playerId, sport, season, seasonType, week }, postRequests);
