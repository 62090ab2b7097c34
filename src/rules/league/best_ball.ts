import { getSlotPositions, isStartingSlot, type Positions, slotAdmits } from './slots';

/**
 * Fills the starting slots from candidates who are listed best first; a slot that nobody fits stays
 * open. Slots that admit the fewest positions choose first, or a flex would take their only player.
 */
export function fillBestLineup<Candidate>(
  rosterPositions: readonly string[],
  candidates: readonly Candidate[],
  positionsOf: (candidate: Candidate) => Positions,
): { slot: string; chosen?: Candidate }[] {
  const lineup = rosterPositions
    .filter(isStartingSlot)
    .map((slot): { slot: string; chosen?: Candidate } => ({ slot }));
  const left = [...candidates];
  const width = ({ slot }: { slot: string }) => getSlotPositions(slot).length;
  for (const place of [...lineup].sort((first, second) => width(first) - width(second))) {
    const index = left.findIndex((candidate) => slotAdmits(place.slot, positionsOf(candidate)));
    if (index >= 0) [place.chosen] = left.splice(index, 1);
  }
  return lineup;
}
