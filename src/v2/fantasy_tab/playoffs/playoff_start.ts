import { isLeagueOfLegends } from '@/constants/sports';
import { dayjs } from '@/utils/dates';

/** Days from Monday to the first games of a sport's week. */
function getOpeningDay(sport: string): number {
  if (sport === 'nfl') return 3;
  return isLeagueOfLegends(sport) ? 1 : 0;
}

/** Midnight, on the device's clock, before the first games of a week of the season. */
export function getPlayoffStartTime(sport: string, seasonStartDate: string, week: number): number {
  const day = dayjs(seasonStartDate).add(week - 1, 'week');
  const sinceMonday = (day.day() + 6) % 7;
  return day
    .add(getOpeningDay(sport) - sinceMonday, 'day')
    .startOf('day')
    .valueOf();
}
