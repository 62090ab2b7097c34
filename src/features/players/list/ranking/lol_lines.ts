import type { PlayerStatLine } from '@/state/player';
import { sumBy } from '@/utils/numbers';
import { groupByPlayer } from './basketball_lines';

/** A League of Legends week has a line for each game. */
export const sumGames = (lines: readonly PlayerStatLine[]): PlayerStatLine[] =>
  groupByPlayer(lines).map((games) => {
    const keys = new Set(games.flatMap(({ stats }) => Object.keys(stats)));
    const sums = [...keys].map((key) => [key, sumBy(games, ({ stats }) => stats[key])]);
    return { ...games[0], stats: { ...Object.fromEntries(sums), gp: games.length } };
  });
