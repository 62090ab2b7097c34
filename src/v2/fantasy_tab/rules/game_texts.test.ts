/*
 * Checks the one-line game text from both teams' sides, with SEA at home leading BUF 14-7 unless a
 * row overrides it.
 */
import type { Game } from '@/state/score';
import { describeGame } from './game_texts';

/**
 * Months count from 0, so 11 is December. The date is built in local time, which keeps 1:00 PM
 * independent of the machine's zone.
 */
const game = (status: string, metadata: Game['metadata'] = {}) =>
  ({
    status,
    start_time: new Date(2026, 11, 27, 13, 0).getTime(),
    metadata: { home_team: 'SEA', away_team: 'BUF', home_score: 14, away_score: 7, ...metadata },
  }) as Game;

test.each([
  ['BUF', game('pre_game'), 'Sun 1:00 PM @ SEA'],
  ['SEA', game('complete'), 'Final W 14-7 vs BUF'],
  ['BUF', game('complete'), 'Final L 7-14 @ SEA'],
  ['BUF', game('in_game', { time_remaining: '12:34', quarter: '2' }), '12:34 2nd 7-14 @ SEA'],
  ['SEA', game('in_game', { time_remaining: '00:00', quarter: '2' }), '14-7 vs BUF'],
  ['SEA', game('pre_game', { canceled: true }), 'Canceled vs BUF'],
])('%s reads %#: %s', (team, seen, expected) => {
  expect(describeGame(seen, team)).toBe(expected);
});
