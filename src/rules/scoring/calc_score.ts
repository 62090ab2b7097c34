import { generateMap } from '@/utils/lists';
import type { ScoringSettingRow, StatMap } from './row';
import { DEFAULT_SCORING_SETTINGS, SCORING_SETTINGS } from './settings';

/** Every row of every roster asks: a statistic finds its rule by one look-up. */
const rowsBySport = new Map<string, Partial<Record<string, ScoringSettingRow>>>();

function getRows(sport: string) {
  const rows = rowsBySport.get(sport) ?? generateMap(SCORING_SETTINGS[sport] ?? [], 'key');
  rowsBySport.set(sport, rows);
  return rows;
}

/** The fantasy points of a line, unrounded; by the sport's own scoring where no league gives one. */
export function calcScore(
  sport: string,
  stats: StatMap | null | undefined,
  scoringSettings?: StatMap | null,
  isProjection = false,
  week = 0,
): number {
  if (!stats) return 0;
  const rows = getRows(sport);
  const scoring = scoringSettings ?? DEFAULT_SCORING_SETTINGS[sport] ?? {};
  let points = 0;
  for (const key in stats) points += rows[key]?.calcFn?.(stats, scoring, isProjection, week) ?? 0;
  return points;
}
