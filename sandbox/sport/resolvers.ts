import type { Resolver } from '../domain';
import { SPORT, sportInfo } from './calendar';
import { findGames, findStatLines, searchPlayers } from './lookups';
import { newsAbout } from './news';

export const queries: Record<string, Resolver> = {
  sport_info: (_parent, { sport }, { world }) => sportInfo(sport, world.now()),

  get_player: (_parent, { sport, player_id: playerId }, { world }) =>
    sport === SPORT ? world.football.players.get(playerId) : null,

  get_active_players: (_parent, { sport }, { world }) =>
    sport === SPORT ? [...world.football.players.values()].filter(({ active }) => active) : [],

  search_players: (_parent, { sport, prefix }, { world }) =>
    sport === SPORT ? searchPlayers(world.football, prefix ?? '') : [],

  get_player_news: (_parent, { sport, player_id: playerId, limit }, { world }) => {
    const player = sport === SPORT && world.football.players.get(playerId);
    return player ? newsAbout(world, player, limit ?? 10) : [];
  },

  get_player_stats: (_parent, { player_id: playerId, ...filter }, { world }) =>
    findStatLines(world.football, { ...filter, playerIds: [playerId] })[0],

  stats_for_players_in_week: (_parent, { player_ids: playerIds, ...filter }, { world }) =>
    findStatLines(world.football, { ...filter, playerIds: playerIds ?? [] }),

  scores: (_parent, { week, ...filter }, { world }) =>
    findGames(world.football, { ...filter, weeks: week === undefined ? undefined : [week] }),
};
