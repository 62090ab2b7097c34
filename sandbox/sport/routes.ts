import type { Route } from '../domain';
import { seasonLine } from './lines';
import { findGames, findPlayers, findStatLines, linesByWeek, trendingPlayers } from './lookups';
import { toPlayRecords, toScheduleRecord } from './records';
import type { Season } from './season';
import { type SeasonName, seasonOf } from './sports';
import type { Category, Player } from './types';

type Request = Parameters<Route>[0];

const listOf = (query: URLSearchParams, name: string) => [
  ...query.getAll(`${name}[]`),
  ...query.getAll(name),
];

/** A limit of 0, or none, means everything. */
const limitOf = (query: URLSearchParams, usual = 0) =>
  Number(query.get('limit') ?? usual) || Number.POSITIVE_INFINITY;

/** An address names its season in the path or in the query. */
const seasonNameOf = ({ params, query }: Request): SeasonName => ({
  sport: params.sport ?? query.get('sport'),
  season: params.season ?? query.get('season'),
  season_type: params.seasonType ?? query.get('season_type'),
});

/** A list about a season; it is empty for one that isn't played here. */
const listIn =
  (answer: (season: Season, request: Request) => unknown[]): Route =>
  (request, { world }) => {
    const season = seasonOf(world, seasonNameOf(request));
    return season ? answer(season, request) : [];
  };

function withoutInjury(player: Player): Partial<Player> {
  return Object.fromEntries(
    Object.entries(player).filter(([field]) => !field.startsWith('injury_')),
  );
}

/** The same addresses answer statistics and projections. */
function statisticRoutes(root: string, category: Category): Record<string, Route> {
  const list: Route = (request, { world }) =>
    findStatLines(world, {
      ...seasonNameOf(request),
      category,
      week: request.params.week ? Number(request.params.week) : undefined,
      positions: listOf(request.query, 'position'),
      orderBy: request.query.get('order_by'),
    });
  return {
    [`/${root}/:sport/player/:playerId`]: (request, { world }) => {
      const season = seasonOf(world, seasonNameOf(request));
      const { playerId } = request.params;
      return request.query.get('grouping') === 'week'
        ? ((season && linesByWeek(season, playerId, category)) ?? {})
        : ((season && seasonLine(season, playerId, category)) ?? null);
    },
    [`/${root}/:sport/:season`]: list,
    [`/${root}/:sport/:season/:week`]: list,
  };
}

const games: Route = (request, { world }) => {
  const { params, query } = request;
  const weeks = (params.week ? [params.week] : listOf(query, 'weeks')).flatMap((text) =>
    text.split(',').map(Number),
  );
  return findGames(world, {
    ...seasonNameOf(request),
    date: params.date,
    weeks: weeks.length > 0 ? weeks : undefined,
  });
};

const trending = (direction: 1 | -1) =>
  listIn((season, { query }) => trendingPlayers(season, direction, limitOf(query, 50)));

const byId = (players: Partial<Player>[]) =>
  Object.fromEntries(players.map((player) => [player.player_id, player]));

export const routes: Record<string, Route> = {
  '/players/:sport': ({ params, query }, { world }) => {
    const players = findPlayers(world, params.sport);
    return byId(query.get('exclude_injury') === 'true' ? players.map(withoutInjury) : players);
  },
  '/players/:sport/injuries': ({ params }, { world }) =>
    byId(findPlayers(world, params.sport).filter((player) => player.injury_status)),
  '/players/:sport/trending/add': trending(1),
  '/players/:sport/trending/drop': trending(-1),
  ...statisticRoutes('stats', 'stat'),
  ...statisticRoutes('projections', 'proj'),
  '/scores': games,
  '/scores/:sport/date/:date': games,
  '/scores/:sport/:seasonType/:season': games,
  '/scores/:sport/:seasonType/:season/:week': games,
  '/schedule/:sport/:seasonType/:season': listIn((season) => season.games.map(toScheduleRecord)),
  '/plays/:sport/:seasonType/:season/game/:gameId': listIn((season, { params, query }) => {
    const game = season.games.find(({ fixture }) => fixture.gameId === params.gameId);
    return game ? toPlayRecords(season, game).slice(0, limitOf(query)) : [];
  }),
  '/plays/:sport/recent': listIn((season, { query }) =>
    season.games
      .filter(({ week }) => week === Number(query.get('week') ?? season.leg))
      .flatMap((game) => toPlayRecords(season, game))
      .sort((first, second) => second.time - first.time)
      .slice(0, limitOf(query, 40)),
  ),
};
