import { isLeagueOfLegends } from '@/constants/sports';
import { dayjs, getNow } from '@/utils/dates';

export type WeekValue = string | number;

export interface WeekItem<Value extends WeekValue = WeekValue> {
  value: Value;
  name: string;
  short?: string;
  /** Such as "Oct 7 - 13". */
  weekTextDates?: string;
}

export interface WeekCalendar<Value> {
  sport?: string;
  currentWeekValue?: Value;
  /** Before it, the current week is the one in which the season starts. */
  seasonStart?: Date | string | number;
  /** For weeks that start on another day than Monday. */
  pushWeekByDays?: number;
}

/** The seven days from one on: "Oct 7 - 13", or "Oct 28 - Nov 3". */
export function describeWeekDates(start: dayjs.Dayjs, dash = ' - '): string {
  const end = start.add(6, 'day');
  return start.format('MMM D') + dash + end.format(end.month() === start.month() ? 'D' : 'MMM D');
}

/** Copies of the weeks with their dates, counted from the current week; without one, no dates. */
export function withWeekDates<Value extends WeekValue>(
  items: readonly WeekItem<Value>[],
  { sport, currentWeekValue, seasonStart, pushWeekByDays = 0 }: WeekCalendar<Value>,
): readonly WeekItem<Value>[] {
  const position = items.findIndex(({ value }) => value === currentWeekValue);
  const current = sport === 'nba' || isLeagueOfLegends(sport) ? position : Number(currentWeekValue);
  if (position < 0 || Number.isNaN(current)) return items;

  const anchor = dayjs(seasonStart).isAfter(getNow()) ? dayjs(seasonStart) : getNow();
  const monday = anchor.subtract((anchor.day() + 6) % 7, 'day');
  return items.map((item, index) => {
    const start = monday.add(7 * (index - current) + pushWeekByDays, 'day');
    return { ...item, weekTextDates: describeWeekDates(start) };
  });
}
