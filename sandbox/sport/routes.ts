import type { Route } from '../domain';
import { seasonLine } from './lines';
import { lolRoutes } from './lol/routes';
import {
  findGameLines,
  findGames,
  findPlayers,
  findStatLines,
  linesByWeek,
  trendingPlayers,
} from './lookups';
import { postseasonLines } from './postseason';
import { toPlayRecords, toScheduleRecord } from './records';
import { researchRoutes } from './research/routes';
import { limitOf, listIn, listOf, seasonNameOf } from './route_frame';
import { seasonOf } from './sports';
import { standings } from './standings';
import { findClub, teamLine, unplayedTeamLine } from './team_lines';
import type { Category, Player } from './types';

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
      team: request.query.get('team'),
      orderBy: request.query.get('order_by'),
    });
  return {
    [`/${root}/:sport/player/:playerId`]: (request, { world }) => {
      const season = seasonOf(world, seasonNameOf(request));
      const { playerId } = request.params;
      const { season_type: type, ...name } = seasonNameOf(request);
      const other = season ? undefined : seasonOf(world, name);
      const unplayed = type === 'regular' && other && findClub(other, playerId);
      if (unplayed) return unplayedTeamLine(other, unplayed) ?? null;
      const club = season && findClub(season, playerId);
      if (club) return teamLine(season, club, category, request.query.get('game_id')) ?? null;
      if (request.query.get('grouping') !== 'week')
        return (season && seasonLine(season, playerId, category)) ?? null;
      if (season) return linesByWeek(season, playerId, category);
      const regular = type === 'post' && category === 'stat' && seasonOf(world, name);
      return regular ? postseasonLines(regular, playerId) : {};
    },
    [`/${root}/:sport/game/:gameId`]: (request, { world }) =>
      findGameLines(world, request.params.gameId, { ...seasonNameOf(request), category }),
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

/** The games of several sports between two days, or those of one sport. */
const gamesOfSports: Route = (request, context) => {
  const { query } = request;
  const sports = listOf(query, 'sports');
  if (sports.length === 0) return games(request, context);
  const [from, to] = [query.get('date_from') ?? '', query.get('date_to') ?? '9'];
  return sports
    .flatMap((sport) => findGames(context.world, { sport }))
    .filter(({ date }) => date >= from && date <= to);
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
  ...researchRoutes,
  ...lolRoutes,
  '/teams/:sport/regular/:season/standings': listIn(standings),
  ...statisticRoutes('stats', 'stat'),
  ...statisticRoutes('projections', 'proj'),
  '/scores': gamesOfSports,
  '/scores/:sport/date/:date': games,
  '/scores/:sport/:seasonType/:season': games,
  '/scores/:sport/:seasonType/:season/:week': games,
  '/schedule/:sport/:season/dates': listIn(({ games }) => [
    ...new Set(games.map(({ date }) => date)),
  ]),
  '/schedule/:sport/:seasonType/:season': listIn((season) =>
    season.games.filter((game) => season.openSidesOf(game).length === 0).map(toScheduleRecord),
  ),
  '/plays/:sport/:seasonType/:season/game/:gameId': listIn((season, { params, query }) => {
    const game = season.findGame(params.gameId);
    return game ? toPlayRecords(season, game, limitOf(query)) : [];
  }),
  '/plays/:sport/recent': listIn((season, { query }) =>
    season.games
      .filter(({ week }) => week === Number(query.get('week') ?? season.leg))
      .flatMap((game) => toPlayRecords(season, game))
      .sort((first, second) => second.time - first.time)
      .slice(0, limitOf(query, 40)),
  ),
};
