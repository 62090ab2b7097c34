import { dayjs } from '@/utils/dates';
import { getServerTime } from '@/utils/server_time';

const DAYS_OF_A_WEEK = 7;

/** 1 for a game of today, also for one that began in the night before; 2 for one of tomorrow. */
export const getDayNumber = (start: number, now = getServerTime()): number =>
  Math.trunc(dayjs(start).diff(dayjs(now).startOf('day'), 'day', true)) + 1;

/** "TODAY", "Sunday" or in short "Sun", and beyond a week "Nov 8". */
export function getDayLabel(
  start: number,
  { isShort = false, now = getServerTime() } = {},
): string {
  const day = getDayNumber(start, now);
  if (day === 1) return 'TODAY';
  if (day > DAYS_OF_A_WEEK) return dayjs(start).format('MMM D');
  return dayjs(start).format(isShort ? 'ddd' : 'dddd');
}
