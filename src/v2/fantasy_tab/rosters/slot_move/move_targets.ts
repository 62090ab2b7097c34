import { EMPTY_SLOT, isStartingSlot, positionsOf, RESERVE, TAXI } from '@/rules/league';
import { isPositionMatch, isRowIRMatch, isRowTaxiMatch, taxiRulesOf } from '@/rules/lineup';
import type { League } from '@/state/league';
import type { RosterSections, RosterSlotItem } from '../roster_sections';

/** A row that a player may move to; the index is its place in its own section. */
export interface TargetSlot extends RosterSlotItem {
  slotIndex: number;
  /** He has no game left this week, and can't take a starter's place. */
  isSpent?: boolean;
}

function mayExchange(
  from: RosterSlotItem,
  to: RosterSlotItem,
  { settings }: League,
  allowAnyTaxi: boolean,
): boolean {
  const slots = [from.slotPosition, to.slotPosition];
  if (slots.includes(RESERVE)) {
    return isRowIRMatch(from.slotPosition, from.player, to.slotPosition, to.player, settings);
  }
  if (slots.includes(TAXI)) {
    const rules = taxiRulesOf(settings);
    return isRowTaxiMatch(slots[0], from.player, slots[1], to.player, rules, allowAnyTaxi);
  }
  return isPositionMatch(slots[0], positionsOf(from.player), slots[1], positionsOf(to.player));
}

/** The rows with which a row may exchange its player, in the order of the roster. */
export function getMoveTargets(
  sections: RosterSections,
  from: RosterSlotItem,
  league: League,
  allowAnyTaxi = false,
): TargetSlot[] {
  const rows = Object.values(sections).flatMap((section) =>
    section.map((item, slotIndex): TargetSlot => ({ ...item, slotIndex })),
  );
  const seenEmpty = new Set<string>();
  return rows.filter((to) => {
    // The bench, the reserve and the taxi squad have no order that a move could change.
    const isSamePlace = to.slotPosition === from.slotPosition && !isStartingSlot(to.slotPosition);
    const isNoChange = to.playerId === from.playerId;
    if (isSamePlace || isNoChange || !mayExchange(from, to, league, allowAnyTaxi)) return false;
    if (to.playerId !== EMPTY_SLOT) return true;
    // One empty place of a kind is as good as the next.
    const isFirst = !seenEmpty.has(to.slotPosition);
    seenEmpty.add(to.slotPosition);
    return isFirst;
  });
}
