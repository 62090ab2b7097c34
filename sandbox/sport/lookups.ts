import type { World } from '../domain';
import type { SeasonGame } from './game';
import { gameLine, seasonLine, weekLines } from './lines';
import { toScoreRecords } from './records';
import { ownership } from './research/market';
import type { Season } from './season';
import { projectedSeasonOf, type SeasonName, seasonOf } from './sports';
import { fantasyPoints, usualScoring } from './stats';
import { teamLine } from './team_lines';
import type { Category, Game, Player, StatLine } from './types';

export interface GameFilter extends SeasonName {
  weeks?: number[];
  date?: string | null;
}

export function findGames(world: World, filter: GameFilter): Game[] {
  const season = seasonOf(world, filter);
  const { weeks, date } = filter;
  const isWanted = (game: SeasonGame) =>
    (!weeks || weeks.includes(game.week)) && (!date || date === game.date);
  return season ? toScoreRecords(season, season.games.filter(isWanted)) : [];
}

export const findPlayers = (world: World, sport: SeasonName['sport']): Player[] => [
  ...(seasonOf(world, { sport })?.players.values() ?? []),
];

export interface LineFilter extends SeasonName {
  category: Category;
  /** Without a week the lines are the season's totals; with one, there is a line a game. */
  week?: number | null;
  positions?: string[];
  playerIds?: string[];
  team?: string | null;
  orderBy?: string | null;
}

export function findStatLines(world: World, filter: LineFilter): StatLine[] {
  const { category, week } = filter;
  const isOutlook = category === 'proj' && week == null;
  const season = (isOutlook ? projectedSeasonOf : seasonOf)(world, filter);
  if (!season) return [];
  const { positions = [], playerIds = [...season.players.keys()], team, orderBy } = filter;
  // Fantasy points are allowed by a club as a whole, also in sports that have no "DEF".
  if (positions.includes('TEAM') || orderBy === 'fan_pts_allow') {
    const clubs = season.sport.teams.flatMap((one) => teamLine(season, one.team, category) ?? []);
    return orderBy ? sortLines(season, clubs, orderBy) : clubs;
  }
  const lines = playerIds
    .flatMap((playerId) => season.players.get(playerId) ?? [])
    .filter((player) => !team || player.team === team)
    .filter((player) => positions.length === 0 || fillsOneOf(player, positions))
    .flatMap(({ player_id: playerId }) =>
      week == null
        ? (seasonLine(season, playerId, category) ?? [])
        : weekLines(season, playerId, week, category),
    );
  return orderBy ? sortLines(season, lines, orderBy) : lines;
}

/** The lines of all who take part in one game. */
export function findGameLines(world: World, gameId: string, filter: LineFilter): StatLine[] {
  const season = seasonOf(world, filter);
  const game = season?.findGame(gameId);
  if (!season || !game) return [];
  const { category, positions = [], orderBy } = filter;
  const lines = [...game.result.box.keys()]
    .flatMap((playerId) => gameLine(season, game, playerId, category) ?? [])
    .filter(({ player }) => positions.length === 0 || fillsOneOf(player, positions));
  return orderBy ? sortLines(season, lines, orderBy) : lines;
}

/** Keys whose numbers are places: the smallest is the best. */
const PLACES = /^(pos_)?(rank|adp)_/;

function sortLines({ sport }: Season, lines: StatLine[], orderBy: string): StatLine[] {
  // The ways of scoring are also asked for by their short names.
  const key = Object.hasOwn(sport.scorings, orderBy) ? `pts_${orderBy}` : orderBy;
  const worth = PLACES.test(key)
    ? ({ stats }: StatLine) => -(stats[key] ?? lines.length)
    : ({ stats }: StatLine) => stats[key] ?? 0;
  return lines.sort((first, second) => worth(second) - worth(first));
}

const fillsOneOf = (player: Player, positions: string[]) =>
  player.fantasy_positions.some((position) => positions.includes(position));

/** A player's season by week: the week's line, or the list of them where there are several. */
export function linesByWeek(season: Season, playerId: string, category: Category) {
  const byWeek: Record<number, StatLine | StatLine[] | null> = {};
  for (let week = season.firstWeek; week <= season.sport.weeks; week += 1) {
    const lines = weekLines(season, playerId, week, category);
    byWeek[week] = season.sport.hasSeveralGamesAWeek ? lines : (lines[0] ?? null);
  }
  return byWeek;
}

const SUGGESTED = 30;

/** Those who are drafted first. */
function suggestPlayers(season: Season): Player[] {
  const placeOf = ({ player_id }: Player) =>
    seasonLine(season, player_id, 'proj')?.stats.adp_std ?? season.players.size;
  return [...season.players.values()]
    .filter((player) => placeOf(player) <= SUGGESTED)
    .sort((first, second) => placeOf(first) - placeOf(second));
}

/** Before anything is typed, some are suggested. */
export function searchPlayers(world: World, sport: string, prefix: string): Player[] {
  const sought = prefix.trim().toLowerCase();
  const season = seasonOf(world, { sport });
  if (!sought) return season ? suggestPlayers(season) : [];
  return findPlayers(world, sport).filter(({ first_name: first, last_name: last }) =>
    [`${first} ${last}`, last].some((name) => name.toLowerCase().startsWith(sought)),
  );
}

/**
 * Those whose games of last week beat, or fell short of, what was expected of them most. A player
 * is added only where he is free, and dropped only if he is held and is no star.
 */
export function trendingPlayers(season: Season, direction: 1 | -1, limit: number) {
  const scoring = usualScoring(season.sport);
  const points = (playerId: string, category: Category) =>
    fantasyPoints(season.stats(playerId, season.week - 1, category) ?? {}, scoring);
  const shares = ownership(season, season.week);
  const reach = (playerId: string) => {
    const held = (shares[playerId]?.owned ?? 50) / 100;
    if (direction < 0) return (1 - held) * 3600 * held;
    const isIdle = season.gamesOf(playerId, season.week).length === 0;
    return (1 - held) * (isIdle ? 300 : 600 + 2400 * held);
  };
  return [...season.players.keys()]
    .map((playerId) => ({
      player_id: playerId,
      count: Math.round(
        direction * reach(playerId) * (points(playerId, 'stat') - points(playerId, 'proj')),
      ),
    }))
    .filter(({ count }) => count > 0)
    .sort((first, second) => second.count - first.count)
    .slice(0, limit);
}
