import type { Context, Route } from '../domain';
import { CURRENT_WEEK, SPORT } from './calendar';
import { findGames, findStatLines, isThisSeason, linesByWeek, trendingPlayers } from './lookups';
import { toPlayRecords } from './records';
import type { Category, Player } from './types';

const listOf = (query: URLSearchParams, name: string) => [
  ...query.getAll(`${name}[]`),
  ...query.getAll(name),
];

/** A limit of 0, or none, means everything. */
const limitOf = (query: URLSearchParams, usual = 0) =>
  Number(query.get('limit') ?? usual) || Number.POSITIVE_INFINITY;

function withoutInjury(player: Player): Partial<Player> {
  return Object.fromEntries(
    Object.entries(player).filter(([field]) => !field.startsWith('injury_')),
  );
}

/** The same addresses answer statistics and projections. */
function statisticRoutes(root: string, category: Category): Record<string, Route> {
  const list: Route = ({ params, query }, { world }) =>
    findStatLines(world.football, {
      ...params,
      season_type: query.get('season_type'),
      category,
      week: params.week ? Number(params.week) : undefined,
      positions: listOf(query, 'position'),
      orderBy: query.get('order_by'),
    });
  return {
    [`/${root}/:sport/player/:playerId`]: ({ params, query }, { world: { football } }) => {
      const season = {
        ...params,
        season: query.get('season'),
        season_type: query.get('season_type'),
      };
      if (!isThisSeason(season)) return query.get('grouping') ? {} : null;
      return query.get('grouping') === 'week'
        ? linesByWeek(football, params.playerId, category)
        : (football.totals(params.playerId, category) ?? null);
    },
    [`/${root}/:sport/:season`]: list,
    [`/${root}/:sport/:season/:week`]: list,
  };
}

const games: Route = ({ params, query }, { world }) =>
  findGames(world.football, {
    sport: params.sport ?? query.get('sport'),
    season: params.season ?? query.get('season'),
    season_type: params.seasonType ?? query.get('season_type'),
    date: params.date,
    weeks: params.week
      ? [Number(params.week)]
      : query.has('weeks') || query.has('weeks[]')
        ? listOf(query, 'weeks').flatMap((weeks) => weeks.split(',').map(Number))
        : undefined,
  });

const trending =
  (direction: 1 | -1): Route =>
  ({ params, query }, { world }) =>
    params.sport === SPORT ? trendingPlayers(world.football, direction, limitOf(query, 50)) : [];

const playersOfSport = (sport: string, { world }: Context) =>
  sport === SPORT ? [...world.football.players.values()] : [];

const byId = (players: Partial<Player>[]) =>
  Object.fromEntries(players.map((player) => [player.player_id, player]));

export const routes: Record<string, Route> = {
  '/players/:sport': ({ params, query }, context) => {
    const players = playersOfSport(params.sport, context);
    return byId(query.get('exclude_injury') === 'true' ? players.map(withoutInjury) : players);
  },
  '/players/:sport/injuries': ({ params }, context) =>
    byId(playersOfSport(params.sport, context).filter((player) => player.injury_status)),
  '/players/:sport/trending/add': trending(1),
  '/players/:sport/trending/drop': trending(-1),
  ...statisticRoutes('stats', 'stat'),
  ...statisticRoutes('projections', 'proj'),
  '/scores': games,
  '/scores/:sport/date/:date': games,
  '/scores/:sport/:seasonType/:season': games,
  '/scores/:sport/:seasonType/:season/:week': games,
  '/schedule/:sport/:seasonType/:season': ({ params }, { world }) =>
    findGames(world.football, { ...params, season_type: params.seasonType }).map(
      ({ metadata, game_id, date, week, status }) => ({
        game_id,
        date,
        week,
        status,
        home: { team: metadata.home_team },
        away: { team: metadata.away_team },
      }),
    ),
  '/plays/:sport/:seasonType/:season/game/:gameId': ({ params, query }, { world }) => {
    const game = world.football.games.find(({ fixture }) => fixture.gameId === params.gameId);
    return game ? toPlayRecords(game).slice(0, limitOf(query)) : [];
  },
  '/plays/:sport/recent': ({ params, query }, { world }) => {
    const week = Number(query.get('week') ?? CURRENT_WEEK);
    if (params.sport !== SPORT) return [];
    return world.football.games
      .filter(({ fixture }) => fixture.week === week)
      .flatMap(toPlayRecords)
      .sort((first, second) => second.time - first.time)
      .slice(0, limitOf(query, 40));
  },
};
