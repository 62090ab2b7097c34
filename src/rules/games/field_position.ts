import type { FieldPosition } from '@/core/services';
import { getOrdinalFromNumber } from '@/utils/numbers';

/** How far the team with the ball has come: 0 at its own goal line, 100 in the end zone. */
export function getFieldProgress(field: FieldPosition): number | undefined {
  const { possession, yard_line: yardLine, yard_line_territory: territory } = field;
  if (!possession || typeof yardLine !== 'number') return undefined;
  return territory === possession ? yardLine : 100 - yardLine;
}

/** "3rd & 7 @ BOS 35"; a dash where no down is played. */
export function formatDownAndDistance(field?: FieldPosition | null): string {
  const { down = 0, distance, yard_line: yardLine, yard_line_territory: territory } = field ?? {};
  if (![1, 2, 3, 4].includes(down)) return '-';
  if (distance == null) return field?.down_and_distance ?? '';
  const isGoal = distance === yardLine && distance <= 10 && field?.possession !== territory;
  const text = `${getOrdinalFromNumber(down)} & ${isGoal ? 'Goal' : distance}`;
  return yardLine && territory ? `${text} @ ${territory}\u00a0${yardLine}` : text;
}
