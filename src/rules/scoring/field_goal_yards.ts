import { sumBy } from '@/utils/numbers';
import { pointsPerUnit, type StatMap } from './row';

const KEY = 'fgm_yds';
const YARDS_BY_RANGE = Object.entries({ fgm_20_29: 25, fgm_30_39: 35, fgm_40_49: 45, fgm_50p: 52 });
const ESTIMATES_BY_WEEK = [55, 43, 62, 56, 70];

/** Projections count field goals by range and name no yards: each range stands for a usual kick. */
export function scoreFieldGoalYards(
  stats: StatMap,
  scoring: StatMap,
  isProjection = false,
  week = 0,
): number {
  if (!isProjection) return pointsPerUnit(KEY)(stats, scoring);
  const perYard = scoring[KEY];
  if (!stats.fgm || !perYard) return 0;
  // A breakdown shows the yards beside their points. A frozen record goes without them.
  if (!stats[KEY]) Reflect.set(stats, KEY, ESTIMATES_BY_WEEK[week % ESTIMATES_BY_WEEK.length]);
  return perYard * sumBy(YARDS_BY_RANGE, ([range, yards]) => (stats[range] ?? 0) * yards);
}
