import { fillBestLineup, slotAdmits } from '@/rules/league';
import type { Player } from '../sport/types';
import type { League } from './types';

export const BENCH = 'BN';
export const EMPTY = '0';

export const admits = (slot: string, player: Player) => slotAdmits(slot, player.fantasy_positions);

export const startingSlots = (league: League) =>
  league.roster_positions.filter((slot) => slot !== BENCH);

export const emptyLineup = (league: League) => startingSlots(league).map(() => EMPTY);

/** Fills the slots with the most valuable players, those that admit the fewest positions first. */
export function bestLineup(
  league: League,
  players: Player[],
  worthOf: (playerId: string) => number,
): string[] {
  const ranked = players
    .map((player) => ({ player, worth: worthOf(player.player_id) }))
    .sort((first, second) => second.worth - first.worth);
  return fillBestLineup(
    league.roster_positions,
    ranked,
    ({ player }) => player.fantasy_positions,
  ).map(({ chosen }) => chosen?.player.player_id ?? EMPTY);
}
