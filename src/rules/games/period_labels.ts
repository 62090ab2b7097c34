import type { Score } from '@/core/services';
import { getOrdinalFromNumber } from '@/utils/numbers';

const regularOvertimes: Record<number, string> = { 4: 'OT', 5: 'SO' };

/** Play-off games go on through overtimes; the others end in a shoot-out after one. */
export function getNhlPeriodLabel(period?: number, seasonType?: string): string | undefined {
  if (!period) return undefined;
  if (period <= 3) return `P${period}`;
  return seasonType === 'post' ? `${period - 3}OT` : regularOvertimes[period];
}

export function getNhlPeriodLabelFromScore(score?: Score): string | undefined {
  return score?.sport === 'nhl'
    ? getNhlPeriodLabel(score.metadata?.period, score.season_type)
    : undefined;
}

export const formatInningText = (inning?: number): string =>
  inning ? getOrdinalFromNumber(inning) : '';
