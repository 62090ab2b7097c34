import { dayjs } from '@/utils/dates';
import { getTimeOfWallClock, US_EASTERN } from '@/utils/time_zones';

const TIME_WITHOUT_ZONE = /^(\d{4})-(\d\d)-(\d\d)(?:[T ](\d\d):(\d\d)(?::(\d\d)(?:\.\d+)?)?)?$/;

/** A time that names no zone is that of the American east coast, as its clocks go on that day. */
export function getGameTimeFromDateString(time: dayjs.ConfigType): dayjs.Dayjs {
  const parts = typeof time === 'string' && time.match(TIME_WITHOUT_ZONE);
  if (!parts) return dayjs(time);
  const [year, month, day, hour, minute, second] = parts.slice(1).map((part) => Number(part ?? 0));
  return dayjs(getTimeOfWallClock({ year, month, day, hour, minute, second }, US_EASTERN));
}
