/*
 * Feeds server dates to a clock under fake timers and measures how far its answers are from the
 * true time, then checks that age and day texts go by the shared clock.
 */
import { formatMoment, formatRelativeTime } from './dates';
import { Duration } from './duration';
import { ServerClock, serverClock } from './server_time';

const START = Date.parse('2026-09-01T19:00:00.400Z');
const HOUR = Duration.minutes(60);

it('tells the server’s time on a device that is an hour off, and once its clock has been set', () => {
  jest.useFakeTimers({ now: START });
  const clock = new ServerClock();
  /** Of a server that is so far ahead, whose answer takes 100 ms. */
  const ask = (ahead: number) => {
    const sentAt = Date.now();
    jest.advanceTimersByTime(50);
    const date = new Date(Date.now() + ahead).toUTCString();
    jest.advanceTimersByTime(50);
    clock.note(date, sentAt);
    return Math.abs(clock.now() - Date.now() - ahead);
  };
  // The bounds are an hour less 500 ms and an hour plus 600 ms, so their middle is 50 ms off.
  expect(ask(HOUR)).toBeLessThan(600);
  jest.advanceTimersByTime(450);
  // The lower bound rises to 50 ms below the hour and the upper stays, hence 275 ms off.
  expect(ask(HOUR)).toBeLessThan(300);

  // A right clock is taken as it is.
  ask(0);
  // The new upper bound lies below the old lower one, so both are replaced and now enclose zero.
  expect(clock.now()).toBe(Date.now());
  jest.useRealTimers();
});

it('tells ages and days by the server’s time, and nothing to come as past', () => {
  jest.useFakeTimers({ now: START });
  const now = START + Duration.days(3);
  serverClock.note(new Date(now).toUTCString(), START);
  expect(formatRelativeTime(now - Duration.minutes(5))).toBe('5m');
  expect(formatRelativeTime(now + Duration.minutes(5))).toBe('now');
  expect(formatMoment(now)).toMatch(/^Today/);
  jest.useRealTimers();
});
