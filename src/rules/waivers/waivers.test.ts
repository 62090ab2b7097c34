import type { Score } from '@/core/services';
import type { LeagueSettings } from '../league';
import {
  checkWaiverStatus,
  getDailyWaiversDayType,
  getGameInProgressWaiverTeamsMap,
  loadCustomDailyWaivers,
  saveCustomDailyWaivers,
  validateWaiverBid,
} from '.';

/** Days of November 2026, in which the 9th is a Monday. */
const pacific = (time: string) => Date.parse(`2026-11-${time}-08:00`);
const eastern = (time: string) => Date.parse(`2026-11-${time}-05:00`);

const daily = (days: string): LeagueSettings => ({
  daily_waivers: 1,
  daily_waivers_hour: 3,
  daily_waivers_days: saveCustomDailyWaivers(days, 3).days,
});

test.each([
  ['a waiver day before its hour', '1000000', '09T02:00', 'waiver', '09T03:05'],
  ['a waiver day after it', '1000000', '09T04:00', 'waiver', '10T03:05'],
  ['waivers, then free agents: before', '3111111', '09T02:00', 'waiver', '09T03:05'],
  ['waivers, then free agents: after', '3111111', '09T04:00', 'free_agent'],
  ['a free day, late on the west coast', '0111111', '09T23:00', 'free_agent'],
  ['locked until a free day', '2201111', '09T12:00', 'waiver', '11T00:05'],
  ['locked over the end of the week', '1000022', '14T12:00', 'waiver', '16T03:05'],
  ['locked all week', '2222222', '09T12:00', 'locked'],
] as [string, string, string, string, string?][])('%s', (...[, days, now, status, clears]) => {
  const result = checkWaiverStatus('1', 'BOS', {}, undefined, daily(days), 'nfl', pacific(now));
  expect(result).toMatchObject({ status, clearTime: clears ? pacific(clears) : 0 });
});

test('the day is that of the league’s own region, and the schedule survives being stored', () => {
  const typeIn = (sport: string) =>
    getDailyWaiversDayType(daily('0231'), sport, pacific('09T12:00'));
  expect([typeIn('nfl'), typeIn('lck')]).toEqual(['0', '2']);
  expect(loadCustomDailyWaivers(daily('0231'))).toEqual({ days: '0231111', hour: 3 });
});

test.each([
  ['09T12:01', 'waiver'],
  ['09T11:59', 'locked'],
])('in a locked league a dropped player who clears at %s is "%s"', (clears, status) => {
  const records = { 1: { settings: { waiver_clears_at: pacific(clears) / 1000 } } };
  const now = pacific('09T12:00');
  expect(
    checkWaiverStatus('1', 'BOS', records, undefined, daily('2222222'), 'nfl', now).status,
  ).toBe(status);
});

describe('games put players on waivers', () => {
  function statusOf(team: string, time: string, settings: LeagueSettings, lastGame = '16T20:15') {
    const now = eastern(time);
    const games = [
      ['MIA', 'ATL', lastGame],
      ['BOS', 'BUF', '12T20:15'],
      ['NY', 'PHI', '15T13:00'],
      ['CHI', 'DET', '15T13:00', 'canceled'],
    ].map(([home_team, away_team, start, status]) => ({
      game_id: home_team,
      status: status ?? (eastern(start) < now ? 'in_game' : 'pre_game'),
      metadata: { home_team, away_team, date_time: `2026-11-${start}` },
    })) as unknown as Score[];
    const held = getGameInProgressWaiverTeamsMap(games, { sport: 'nfl', settings }, 10, now);
    return checkWaiverStatus('1', team, {}, held, settings, 'nfl', now);
  }
  const WEDNESDAY = { waiver_day_of_week: 2 };

  test.each([
    ['before his kick-off', 'BOS', '12T20:00', WEDNESDAY],
    ['from his kick-off', 'BOS', '12T20:16', WEDNESDAY, '18T03:05'],
    ['where waivers run on Thursday', 'BUF', '13T09:00', { waiver_day_of_week: 3 }, '19T03:05'],
    ['where they have no such day', 'BOS', '13T09:00', { waiver_day_of_week: 9 }],
    ['when his game is called off', 'CHI', '15T14:00', WEDNESDAY],
    ['on a bye', 'SEA', '16T20:00', WEDNESDAY],
    ['on a bye, after the last kick-off', 'SEA', '16T20:16', WEDNESDAY, '18T03:05'],
    ['without a team, after it', '', '16T20:16', WEDNESDAY, '18T03:05'],
    ['until the weekly run', 'BOS', '18T03:04', WEDNESDAY, '18T03:05'],
    ['after it, while the week goes on', 'BOS', '18T03:05', WEDNESDAY],
    ['on the day of his game', 'NY', '15T14:00', { waiver_after_game_start: 1 }, '16T03:00'],
    ['on the day after', 'NY', '16T04:00', { waiver_after_game_start: 1 }],
  ] as [string, string, string, LeagueSettings, string?][])(
    '%s',
    (...[, team, now, settings, clears]) => {
      expect(statusOf(team, now, settings).clearTime).toBe(clears ? eastern(clears) : 0);
    },
  );

  test('the run waits for a game that is played after the waiver day', () => {
    expect(statusOf('BOS', '17T12:00', { waiver_day_of_week: 1 }, '17T19:00')).toMatchObject({
      clearTime: eastern('17T23:59:59'),
      pendingLastGameWaiver: { homeTeam: 'MIA', awayTeam: 'ATL', id: 'MIA' },
    });
  });
});

test.each([
  [1, ''],
  [60, ''],
  [0, 'The minimum bid is $1.'],
  [61, 'You can bid at most $60.'],
  [1.5, 'Enter your bid in whole dollars.'],
  [Number.NaN, 'Enter your bid in whole dollars.'],
])('a bid of %d with $60 left: "%s"', (bid, message) => {
  const settings = { waiver_budget: 100, waiver_bid_min: 1 };
  expect(validateWaiverBid(bid, settings, 40)).toEqual({ isValid: !message, message });
});
