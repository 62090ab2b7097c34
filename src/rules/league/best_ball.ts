import { getSlotPositions, isStartingSlot, type Positions, slotAdmits } from './slots';

interface Place<Candidate> {
  slot: string;
  chosen?: Candidate;
}

/**
 * Fills the starting slots from candidates who are listed best first; a slot that nobody fits stays
 * open. Each takes the free slot that admits the fewest positions. Where none is free, those already
 * seated move over if they can: a player of two positions must not block the only slot of another.
 */
export function fillBestLineup<Candidate>(
  rosterPositions: readonly string[],
  candidates: readonly Candidate[],
  positionsOf: (candidate: Candidate) => Positions,
): Place<Candidate>[] {
  const lineup = rosterPositions.filter(isStartingSlot).map((slot): Place<Candidate> => ({ slot }));
  const width = ({ slot }: Place<Candidate>) => getSlotPositions(slot).length;
  const narrowestFirst = [...lineup].sort((first, second) => width(first) - width(second));
  /** Those whose holders were asked to move since the lineup last changed. */
  const asked = new Set<Place<Candidate>>();

  function seat(candidate: Candidate): boolean {
    const positions = positionsOf(candidate);
    const fitting = narrowestFirst.filter(
      (one) => !asked.has(one) && slotAdmits(one.slot, positions),
    );
    for (const place of fitting) asked.add(place);
    const place =
      fitting.find(({ chosen }) => chosen === undefined) ??
      fitting.find(({ chosen }) => chosen !== undefined && seat(chosen));
    if (place) place.chosen = candidate;
    return !!place;
  }

  for (const candidate of candidates) if (seat(candidate)) asked.clear();
  return lineup;
}
