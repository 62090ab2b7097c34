import dayjs from 'dayjs';
import advancedFormat from 'dayjs/plugin/advancedFormat';
import relativeTime from 'dayjs/plugin/relativeTime';
import updateLocale from 'dayjs/plugin/updateLocale';
import { Duration } from './duration';
import { getServerTime } from './server_time';

dayjs.extend(advancedFormat);
dayjs.extend(relativeTime);
dayjs.extend(updateLocale);
// "5m" in place of "5 minutes ago": rows have little room for times.
dayjs.updateLocale('en', {
  relativeTime: {
    future: 'in %s',
    past: '%s',
    s: 'now',
    m: '1m',
    mm: '%dm',
    h: '1h',
    hh: '%dh',
    d: '1d',
    dd: '%dd',
    M: '1M',
    MM: '%dM',
    y: '1y',
    yy: '%dY',
  },
});

/** For every date that is shown. */
export { dayjs };

/** The present, as the server has it. A bare `dayjs()` would go by the device's clock. */
export const getNow = () => dayjs(getServerTime());

/** How long ago, as it stands beside a message: "now", "5m", "3d". Nothing ahead reads as past. */
export function formatRelativeTime(time: dayjs.ConfigType): string {
  const now = getNow();
  const moment = dayjs(time);
  return (moment.isAfter(now) ? now : moment).from(now, true);
}

const DAYS_BY_NAME = 6;

/** The forms are for today, the days to come, those just past, and the rest of this year. */
function formatByDistance(
  time: dayjs.ConfigType,
  [today, ahead, behind, thisYear]: string[],
): string {
  const moment = dayjs(time);
  // The clocks may change on a day between.
  const days = Math.round(moment.startOf('day').diff(getNow().startOf('day'), 'day', true));
  if (days === 0) return moment.format(today);
  if (Math.abs(days) <= DAYS_BY_NAME) return moment.format(days > 0 ? ahead : behind);
  return moment.format(moment.year() === getNow().year() ? thisYear : 'MMM D, YYYY');
}

/**
 * A point in time, in the device's zone: "Today 7:30 PM", "Sun 1:00 PM", "Dec 26, 4:53 PM". Only a day
 * to come goes by its name: a start or a deadline may be past.
 */
export const formatMoment = (time: dayjs.ConfigType) =>
  formatByDistance(time, ['[Today] h:mm A', 'ddd h:mm A', 'MMM D, h:mm A', 'MMM D, h:mm A']);

/** The same in the middle of a sentence. */
export const formatMomentInText = (time: dayjs.ConfigType) =>
  formatMoment(time).replace('Today', 'today');

/** A day, in the device's zone, where all are past or all to come: "Today", "Sun", "Dec 26". */
export const formatDay = (time: dayjs.ConfigType) =>
  formatByDistance(time, ['[Today]', 'ddd', 'ddd', 'MMM D']);

export function areDatesWithinMinutes(
  first: number | Date,
  second: number | Date,
  minutes: number,
): boolean {
  return Math.abs(Number(first) - Number(second)) <= Duration.minutes(minutes);
}

const SERVER_TIME = /^([\d-]{10})[T ]([\d:.]+)(?:Z|([+-]\d\d):?(\d\d)?)?$/i;

/**
 * A server's text for a point in time, UTC unless it names a zone. Node and browsers also read
 * "2026-09-13 10:00:00+00"; phones want a "T" and a whole zone.
 */
export function parseServerTime(text: string): number {
  const [, day, clock, hours, minutes = '00'] = SERVER_TIME.exec(text) ?? [];
  return Date.parse(`${day}T${clock}${hours ? `${hours}:${minutes}` : 'Z'}`);
}
