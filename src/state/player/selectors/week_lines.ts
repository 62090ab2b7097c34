import type { RootState } from '@/core/store';
import { getWeekLinesKey } from '../keys';
import type { StatCategory } from '../types';

/** Whether the lines of a week are here for all players of these positions, however few have any. */
export const areWeekLinesHeld = (
  { player }: Pick<RootState, 'player'>,
  week: Parameters<typeof getWeekLinesKey>[0],
  category: StatCategory,
  positions: readonly string[],
): boolean => {
  const held = player.linedPositions[getWeekLinesKey(week, category)];
  return !!held && positions.every((position) => held.includes(position));
};
