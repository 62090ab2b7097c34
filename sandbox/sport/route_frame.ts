import type { Route, World } from '../domain';
import type { Season } from './season';
import { type SeasonName, seasonOf } from './sports';

type Request = Parameters<Route>[0];

export const listOf = (query: URLSearchParams, name: string) => [
  ...query.getAll(`${name}[]`),
  ...query.getAll(name),
];

/** A limit of 0, or none, means everything. */
export const limitOf = (query: URLSearchParams, usual = 0) =>
  Number(query.get('limit') ?? usual) || Number.POSITIVE_INFINITY;

/** An address names its season in the path or in the query. */
export const seasonNameOf = ({ params, query }: Request): SeasonName => ({
  sport: params.sport ?? query.get('sport'),
  season: params.season ?? query.get('season'),
  season_type: params.seasonType ?? query.get('season_type'),
});

const inSeason =
  (empty: object) =>
  (answer: (season: Season, request: Request, world: World) => object | undefined): Route =>
  (request, { world }) => {
    const season = seasonOf(world, seasonNameOf(request));
    return season ? answer(season, request, world) : empty;
  };

/** A list, or a record, about a season; it is empty for one that isn't played here. */
export const listIn = inSeason([]);
export const recordIn = inSeason({});
