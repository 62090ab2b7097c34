import type { Score } from '@/core/services';
import { dayjs, formatDay, formatMoment } from '@/utils/dates';
import { getTimeOfWallClock, US_EASTERN } from '@/utils/time_zones';

const TIME_WITHOUT_ZONE = /^(\d{4})-(\d\d)-(\d\d)(?:[T ](\d\d):(\d\d)(?::(\d\d)(?:\.\d+)?)?)?$/;

/** A time that names no zone is that of the American east coast, as its clocks go on that day. */
export function getGameTimeFromDateString(time: dayjs.ConfigType): dayjs.Dayjs {
  const parts = typeof time === 'string' && time.match(TIME_WITHOUT_ZONE);
  if (!parts) return dayjs(time);
  const [year, month, day, hour, minute, second] = parts.slice(1).map((part) => Number(part ?? 0));
  return dayjs(getTimeOfWallClock({ year, month, day, hour, minute, second }, US_EASTERN));
}

interface GameStart {
  /** Milliseconds since the epoch; missing if not even the day is known. */
  startsAt?: number;
  /** Only the day is known. */
  isStartsAtTbd: boolean;
}

/** When a game begins, as far as that is settled. */
export function readGameStart({ start_time, date, metadata }: Partial<Score>): GameStart {
  const time = start_time || metadata?.date_time || metadata?.scheduled;
  if (time) {
    const isStartsAtTbd = metadata?.status === 'time-tbd';
    return { startsAt: getGameTimeFromDateString(time).valueOf(), isStartsAtTbd };
  }
  // A day alone is that of the calendar, wherever the device is.
  return { startsAt: date ? dayjs(date).valueOf() : undefined, isStartsAtTbd: true };
}

/** "Today 7:30 PM", or "Sun, time TBD". */
export function describeGameMoment(game: Score): string {
  const { startsAt, isStartsAtTbd } = readGameStart(game);
  if (startsAt === undefined) return 'Time TBD';
  return isStartsAtTbd ? `${formatDay(startsAt)}, time TBD` : formatMoment(startsAt);
}
