import { EMPTY_SLOT } from '@/rules/league';
import type { RosterSlotEntry, RosterSlotSplit } from '@/rules/lineup';

export type SectionName = keyof RosterSlotSplit;

export type Lineup<Item> = Readonly<Record<SectionName, readonly Item[]>>;

export interface RowPair<Item> {
  /** Its place in its section of each team. */
  index: number;
  slotPosition: string;
  item1?: Item;
  item2?: Item;
}

const hasPlayer = (item?: RosterSlotEntry) => !!item && item.playerId !== EMPTY_SLOT;

/** A section of two teams, entry by entry. Reserve and taxi squad begin with their first player. */
export function pairRows<Item extends RosterSlotEntry>(
  section: SectionName,
  left: readonly Item[] = [],
  right: readonly Item[] = [],
): RowPair<Item>[] {
  const pairs = Array.from({ length: Math.max(left.length, right.length) }, (_, index) => ({
    index,
    slotPosition: (left[index] ?? right[index]).slotPosition,
    item1: left.at(index),
    item2: right.at(index),
  }));
  if (section === 'starters' || section === 'bench') return pairs;
  const first = pairs.findIndex(({ item1, item2 }) => hasPlayer(item1) || hasPlayer(item2));
  return first < 0 ? [] : pairs.slice(first);
}
