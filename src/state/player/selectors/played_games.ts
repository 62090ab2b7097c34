import { weakMapMemoize } from 'reselect';
import type { RootState } from '@/core/store';
import { sumOf } from '@/utils/numbers';
import { getPlayerSeasonKey } from '../keys';
import type { LinesByWeek, PlayerStatLine } from '../types';

const listGames = weakMapMemoize((weeks: LinesByWeek | undefined): readonly PlayerStatLine[] =>
  // Keys that are whole numbers come in their order.
  Object.values(weeks ?? {}).flatMap((lines) => lines ?? []),
);

const keepPlayed = weakMapMemoize((games: readonly PlayerStatLine[]): readonly PlayerStatLine[] =>
  games.filter(({ stats }) => stats && Object.keys(stats).length > 0),
);

/** A player's games of a season in the order of play, also those that he sat out. */
export const getSeasonGames = ({ player }: RootState, playerId: string, season: string) =>
  listGames(player.playerStats[getPlayerSeasonKey(playerId, season)]);

/** Those in which he has statistics. */
export const getPlayedGames = (state: RootState, playerId: string, season: string) =>
  keepPlayed(getSeasonGames(state, playerId, season));

export const mean = (values: readonly number[]) =>
  values.length ? sumOf(values) / values.length : 0;

export const getRange = (values: readonly number[]) =>
  values.length ? { min: Math.min(...values), max: Math.max(...values) } : { min: 0, max: 0 };

/** Each statistic's average by the game; a game that lacks it counts as 0. */
export function averageStats(games: readonly PlayerStatLine['stats'][]): Record<string, number> {
  const keys = [...new Set(games.flatMap(Object.keys))];
  return Object.fromEntries(keys.map((key) => [key, mean(games.map((stats) => stats[key] ?? 0))]));
}
