/*
 * Pins zone conversion to known moments, many of them around daylight saving changes: from a
 * moment to the wall clock, back again, and through the day helpers that build on both. One test
 * imitates an engine that shortens zone names.
 */
import {
  getStartOfDay,
  getTimeInTimezone,
  getTimeOfWallClock,
  isDST,
  isSameDay,
  US_EASTERN,
  US_PACIFIC,
} from './time_zones';

test.each([
  ['2026-01-12T05:00:59.900Z', US_EASTERN, 'Mon 12th at 12:00 am EST', 1, -300],
  ['2026-07-06T06:30:00Z', US_PACIFIC, 'Sun 5th at 11:30 pm PDT', 7, -420],
  ['2026-03-08T02:30:00.001Z', 'UTC', 'Sun 8th at 2:30 am UTC', 7, 0],
])('%s in %s is %s', (moment, zone, text, isoWeekday, offsetMinutes) => {
  const zoned = getTimeInTimezone(new Date(moment), zone);
  expect(zoned.format('ddd Do [at] h:mm a z')).toBe(text);
  // The clock fields drop fractions of a second: 59.900 s leaves -300.015 minutes, which has to
  // round up to -300.
  expect(zoned).toMatchObject({ isoWeekday, offsetMinutes });
});

test('a zone without an abbreviation keeps its number where the engine cuts it off', () => {
  // Taken before the spy replaces it, so that the mock can still call the real method.
  const { formatToParts } = Intl.DateTimeFormat.prototype;
  const cut = jest.spyOn(Intl.DateTimeFormat.prototype, 'formatToParts');
  cut.mockImplementation(function (this: Intl.DateTimeFormat, time) {
    const parts = formatToParts.call(this, time);
    return parts.map(({ type, value }) => ({ type, value: value.replace(/^GMT.*/, 'GMT') }));
  });
  const zoned = getTimeInTimezone(Date.parse('2026-03-08T23:00Z'), 'America/Sao_Paulo');
  expect(zoned.format('hh:mm A z')).toBe('08:00 PM GMT-3');
  cut.mockRestore();
});

test.each([
  [{ month: 3, day: 8, hour: 3 }, US_EASTERN, '2026-03-08T07:00Z'],
  [{ month: 3, day: 8, hour: 2, minute: 30 }, US_EASTERN, '2026-03-08T07:30Z'],
  [{ month: 11, day: 1, hour: 1 }, US_EASTERN, '2026-11-01T05:00Z'],
  [{ month: 12, day: 32 }, 'Asia/Seoul', '2026-12-31T15:00Z'],
])('%j of 2026 in %s is %s', (clock, zone, moment) => {
  // For 2:30 on March 8 neither neighbouring day's offset fits, so that of the day before applies:
  // 2:30 plus five hours is 07:30Z.
  expect(getTimeOfWallClock({ year: 2026, ...clock }, zone)).toBe(Date.parse(moment));
});

test('days are those of the zone, also the one of 25 hours', () => {
  const night = Date.parse('2026-11-01T07:30Z');
  const midnight = getStartOfDay(night, US_PACIFIC, 1);
  // This day starts at 07:00Z; 24 hours later it would still be 23:00 on the same date.
  expect(midnight).toBe(Date.parse('2026-11-02T08:00Z'));
  expect([midnight - 1, midnight].map((time) => isSameDay(night, time, US_PACIFIC))).toEqual([
    true,
    false,
  ]);
});

test('daylight saving time begins with the first changed minute', () => {
  const change = Date.parse('2026-03-08T07:00Z');
  expect([change - 1, change].map(isDST)).toEqual([false, true]);
});
