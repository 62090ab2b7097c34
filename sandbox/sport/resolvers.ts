import type { Resolver } from '../domain';
import { sportInfo } from './calendar';
import { findGameLines, findGames, findPlayers, findStatLines, searchPlayers } from './lookups';
import { newsAbout } from './news';
import { outlook } from './research/reports';
import { seasonOf } from './sports';

export const queries: Record<string, Resolver> = {
  sport_info: (_parent, { sport }, { world }) => {
    const season = seasonOf(world, { sport });
    return season ? sportInfo(season) : null;
  },

  get_player: (_parent, { sport, player_id: playerId }, { world }) =>
    seasonOf(world, { sport })?.players.get(playerId),

  get_active_players: (_parent, { sport }, { world }) =>
    findPlayers(world, sport).filter(({ active }) => active),

  search_players: (_parent, { sport, prefix }, { world }) =>
    searchPlayers(world, sport, prefix ?? ''),

  get_player_news: (_parent, { sport, player_id: playerId, limit }, { world }) => {
    const season = seasonOf(world, { sport });
    const player = season?.players.get(playerId);
    return season && player ? newsAbout(world, season, player, limit ?? 10) : [];
  },

  get_player_outlook(_parent, { player_id: playerId, ...name }, { world }) {
    const season = seasonOf(world, name);
    const player = season?.players.get(playerId);
    return season && player && outlook(season, player);
  },

  weekly_stats: (_parent, { order_by: orderBy, positions, ...filter }, { world }) =>
    findStatLines(world, { ...filter, orderBy, positions: positions ?? [] }),

  get_player_stats: (_parent, { player_id: playerId, ...filter }, { world }) =>
    findStatLines(world, { ...filter, playerIds: [playerId] }).at(-1),

  stats_for_players_in_week: (_parent, { player_ids: playerIds, ...filter }, { world }) =>
    findStatLines(world, { ...filter, playerIds: playerIds ?? [] }),

  game_stats: (_parent, { game_id: gameId, order_by: orderBy, positions, ...filter }, { world }) =>
    findGameLines(world, gameId, { ...filter, orderBy, positions: positions ?? [] }),

  scores: (_parent, { week, ...filter }, { world }) =>
    findGames(world, { ...filter, weeks: week == null ? undefined : [week] }),
};
