/*
 * Reads players' lines for one game or for a team's season, and lays live lines over the box
 * scores that are held. Each read joins a cache key to a path, its times and its parameters, and
 * the hooks subscribe to that description. Live batches find their entries through the same key
 * builders, so both sides must pass the parts in the same order.
 */
import { pathOf, type ServiceCacheEntry } from '@/core/api';
import { mergeLiveRecords } from './live_records';
import type { PlayerStatLine } from './player_records';
import {
  type DataOptions,
  describeRead,
  inMinutes,
  type QueryOptions,
  useServiceData,
  useServiceQuery,
  wholeAnswer,
} from './service_query';

type Lines = PlayerStatLine[];
type Kind = 'stats' | 'projections';
type GameName = [sport: string, kind: Kind, seasonType: string, season: string, gameId: string];
type TeamName = [sport: string, seasonType: string, season: string, team: string];

/**
 * The second part, `game` or `team`, keeps the two families of keys apart.
 */
const Keys = {
  getStatsByGameIdKey: (...game: GameName) => ['stats', 'game', ...game],
  getSeasonStatsForTeamKey: (...team: TeamName) => ['stats', 'team', ...team],
};

/**
 * The kind is part of the path, as in `/stats/nfl/game/a`, while the season goes as a parameter.
 * The first time is 1 minute for `stats` and 30 for `projections`.
 */
function getStatsByGameId(...game: GameName) {
  const [sport, kind, season_type, season, gameId] = game;
  return describeRead<Lines>(
    Keys.getStatsByGameIdKey(...game),
    pathOf`/${kind}/${sport}/game/${gameId}`,
    inMinutes(kind === 'stats' ? 1 : 30, 35),
    { season_type, season },
  );
}

function getSeasonStatsForTeam(...name: TeamName) {
  const [sport, season_type, season, team] = name;
  return describeRead<Lines>(
    Keys.getSeasonStatsForTeamKey(...name),
    pathOf`/stats/${sport}/${season}`,
    inMinutes(30, 35),
    { season_type, team },
  );
}

/** Lines carry no time: of a player's several in one batch, the last is the newest. */
const update = (batch: readonly PlayerStatLine[]): Promise<void> =>
  mergeLiveRecords(batch.toReversed(), {
    getId: ({ player_id, game_id }) => `${player_id}_${game_id}`,
    // All lines tie in age, so only their order in the batch can decide; hence the reversal above.
    getAge: () => 0,
    // The kind is fixed to `stats`, so live lines leave projections alone. A line without a game
    // id yields no key and changes nothing.
    getKeys: ({ sport, season_type, season, game_id }) =>
      game_id ? [Keys.getStatsByGameIdKey(sport, 'stats', season_type, season, game_id)] : [],
  });

/** The lines of both teams' players in one game. */
function useStatsByGameId<Selected = ServiceCacheEntry<Lines>>(
  sport: string,
  kind: Kind,
  seasonType: string,
  season: string,
  gameId: string,
  options?: QueryOptions<Lines, Selected>,
) {
  return useServiceQuery(getStatsByGameId(sport, kind, seasonType, season, gameId), options);
}

/** The season's lines of one team's players. */
function useSeasonStatsForTeam(
  sport: string,
  seasonType: string,
  season: string,
  team: string,
  options?: DataOptions<Lines>,
) {
  const query = getSeasonStatsForTeam(sport, seasonType, season, team);
  return useServiceData(query, wholeAnswer, options);
}

/** Players' statistics, as box scores read them and live updates change them. */
export const StatService = {
  Cache: { Keys, update },
  QueryGenerators: { getStatsByGameId, getSeasonStatsForTeam },
  Hooks: { useStatsByGameId, useSeasonStatsForTeam },
};
