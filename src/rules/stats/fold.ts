/*
 * Reduces a list of game lines to one line a player. Football keeps the first line it meets;
 * basketball and League of Legends group the lines by player, gather what the games have in common
 * and then average or add up the statistics. Other sports get their list back untouched.
 */
import { isBasketball, isFootball, isLeagueOfLegends } from '@/constants/sports';
import type { PlayerStatLine } from '@/core/services';
import { getNumberUpToDecimals, sumBy } from '@/utils/numbers';
import type { ById } from '@/utils/records';
import { readStat } from './tables';

type Numbers = PlayerStatLine['stats'];

/** A player's games as one line. */
export interface FoldedLine extends PlayerStatLine {
  /** By game. */
  allStats?: ById<Numbers>;
  /** Game → opponent → the game's date. */
  opponents?: ById<ById<string>>;
  /**
   * Basketball's are distinct and in the reverse of the order received; League of Legends' keep
   * that order. The same goes for `dates`.
   */
  gameIds?: string[];
  dates?: string[];
}

const LOL_TOTALS = 'kill death assist cs cs15 lsk fb sdb fbk fdk ft fed rank win'.split(' ');

const sumOfStat = (games: Numbers[], key: string) => sumBy(games, (stats) => readStat(stats, key));

/**
 * Two lines with the same game id leave one entry, the later one.
 */
const byGame = <Value>(lines: PlayerStatLine[], read: (line: PlayerStatLine) => Value) =>
  Object.fromEntries(lines.map((line) => [String(line.game_id), read(line)]));

/**
 * Needs at least one line. The first supplies the player's own fields, without its game and date,
 * which don't describe the whole.
 */
function gather(lines: PlayerStatLine[]) {
  const { game_id: _gameId, date: _date, ...first } = lines[0];
  return {
    ...first,
    allStats: byGame(lines, ({ stats }) => stats),
    gameIds: lines.flatMap((line) => line.game_id ?? []),
    dates: lines.flatMap((line) => line.date ?? []),
  };
}

function averageGames(lines: PlayerStatLine[]): FoldedLine {
  const line = gather(lines);
  const games = Object.values(line.allStats);
  // The first line's statistics decide which ones are averaged. The divisor is the number of
  // distinct games: 20 and 25 points in two games make 22.5.
  const averages = Object.keys(line.stats).map((key) => [
    key,
    getNumberUpToDecimals(sumOfStat(games, key) / games.length, { decimals: 2 }),
  ]);
  return {
    ...line,
    gameIds: [...new Set(line.gameIds)].reverse(),
    dates: [...new Set(line.dates)].reverse(),
    stats: Object.fromEntries(averages),
  };
}

function totalGames(lines: PlayerStatLine[]): FoldedLine {
  const line = gather(lines);
  const games = Object.values(line.allStats);
  return {
    ...line,
    opponents: byGame(lines, ({ opponent, date }) => ({ [opponent ?? '']: date ?? '' })),
    stats: Object.fromEntries(LOL_TOTALS.map((key) => [key, sumOfStat(games, key)])),
  };
}

/** One line a player: football's first, basketball's averages, League of Legends' totals. */
export function formatPlayers(
  sport: string,
  lines: readonly PlayerStatLine[],
): readonly FoldedLine[] {
  if (isFootball(sport)) {
    const seen = new Set<string>();
    // `add` returns the set, which is truthy, so a player's first line passes and later ones
    // don't.
    return lines.filter(({ player_id }) => !seen.has(player_id) && seen.add(player_id));
  }
  if (!isBasketball(sport) && !isLeagueOfLegends(sport)) return lines;
  // Ids that look like whole numbers come out in ascending order, whatever the order of the lines;
  // other ids follow as first met.
  const linesByPlayer: Record<string, PlayerStatLine[]> = {};
  for (const line of lines) {
    linesByPlayer[line.player_id] ??= [];
    linesByPlayer[line.player_id].push(line);
  }
  return Object.values(linesByPlayer).map(isBasketball(sport) ? averageGames : totalGames);
}
