/*
 * Pins how times are worded by their distance in calendar days from a fixed morning.
 */
import { formatDay, formatMoment } from './dates';

afterEach(() => jest.useRealTimers());

// November 26 is six days back: `formatDay` still names it, `formatMoment` doesn't. Seven days
// ahead is a date in both.
test.each([
  ['2026-12-02T23:50:00', 'Today 11:50 PM', 'Today'],
  ['2026-12-03T00:10:00', 'Thu 12:10 AM', 'Thu'],
  ['2026-11-26T13:00:00', 'Nov 26, 1:00 PM', 'Thu'],
  ['2026-12-09T13:00:00', 'Dec 9, 1:00 PM', 'Dec 9'],
  ['2027-01-20T13:00:00', 'Jan 20, 2027', 'Jan 20, 2027'],
])('%s is written as %p and %p on December 2', (time, moment, day) => {
  jest.useFakeTimers({ now: new Date('2026-12-02T09:00:00') });
  expect(formatMoment(time)).toBe(moment);
  expect(formatDay(time)).toBe(day);
});
