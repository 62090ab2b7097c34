import type { Route } from '../../domain';
import { gameLine } from '../lines';
import { listOf, recordIn, seasonNameOf } from '../route_frame';
import { projectedSeasonOf, seasonOf } from '../sports';
import { auctionValues, gamePickCounts, ownership } from './market';
import { depthChart, highlights, newsTimes } from './reports';

/** A player's lines of the games that are over, the latest first. */
const recentLines: Route = (request, { world }) => {
  const { params, query } = request;
  const seasonTypes = listOf(query, 'season_type');
  const name = { ...seasonNameOf(request), season_type: undefined };
  const season = seasonOf(world, name);
  if (!season || !seasonTypes.includes(season.sport.seasonType)) return [];
  return season.games
    .filter(({ status }) => status === 'complete')
    .flatMap((game) => gameLine(season, game, params.playerId, 'stat') ?? [])
    .reverse()
    .slice(0, Number(query.get('num_games') ?? 10));
};

/** What people look up about players before they pick, start or trade them. */
export const researchRoutes: Record<string, Route> = {
  '/stats/:sport/player/:playerId/recent': recentLines,
  '/players/:sport/:team/depth_chart': recordIn((season, { params }) =>
    depthChart(season, params.team),
  ),
  '/players/:sport/:playerId/highlights': recordIn((season, { params }) => {
    const player = season.players.get(params.playerId);
    return player && highlights(season, player);
  }),
  '/players/:sport/news_updated': recordIn((season, { query }, world) =>
    newsTimes(world, season, Number(query.get('lookback_hours') ?? 24)),
  ),
  '/players/:sport/values/:seasonType/:season/:scoring': recordIn((season, { params, query }) =>
    auctionValues(
      season,
      `${query.get('is_dynasty') === 'true' ? 'dynasty_' : ''}${params.scoring}`,
    ),
  ),
  // Leagues have their teams before their season begins.
  '/players/:sport/research/:seasonType/:season/:week': (request, { world }) => {
    const season = projectedSeasonOf(world, seasonNameOf(request));
    return season ? ownership(season, Number(request.params.week)) : {};
  },
  '/matchup_picks/:sport/:seasonType/:season/:week/counts': recordIn((season, { params }) =>
    gamePickCounts(season, Number(params.week)),
  ),
};
