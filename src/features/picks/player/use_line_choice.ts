import { useState } from 'react';
import {
  findOption,
  getUniqueIdForLineGroup,
  type LineGroup,
  type PickOutcome,
} from '@/rules/picks';
import type { ById } from '@/utils/records';

interface Choice {
  key: string;
  outcome: PickOutcome;
}

const NONE: ById<LineGroup> = {};

/** One side of one of a player's lines, at its present value. Nobody but the user chooses it. */
export function useLineChoice(lines: readonly LineGroup[]) {
  const [choice, setChoice] = useState<Choice>();
  const group = lines.find((line) => getUniqueIdForLineGroup(line) === choice?.key);
  const option = findOption(group, choice?.outcome);

  const onSelect = (line: LineGroup, outcome: PickOutcome | undefined) => {
    const key = getUniqueIdForLineGroup(line);
    const isSame = key === choice?.key && outcome === choice.outcome;
    setChoice(isSame || !outcome || !findOption(line, outcome) ? undefined : { key, outcome });
  };
  return {
    group: option && group,
    option,
    selectedLineGroups: group && option && choice ? { [choice.key]: group } : NONE,
    onSelect,
  };
}
