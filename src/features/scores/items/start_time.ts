import type { ScoreItem } from '@/rules/games';
import { dayjs, formatDay, getNow } from '@/utils/dates';

/** The hour at which a game begins, as far as that is settled. */
export const formatStart = ({ startsAt, isStartsAtTbd }: ScoreItem, format: string): string =>
  isStartsAtTbd ? 'TBD' : dayjs(startsAt).format(format);

/** Its day; nothing while that is open too. */
export const formatStartDay = ({ startsAt }: ScoreItem, format = formatDay): string =>
  startsAt === undefined ? '' : format(startsAt);

/** The day of a game that begins on another one than today: in a week's list the hour alone misleads. */
export const findOtherDay = ({ phase, startsAt }: ScoreItem): string | undefined =>
  phase === 'ahead' && startsAt !== undefined && !dayjs(startsAt).isSame(getNow(), 'day')
    ? dayjs(startsAt).format('ddd, MMM D')
    : undefined;
