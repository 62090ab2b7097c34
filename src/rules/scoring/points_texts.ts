import { round } from '@/utils/numbers';

/** Points as every screen writes them, with a dash before there are any. */
export const formatPoints = (points: number | undefined) =>
  typeof points === 'number' ? round(points, 2).toFixed(2) : '–';

/** Two decimals; three where the third is a 5, or where there is one and the caller wants it. */
export function getScoreValueDisplay(value: number, showsThirdDecimal = false): string {
  const third = String(value).split('.')[1]?.[2];
  return value.toFixed(third === '5' || (third && showsThirdDecimal) ? 3 : 2);
}
