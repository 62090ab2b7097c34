import type { Game } from '@/state/score';
import { listMatchDays } from './lol_match_day_strip';

/** Days of January 2026, which began on a Thursday; on the device's clock. */
const gamesOn = (...days: number[]) =>
  days.map((day) => ({ start_time: new Date(2026, 0, day, 20).getTime() }) as Game);

test.each([
  ['lcs', [], 'thu fri sat sun'],
  ['lck', [1, 3], 'wed thu fri sat sun'],
  ['lcs', [5, 3, 4], 'sat sun mon'],
  ['lec', [5, 10], 'mon sat'],
])('a week of %s with games on %j has a place for each: %s', (sport, days, expected) => {
  const short = listMatchDays(gamesOn(...days), sport).map((day) => day.slice(0, 3));
  expect(short.join(' ')).toBe(expected);
});
