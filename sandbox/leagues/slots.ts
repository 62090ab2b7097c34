import type { Player } from '../sport/types';
import type { League } from './types';

export const BENCH = 'BN';
export const EMPTY = '0';

/** Slots that admit other positions than the one they are named after. */
const MIXED_SLOTS: Record<string, string[]> = {
  FLEX: ['RB', 'WR', 'TE'],
  REC_FLEX: ['WR', 'TE'],
  WRRB_FLEX: ['WR', 'RB'],
  SUPER_FLEX: ['QB', 'WR', 'RB', 'TE'],
  IDP_FLEX: ['DL', 'LB', 'DB'],
};

const positionsIn = (slot: string) => MIXED_SLOTS[slot] ?? [slot];

export function admits(slot: string, player: Player): boolean {
  return player.fantasy_positions.some((position) => positionsIn(slot).includes(position));
}

export const startingSlots = (league: League) =>
  league.roster_positions.filter((slot) => slot !== BENCH);

export const emptyLineup = (league: League) => startingSlots(league).map(() => EMPTY);

/** Fills the slots with the most valuable players, those that admit the fewest positions first. */
export function bestLineup(
  slots: string[],
  players: Player[],
  worthOf: (player: Player) => number,
): string[] {
  const lineup = slots.map(() => EMPTY);
  const ranked = players
    .map((player) => ({ player, worth: worthOf(player) }))
    .sort((first, second) => second.worth - first.worth)
    .map(({ player }) => player);
  const order = slots
    .map((slot, index) => ({ slot, index }))
    .sort((first, second) => positionsIn(first.slot).length - positionsIn(second.slot).length);
  for (const { slot, index } of order) {
    const player = ranked.find(
      (candidate) => admits(slot, candidate) && !lineup.includes(candidate.player_id),
    );
    if (player) lineup[index] = player.player_id;
  }
  return lineup;
}
