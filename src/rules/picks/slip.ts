import { findOption, getUniqueIdForLineGroup, isSamePlayer } from './line_groups';
import { getDynamicMultiplierOdds, LIMITS } from './pricing';
import type { LineGroup, PickedLines, PickOutcome } from './types';

interface ToggleOptions {
  /** The user has agreed to a line that can't raise the payout any more. */
  isOverCapAllowed?: boolean;
  /** What the slip shows now, where its lines have moved since they were picked. */
  multiplier?: number;
}

type Toggled<Slip> =
  { slip: Slip; refusal?: undefined } | { slip?: undefined; refusal: 'full' | 'max_payout' };

/**
 * A tap on one side of a line: puts it on the slip, in place of any other line of the same player,
 * or takes it off when it is the one that is there. Nothing when the group lacks that side.
 */
export function toggleLine<Slip extends PickedLines>(
  slip: Slip,
  group: LineGroup,
  outcome: PickOutcome,
  {
    isOverCapAllowed = false,
    multiplier = getDynamicMultiplierOdds(slip.lineGroupsMap, slip.lineIdsMap) ?? 0,
  }: ToggleOptions = {},
): Toggled<Slip> | undefined {
  const lineId = findOption(group, outcome)?.line_id;
  if (!lineId) return undefined;

  const key = getUniqueIdForLineGroup(group);
  const heldKeys = Object.keys(slip.lineGroupsMap);
  const playersKey = heldKeys.find((held) => isSamePlayer(slip.lineGroupsMap[held], group));
  if (!playersKey) {
    if (heldKeys.length >= LIMITS.mostLegs) return { refusal: 'full' };
    if (!isOverCapAllowed && multiplier >= LIMITS.mostMultiplier) return { refusal: 'max_payout' };
  }

  const lineGroupsMap = { ...slip.lineGroupsMap };
  const lineIdsMap = { ...slip.lineIdsMap };
  if (playersKey) {
    delete lineGroupsMap[playersKey];
    delete lineIdsMap[playersKey];
  }
  if (slip.lineIdsMap[key] !== lineId) {
    lineGroupsMap[key] = group;
    lineIdsMap[key] = lineId;
  }
  return { slip: { ...slip, lineGroupsMap, lineIdsMap } };
}
