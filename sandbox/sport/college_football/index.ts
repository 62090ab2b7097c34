/*
 * Derives college football from the professional sport, with its own teams, smaller squads,
 * calendar and stage. Members set to undefined or to empty objects are deliberate: leaving them
 * out would let the professional values through the spread.
 */
import { football } from '../football';
import { type Snap, simulateGame } from '../football/simulate_game';
import { makeUpPlayers, type Position } from '../players';
import type { Sport } from '../sport';
import { GAME_DURATION, planWeek } from './schedule';
import { TEAMS } from './teams';

/** Only those who have the ball: with 240 schools, whole squads would be thousands. */
const POSITIONS: Record<string, Position> = {
  QB: { inSquad: 1, free: 0, height: 74, weight: 212, numbers: [1, 18] },
  RB: { inSquad: 3, free: 0, height: 70, weight: 202, numbers: [20, 29] },
  WR: { inSquad: 4, free: 0, height: 72, weight: 190, numbers: [2, 87] },
  TE: { inSquad: 1, free: 0, height: 76, weight: 240, numbers: [80, 19] },
  K: { inSquad: 1, free: 0, height: 71, weight: 185, numbers: [30, 69] },
};

/** It is played like the professionals' game, but none ends in a tie. */
export const collegeFootball: Sport<Snap> = {
  ...football,
  key: 'cfb',
  teams: TEAMS,
  // Ten players for each school, 2400 for 240 schools, and no free ones.
  createPlayers: () =>
    makeUpPlayers({
      sport: 'cfb',
      luck: 'college football players',
      firstId: 300_000,
      teams: TEAMS,
      positions: POSITIONS,
    }),

  weeks: 14,
  usualWeek: 9,
  playoffWeek: 14,
  postseason: undefined,
  planWeek,
  gameDuration: GAME_DURATION,

  // Callers pass two sides and a random source, as for other sports; the fourth argument is fixed
  // here.
  play: (home, away, random) => simulateGame(home, away, random, true),
  weeksOfAverages: 2,
  stage: { venues: ['Stadium', 'Field', 'Bowl'], channels: ['ABC', 'ESPN', 'FOX', 'CBS', 'ESPN2'] },

  scorings: {},
  draftOrders: { season: {}, week: {} },
  usuallyHeld: undefined,
};
