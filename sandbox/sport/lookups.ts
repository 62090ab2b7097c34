import { CURRENT_WEEK, SEASON, SEASON_TYPE, SPORT, WEEKS } from './calendar';
import { toGameRecord } from './records';
import type { FootballSeason } from './season';
import type { Category, Game, Player, StatLine } from './types';

/** Which season is meant; a missing value fits any. */
export interface SeasonFilter {
  sport?: string | null;
  season?: string | null;
  season_type?: string | null;
}

export interface GameFilter extends SeasonFilter {
  weeks?: number[];
  date?: string | null;
}

export function isThisSeason({ sport, season, season_type: seasonType }: SeasonFilter): boolean {
  return (
    (sport ?? SPORT) === SPORT &&
    (season ?? SEASON) === SEASON &&
    (seasonType ?? SEASON_TYPE) === SEASON_TYPE
  );
}

export function findGames(football: FootballSeason, filter: GameFilter): Game[] {
  if (!isThisSeason(filter)) return [];
  return football.games
    .filter(
      ({ fixture }) =>
        (!filter.weeks || filter.weeks.includes(fixture.week)) &&
        (!filter.date || filter.date === fixture.date),
    )
    .map(toGameRecord);
}

export interface LineFilter extends SeasonFilter {
  category: Category;
  /** Without a week the lines are the season's totals. */
  week?: number;
  positions?: string[];
  playerIds?: string[];
  orderBy?: string | null;
}

export function findStatLines(football: FootballSeason, filter: LineFilter): StatLine[] {
  if (!isThisSeason(filter)) return [];
  const { category, week, positions = [], playerIds, orderBy } = filter;
  const players = playerIds
    ? playerIds.flatMap((playerId) => football.players.get(playerId) ?? [])
    : [...football.players.values()];
  const lines = players
    .filter((player) => positions.length === 0 || fillsOneOf(player, positions))
    .flatMap(({ player_id: playerId }) => {
      const line =
        week === undefined
          ? football.totals(playerId, category)
          : football.line(playerId, week, category);
      return line ?? [];
    });
  const value = ({ stats }: StatLine) => stats[orderKey(orderBy)] ?? 0;
  return orderBy ? lines.sort((first, second) => value(second) - value(first)) : lines;
}

/** The ways of scoring are also asked for by their short names. */
const orderKey = (orderBy?: string | null) =>
  ['std', 'ppr', 'half_ppr'].includes(orderBy ?? '') ? `pts_${orderBy}` : (orderBy ?? '');

const fillsOneOf = (player: Player, positions: string[]) =>
  player.fantasy_positions.some((position) => positions.includes(position));

/** A player's lines of the season by week. */
export function linesByWeek(football: FootballSeason, playerId: string, category: Category) {
  const lines: Record<number, StatLine | null> = {};
  for (let week = 1; week <= WEEKS; week += 1) {
    lines[week] = football.line(playerId, week, category) ?? null;
  }
  return lines;
}

export function searchPlayers(football: FootballSeason, prefix: string): Player[] {
  const sought = prefix.trim().toLowerCase();
  if (!sought) return [];
  return [...football.players.values()].filter(({ first_name: first, last_name: last }) =>
    [`${first} ${last}`, last].some((name) => name.toLowerCase().startsWith(sought)),
  );
}

/** Those whose latest games beat, or fell short of, what was expected of them most. */
export function trendingPlayers(football: FootballSeason, direction: 1 | -1, limit: number) {
  const points = (playerId: string, category: Category) =>
    football.stats(playerId, CURRENT_WEEK - 1, category)?.pts_ppr ?? 0;
  return [...football.players.keys()]
    .map((playerId) => ({
      player_id: playerId,
      count: Math.round(direction * 900 * (points(playerId, 'stat') - points(playerId, 'proj'))),
    }))
    .filter(({ count }) => count > 0)
    .sort((first, second) => second.count - first.count)
    .slice(0, limit);
}
