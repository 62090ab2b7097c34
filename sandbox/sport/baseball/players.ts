/*
 * Makes up the players of the clubs and decides which of them appear in a fixture. `createPlayers`
 * fills `TURNS`, which `playsIn` reads, so it has to run first: until then no starting pitcher
 * plays.
 */
import { makeUpPlayers, type Position } from '../players';
import type { Fixture } from '../sport';
import type { Player } from '../types';
import { TEAMS } from './teams';

const ROTATION = 5;

/**
 * `createClub` bats with the first man of each position in its order, so a batting position with
 * nobody in the squad would leave a gap there.
 */
const POSITIONS: Record<string, Position> = {
  SP: { inSquad: ROTATION, free: 2, height: 75, weight: 215, numbers: [20, 49] },
  RP: { inSquad: 4, free: 2, height: 74, weight: 210, numbers: [30, 49] },
  C: { inSquad: 2, free: 1, height: 73, weight: 215, numbers: [5, 40] },
  '1B': { inSquad: 2, free: 1, height: 75, weight: 220, numbers: [3, 40], second: ['DH', 0.4] },
  '2B': { inSquad: 1, free: 1, height: 71, weight: 185, numbers: [1, 20], second: ['SS', 0.4] },
  '3B': { inSquad: 2, free: 1, height: 73, weight: 205, numbers: [4, 30], second: ['1B', 0.3] },
  SS: { inSquad: 2, free: 1, height: 72, weight: 190, numbers: [1, 15], second: ['2B', 0.4] },
  LF: { inSquad: 1, free: 1, height: 73, weight: 200, numbers: [7, 40], second: ['RF', 0.3] },
  CF: { inSquad: 2, free: 1, height: 72, weight: 190, numbers: [2, 40], second: ['LF', 0.4] },
  RF: { inSquad: 1, free: 1, height: 74, weight: 210, numbers: [8, 40], second: ['LF', 0.3] },
  DH: { inSquad: 1, free: 1, height: 74, weight: 230, numbers: [9, 40], second: ['1B', 0.3] },
};

/** Player id → his place among the starting pitchers of his club, who take turns. */
const TURNS = new Map<string, number>();

export function createPlayers(sport: string): Player[] {
  const players = makeUpPlayers({
    sport,
    luck: 'baseball players',
    firstId: 400_000,
    teams: TEAMS,
    positions: POSITIONS,
  });
  // Starters without a club are left out, or they would shift the count: index 7 is the second
  // club's third man, with turn 2.
  const starters = players.filter(({ position, team }) => position === 'SP' && team);
  // Each club's stand together, in the order in which they were made up.
  for (const [index, { player_id: id }] of starters.entries()) TURNS.set(id, index % ROTATION);
  return players;
}

/**
 * In turn 12 the starters with place 2 play, as 12 % 5 is 2. A starter without a club has no place
 * and never plays; other positions always do.
 */
export const playsIn = ({ player_id: id, position }: Player, { turn = 0 }: Fixture) =>
  position !== 'SP' || TURNS.get(id) === turn % ROTATION;
