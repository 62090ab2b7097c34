import { KEYS, localize } from '@/core/localisation';
import { dayjs, getNow } from '@/utils/dates';

const DAYS = ['SUN', 'MON', 'TUE', 'WED', 'THU', 'FRI', 'SAT'] as const;
const DAYS_BY_NAME = 8;

/**
 * When a match begins, as short as its distance allows: "Today 5pm", "Sun 5:30pm", "JAN 8 5:00 PM". On two
 * lines, the time stands below the day.
 */
export function describeMatchStart(time: number | null | undefined) {
  if (!time) return { text: '', isToday: false };
  const start = dayjs(time);
  const isToday = start.isSame(getNow(), 'day');
  if (start.diff(getNow(), 'day') >= DAYS_BY_NAME) {
    return { text: start.format('MMM\u00a0D h:mm\u00a0a').toUpperCase(), isToday };
  }
  const day = localize(KEYS.common[isToday ? 'Today' : DAYS[start.day()]]);
  return { text: `${day} ${start.format(start.minute() ? 'h:mma' : 'ha')}`, isToday };
}
