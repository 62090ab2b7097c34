import { getTimeInTimezone, US_EASTERN } from '@/utils/time_zones';
import { DAY, HOUR, MINUTE } from '../clock';
import type { WeekRequest } from './sport';

/** By hour since 1970: each world asks for those of all its games, and a calendar takes its time. */
const OFFSETS = new Map<number, number>();

/** The platform's days are those of the American east coast, wherever the sandbox runs. */
function easternOffset(time: number): number {
  // Clocks change on the hour.
  const hour = Math.floor(time / HOUR);
  const offset = OFFSETS.get(hour) ?? getTimeInTimezone(time, US_EASTERN).offsetMinutes * MINUTE;
  OFFSETS.set(hour, offset);
  return offset;
}

/** The day on which a moment falls, counted from 1 January 1970. */
export const dayOf = (time: number) => Math.floor((time + easternOffset(time)) / DAY);

/** The moment at which the clocks show that hour on a day. */
export function timeOn(day: number, hours: number): number {
  const shown = day * DAY + hours * HOUR;
  return shown - easternOffset(shown - easternOffset(shown));
}

/** The Monday on or before a day; day 0 was a Thursday. */
export const mondayOf = (day: number) => day - ((day + 3) % 7);

/** For weeks that keep to no weekdays: the world's first moment, moved into one, and that week's end. */
export function weekAround({ now, weeksAway }: WeekRequest) {
  const moment = now - (now % (5 * MINUTE)) + 7 * DAY * weeksAway;
  return { moment, end: moment + 5 * DAY };
}

/** As YYYY-MM-DD. */
export const dateOf = (time: number) => new Date(dayOf(time) * DAY).toISOString().slice(0, 10);
