import dayjs from 'dayjs';
import advancedFormat from 'dayjs/plugin/advancedFormat';
import relativeTime from 'dayjs/plugin/relativeTime';
import updateLocale from 'dayjs/plugin/updateLocale';
import { Duration } from './duration';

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

/** How long ago, as it stands beside a message: "now", "5m", "3d". */
export const formatRelativeTime = (time: dayjs.ConfigType) => dayjs(time).fromNow(true);

export function areDatesWithinMinutes(
  first: number | Date,
  second: number | Date,
  minutes: number,
): boolean {
  return Math.abs(Number(first) - Number(second)) <= Duration.minutes(minutes);
}
