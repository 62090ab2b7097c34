import type { NumberMap } from '@/state/league';

/** The fantasy points of a player's statistics: what both maps name counts, all else doesn't. */
export function calcScore(
  _sport: string,
  stats: NumberMap | undefined,
  scoringSettings: NumberMap | undefined,
): number {
  if (!stats || !scoringSettings) return 0;
  let points = 0;
  for (const key in stats) points += stats[key] * (scoringSettings[key] ?? 0);
  return points;
}

/** Points as every screen writes them, with a dash before there are any. */
export const formatPoints = (points: number | undefined) =>
  typeof points === 'number' ? points.toFixed(2) : '–';
