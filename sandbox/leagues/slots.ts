import { findSport } from '../sport/sports';
import type { Player } from '../sport/types';
import type { League } from './types';

export const BENCH = 'BN';
export const EMPTY = '0';

const positionsIn = (sport: string, slot: string) => findSport(sport)?.mixedSlots[slot] ?? [slot];

export function admits(slot: string, player: Player): boolean {
  const positions = positionsIn(player.sport, slot);
  return player.fantasy_positions.some((position) => positions.includes(position));
}

export const startingSlots = (league: League) =>
  league.roster_positions.filter((slot) => slot !== BENCH);

export const emptyLineup = (league: League) => startingSlots(league).map(() => EMPTY);

/** Fills the slots with the most valuable players, those that admit the fewest positions first. */
export function bestLineup(
  league: League,
  players: Player[],
  worthOf: (playerId: string) => number,
): string[] {
  const slots = startingSlots(league);
  const lineup = slots.map(() => EMPTY);
  const ranked = players
    .map((player) => ({ player, worth: worthOf(player.player_id) }))
    .sort((first, second) => second.worth - first.worth)
    .map(({ player }) => player);
  const order = slots
    .map((slot, index) => ({ slot, index, width: positionsIn(league.sport, slot).length }))
    .sort((first, second) => first.width - second.width);
  for (const { slot, index } of order) {
    const player = ranked.find(
      (candidate) => admits(slot, candidate) && !lineup.includes(candidate.player_id),
    );
    if (player) lineup[index] = player.player_id;
  }
  return lineup;
}
