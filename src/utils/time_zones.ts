import utc from 'dayjs/plugin/utc';
import { dayjs } from './dates';
import { Duration } from './duration';
import { getServerTime } from './server_time';

// The date library's own zone plugin gives "Invalid Date" on phones: this file asks `Intl` itself.
dayjs.extend(utc);

export const US_EASTERN = 'America/New_York';
export const US_PACIFIC = 'America/Los_Angeles';

/** A name such as "Asia/Seoul"; none is the device's own zone. */
type Zone = string | undefined;
type Time = number | Date;

/** What calendar and clock show in some zone. January is 1. */
export interface WallClock {
  year: number;
  month: number;
  day: number;
  hour?: number;
  minute?: number;
  second?: number;
}

export interface ZonedTime extends Required<WallClock> {
  /** Monday is 1, Sunday 7. */
  isoWeekday: number;
  /** How far the zone is ahead of UTC: -300 in New York's winter. */
  offsetMinutes: number;
  /** With the date library's patterns, and "z" for the zone's abbreviation. */
  format(pattern: string): string;
}

// Making a formatter takes far longer than using it.
const formatters = new Map<string, Intl.DateTimeFormat>();

function getFormatter(zone: Zone): Intl.DateTimeFormat {
  // A device that travels changes its zone while the app runs.
  const key = zone ?? String(new Date().getTimezoneOffset());
  const formatter =
    formatters.get(key) ??
    new Intl.DateTimeFormat('en-US', {
      ...(zone && { timeZone: zone }),
      timeZoneName: 'short',
      hour12: false,
      year: 'numeric',
      month: 'numeric',
      day: 'numeric',
      hour: 'numeric',
      minute: 'numeric',
      second: 'numeric',
    });
  formatters.set(key, formatter);
  return formatter;
}

const readAsUtc = ({ year, month, day, hour = 0, minute = 0, second = 0 }: WallClock) =>
  Date.UTC(year, month - 1, day, hour, minute, second);

/** A moment as the people of a zone see it. */
export function getTimeInTimezone(time: Time, zone?: Zone): ZonedTime {
  const formatter = getFormatter(zone);
  const parts = formatter.formatToParts(time);
  const read = (name: Intl.DateTimeFormatPartTypes) =>
    parts.find(({ type }) => type === name)?.value ?? '';
  const clock = {
    year: Number(read('year')),
    month: Number(read('month')),
    day: Number(read('day')),
    // Some engines call the hour after midnight 24.
    hour: Number(read('hour')) % 24,
    minute: Number(read('minute')),
    second: Number(read('second')),
  };
  const shifted = readAsUtc(clock);
  // The zone comes last. On iOS its part would end before the number in "GMT-3".
  const nameZone = (token: string) =>
    token === 'z' ? `[${formatter.format(time).match(/\S+$/)}]` : token;
  return {
    ...clock,
    isoWeekday: new Date(shifted).getUTCDay() || 7,
    offsetMinutes: Math.ceil((shifted - Number(time)) / Duration.minutes(1)) || 0,
    format: (pattern) => dayjs.utc(shifted).format(pattern.replace(/\[[^\]]*]|z/g, nameZone)),
  };
}

/**
 * The moment at which a zone's clocks show this. Fields may overflow, so `day + 1` is tomorrow
 * however long today is. A time that the clocks skip moves on; of one that comes twice, the first.
 */
export function getTimeOfWallClock(clock: WallClock, zone?: Zone): number {
  const shifted = readAsUtc(clock);
  const getOffset = (time: number) => Duration.minutes(getTimeInTimezone(time, zone).offsetMinutes);
  const offsets = [-1, 1].map((days) => getOffset(shifted + Duration.days(days)));
  return shifted - (offsets.find((offset) => getOffset(shifted - offset) === offset) ?? offsets[0]);
}

/** The midnight with which the day of a moment begins in a zone, or that of so many days later. */
export function getStartOfDay(time: Time, zone?: Zone, daysLater = 0): number {
  const { year, month, day } = getTimeInTimezone(time, zone);
  return getTimeOfWallClock({ year, month, day: day + daysLater }, zone);
}

export function isSameDay(first: Time, second: Time, zone?: Zone): boolean {
  const [one, other] = [first, second].map((time) => getTimeInTimezone(time, zone));
  return one.day === other.day && one.month === other.month && one.year === other.year;
}

/** Whether the United States have daylight saving time then, wherever the device is. */
export const isDST = (time: Time) => getTimeInTimezone(time, US_EASTERN).offsetMinutes === -4 * 60;

/** So many minutes after today's midnight in UTC, in the device's zone. */
export const convertUtcMinutesToLocalTime = (minutes: number) =>
  dayjs.utc(getServerTime()).startOf('day').add(minutes, 'minute').local();

/** The same as text: "3:00 AM". */
export const formatUtcMinutes = (minutes: number) =>
  convertUtcMinutesToLocalTime(minutes).format('h:mm A');
