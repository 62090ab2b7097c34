import type { Score } from '@/core/services';
import { getOrdinalFromNumber } from '@/utils/numbers';
import type { Scoreboard } from './scoreboard';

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

export const INNING_HALVES: Partial<Record<string, string>> = { T: 'Top', B: 'Bot', M: 'Mid' };

/** "Bot 5th". */
export const getInningLabel = ({ current_inning, current_inning_half = '' }: Scoreboard = {}) =>
  `${INNING_HALVES[current_inning_half] ?? ''} ${formatInningText(current_inning)}`.trim();

/** "OT", "2OT" and so on, for a period beyond the regular ones. */
export function getOvertimeLabel(period: number, regularPeriods: number): string | undefined {
  const overtime = period - regularPeriods;
  if (overtime < 1) return undefined;
  return overtime === 1 ? 'OT' : `${overtime}OT`;
}

export const getHalfLabel = (half: number) =>
  getOvertimeLabel(half, 2) ?? getOrdinalFromNumber(half);

/** "1st" to "4th" and the overtimes; a word such as "HALF" stays as it is. */
export function getQuarterLabel(quarter: string | number = ''): string {
  const number = Number(quarter);
  return number > 0 ? (getOvertimeLabel(number, 4) ?? getOrdinalFromNumber(number)) : `${quarter}`;
}
