import { type BracketSide, isSidePicked, type PickedSide } from '@/rules/brackets';

/** The team's letters, or those of the two that play for the place. */
export const nameSide = ({ team, slot }: BracketSide): string =>
  team ?? (slot ? `${slot.homeTeam} / ${slot.awayTeam}` : '');

/** Whom the entry picks in a game, as seen from one of its sides. */
export type SidePick = 'this' | 'other' | 'none';

export function readSidePicks(
  sides: readonly [BracketSide, BracketSide],
  pick: PickedSide | undefined,
): SidePick[] {
  const picked = sides.findIndex((side) => isSidePicked(pick, side));
  return sides.map((_, index) => (picked < 0 ? 'none' : index === picked ? 'this' : 'other'));
}
