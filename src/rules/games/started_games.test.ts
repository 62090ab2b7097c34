/*
 * Pins how the clock and the scoreboard together decide whether a game, or a team's game, counts
 * as begun, over, or still open. All cases share one fixed moment, passed in as the present time,
 * so the results do not hang on the server's clock. The last table checks the share of a game
 * played, sport by sport.
 */
import type { Score } from '@/core/services';
import { getGameTimeElapsedPercentage, hasGamePlayed, hasTeamPlayed, isYetToEnd } from '.';

const now = Date.parse('2026-11-15T13:30-05:00');

// The last two columns are the answers by game and by team. They differ where a game is running
// before its listed time, since only the team's answer trusts the scoreboard over the clock, and
// where a postponed game had begun, since only the team's answer keeps the raw status.
test.each([
  ['pre_game', '13:00', {}, 'in_game', 'in_game'],
  ['pre_game', '14:00', {}, undefined, undefined],
  ['in_game', '14:00', {}, undefined, 'in_game'],
  ['complete', '09:00', {}, 'complete', 'complete'],
  ['pre_game', '13:00', { canceled: true }, undefined, undefined],
  ['postponed', '13:00', {}, undefined, undefined],
  ['postponed', '13:00', { has_started: true }, 'in_game', 'postponed'],
])('at 13:30, a game that is %s and starts at %s, %j', (status, time, more, ofGame, ofTeam) => {
  // One side is plain letters and the other a record, so looking up NY also covers the record
  // form.
  const metadata = {
    date_time: `2026-11-15T${time}`,
    home_team: 'BOS',
    away_team: { team: 'NY' },
    ...more,
  };
  const games = [{ game_id: 'g', status, metadata } as unknown as Score];
  expect(hasGamePlayed(games, now).g).toBe(ofGame);
  expect(hasTeamPlayed(games, 'nfl', now).NY).toBe(ofTeam);
});

test('a League of Legends match that was postponed has not been played', () => {
  const sides = { home_team: { team: 'MOO' }, away_team: { team: 'LOW' } };
  // One millisecond in the past is enough, as a start must lie strictly before the present.
  const match = (status: string) =>
    [{ status, start_time: now - 1, metadata: sides }] as unknown as Score[];
  expect(hasTeamPlayed(match('complete'), 'lcs', now).MOO).toBe('complete');
  expect(hasTeamPlayed(match('postponed'), 'lcs', now).MOO).toBeUndefined();
});

// Four hours before 13:30 is 09:30, so a game still shown as ahead counts at 12:00 but not at
// 09:00. A running game counts whatever its start.
test.each([
  ['pre_game', '19:00', true],
  ['pre_game', '12:00', true],
  ['pre_game', '09:00', false],
  ['in_game', '09:00', true],
  ['complete', '12:00', false],
  ['postponed', '19:00', false],
])('at 13:30, a game that is %s and starts at %s has yet to end: %s', (status, time, isOpen) => {
  const start_time = Date.parse(`2026-11-15T${time}-05:00`);
  expect(isYetToEnd({ status, start_time }, now)).toBe(isOpen);
});

// In the second quarter with 7:30 left, 2 × 900 + 450 = 2250 of 3600 seconds remain, so 0.375 is
// played. Two outs in the bottom of the ninth make 48 + 3 + 2 = 53 outs.
test.each([
  ['nfl', { quarter: '2', time_remaining: '07:30' }, 0.375],
  ['cfb', {}, 0],
  ['cbb', { half: 2, clock: '10:00' }, 0.75],
  ['nba', { status: 'closed' }, 1],
  ['mlb', { current_inning: 9, current_inning_half: 'B', current_outs: 2 }, 53 / 54],
  ['lcs', {}, 0],
])('of a game of %s at %j the share played is %d', (sport, metadata, share) => {
  expect(getGameTimeElapsedPercentage(sport, metadata)).toBe(share);
});
