import {
  convertLeagueRosterPositionsToPositionList,
  isStartingSlot,
  type Positions,
  slotAdmits,
} from './slots';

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
  const width = ({ slot }: { slot: string }) =>
    convertLeagueRosterPositionsToPositionList([slot]).length;
  const left = new Set(candidates);
  for (const place of [...lineup].sort((first, second) => width(first) - width(second))) {
    place.chosen = [...left].find((candidate) => slotAdmits(place.slot, positionsOf(candidate)));
    if (place.chosen) left.delete(place.chosen);
  }
  return lineup;
}
