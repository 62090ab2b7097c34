/*
 * Checks the clock's wording sport by sport, with missing metadata and an unlisted sport giving an
 * empty text.
 */
import type { Game } from '@/state/score';
import { describeGameClock } from './game_clock_text';

test.each([
  ['nba', { quarter: 3, clock: '04:12' }, 'Q3 - 04:12'],
  ['nba', { quarter: 'OT' }, 'OT - 00:00'],
  ['nba', { status: 'halftime' }, 'HALF'],
  ['nba', {}, ''],
  ['cbb', { half: 2, clock: '01:05' }, 'H2 - 01:05'],
  ['mlb', { current_inning: 5, current_inning_half: 'B' }, 'Bot 5th'],
  ['mlb', { status: 'wdelay' }, 'Delayed'],
  ['nhl', { period: 2, clock: '00:00' }, 'End of P2'],
  ['nhl', { period: 1, clock: '12:30' }, 'P1 12:30'],
  ['nfl', { quarter: 2, time_remaining: '02:00' }, '02:00 2nd'],
  ['lol', { quarter: 1 }, ''],
])('the clock of %s with %j reads "%s"', (sport, metadata, text) => {
  // The cast allows a game with just the fields the wording needs. Halftime and delay sit in the
  // metadata, while the game's own status stays in_game.
  const game = { sport, status: 'in_game', season_type: 'regular', metadata } as Game;
  expect(describeGameClock(sport, game)).toBe(text);
  // The same metadata must fall silent once the game is complete.
  expect(describeGameClock(sport, { ...game, status: 'complete' })).toBe('');
});
