/*
 * Checks which game of a player's week counts, with each week written as words that become games
 * in that order.
 */
import { findCountedGame, type PlayerGame } from './counted_game';

const KINDS: Record<string, Omit<PlayerGame, 'gameId'>> = {
  played: { status: 'complete', hasPlayed: true },
  satOut: { status: 'complete', hasPlayed: false },
  postponed: { status: 'postponed', hasPlayed: false },
  canceled: { status: 'canceled', hasPlayed: false },
  live: { status: 'in_game', hasPlayed: false },
  ahead: { status: 'pre_game', hasPlayed: false },
};

// Both numbers are positions in the week, null meaning no choice. In 'played canceled ahead' the
// pick, 1, lapses; as a game is still to come, nothing falls back to 0, and the last one, 2,
// counts.
test.each<[games: string, picked: number | null, isLockIn: boolean, counted: number]>([
  ['played played ahead', 0, false, 0],
  ['played satOut ahead', 1, false, 2],
  ['played played satOut', 2, false, 1],
  ['played played postponed', null, false, 1],
  ['played canceled', null, false, 0],
  ['played canceled ahead', 1, false, 2],
  ['played live', null, false, 1],
  ['satOut satOut', null, false, 1],
  ['played satOut', null, true, 1],
  ['satOut played', 0, true, 0],
])('of %s, with %s chosen (lock-in: %s), game %s counts', (kinds, picked, isLockIn, counted) => {
  const games = kinds.split(' ').map((kind, index) => ({ gameId: `${index}`, ...KINDS[kind] }));
  const week = { games, picked: picked === null ? undefined : games[picked], isLockIn };
  expect(findCountedGame(week)).toBe(games[counted]);
});
