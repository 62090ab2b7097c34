import { weakMapMemoize } from 'reselect';
import type { RootState } from '@/core/store';
import { getPlayerSeasonKey } from '../keys';
import type { LinesByWeek, PlayerStatLine } from '../types';

const listGames = weakMapMemoize((weeks: LinesByWeek | undefined): readonly PlayerStatLine[] =>
  // Keys that are whole numbers come in their order.
  Object.values(weeks ?? {})
    .flatMap((lines) => lines ?? [])
    .filter(({ stats }) => stats && Object.keys(stats).length > 0),
);

/** The games of a season in which a player has statistics, in the order of play. */
export const getPlayedGames = ({ player }: RootState, playerId: string, season: string) =>
  listGames(player.playerStats[getPlayerSeasonKey(playerId, season)]);

const sum = (values: readonly number[]) => values.reduce((total, value) => total + value, 0);

export const mean = (values: readonly number[]) =>
  values.length ? sum(values) / values.length : 0;

export const getRange = (values: readonly number[]) =>
  values.length ? { min: Math.min(...values), max: Math.max(...values) } : { min: 0, max: 0 };

/** Each statistic's average by the game; a game that lacks it counts as 0. */
export function averageStats(games: readonly PlayerStatLine['stats'][]): Record<string, number> {
  const keys = [...new Set(games.flatMap(Object.keys))];
  return Object.fromEntries(keys.map((key) => [key, mean(games.map((stats) => stats[key] ?? 0))]));
}
