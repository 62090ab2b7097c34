import {
  getFlattenedLineGroupInfo,
  getUniqueIdForLineGroup,
  isLineGroupCorrelated,
  type LineGroup,
  type LineOption,
} from '@/rules/picks';
import type { ById } from '@/utils/records';

const NOTHING: ById<LineGroup> = {};

/** The player's line on the slip, in its newest copy. */
export function useSelectedLineGroup(
  subjectId: string,
  sport: string,
  slipLineGroups: ById<LineGroup>,
  freshLineGroups: ById<LineGroup> = NOTHING,
): LineGroup | undefined {
  return [...Object.values(freshLineGroups), ...Object.values(slipLineGroups)].find((group) => {
    const flat = getFlattenedLineGroupInfo(group);
    return (
      flat.subjectId === subjectId &&
      flat.sport === sport &&
      getUniqueIdForLineGroup(group) in slipLineGroups
    );
  });
}

/** The side of a group that is chosen. */
export const useSelectedLine = (
  lineIds: readonly string[],
  group: LineGroup | undefined,
): LineOption | undefined => group?.options.find(({ line_id }) => lineIds.includes(line_id));

/** Whether a line can't go with the others on the slip. */
export const useLineGroupCorrelated = (
  ...args: Parameters<typeof isLineGroupCorrelated>
): boolean => isLineGroupCorrelated(...args);
