import { dayjs, getNow } from '@/utils/dates';
import { getServerTime } from '@/utils/server_time';
import { getTimeInTimezone, US_EASTERN, US_PACIFIC } from '@/utils/time_zones';

const DAYS_BACK = 15;
const DAYS_AHEAD = 13;
/** The longest games of an evening on the west coast are over by then. */
const LATEST_HOUR = 4;

const toText = (day: dayjs.Dayjs) => day.format('YYYY-MM-DD');

/** Today where the device is, as YYYY-MM-DD. */
export const getToday = () => toText(getNow());

/**
 * The day whose games are on, wherever the device is and whatever its clock says; or that of so many
 * days later. It ends on the American west coast, when the last games of the evening are over.
 */
export function getGameDay(daysLater = 0): string {
  const today = getTimeInTimezone(getServerTime(), US_PACIFIC).format('YYYY-MM-DD');
  return toText(dayjs(today).add(daysLater, 'day'));
}

/** Of the days with games, those around today. */
export function listDaysAround(gameDays: ReadonlySet<string>, today = getToday()): string[] {
  const first = dayjs(today).subtract(DAYS_BACK, 'day');
  const days = Array.from({ length: DAYS_BACK + DAYS_AHEAD + 1 }, (_, at) =>
    toText(first.add(at, 'day')),
  );
  return days.filter((day) => gameDays.has(day));
}

/**
 * Games bear the date of the American east coast, and go on past its midnight. While this is a
 * day that is over where the device is, its games may still be running.
 */
export function findNightBefore(now = getServerTime(), today = getToday()): string | undefined {
  const { year, month, day, hour } = getTimeInTimezone(now, US_EASTERN);
  const eastern = dayjs(new Date(year, month - 1, day));
  const night = toText(hour < LATEST_HOUR ? eastern.subtract(1, 'day') : eastern);
  return night < today ? night : undefined;
}
