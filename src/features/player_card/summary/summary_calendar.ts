import { LEAGUE_STATUS } from '@/constants/league';
import { getSeasonLabel, getShortSeasonLabel } from '@/rules/players';
import type { SportInfo } from '@/state/sport_info';
import { getNow } from '@/utils/dates';

/** Of basketball, whose season is the longest: ownership must not stand still before its end. */
const LAST_WEEK = 25;

/** What a summary speaks of at this time of the year. Before a season, that is the last one. */
export function getSummaryCalendar(
  sport: string,
  calendar: Partial<SportInfo> = {},
  leagueStatus?: string,
) {
  const {
    season = '',
    season_type: sportSeasonType,
    week: sportWeek = 0,
    season_start_date: seasonStartDate,
  } = calendar;
  const isPreseason = sportSeasonType === 'pre';
  const last = String(Number(season) - 1);
  const averagesLast = sportWeek === 0 || isPreseason;
  const ranksLast = averagesLast || (!!seasonStartDate && getNow().isBefore(seasonStartDate));
  const long = ` (${getSeasonLabel(sport, last)})`;
  const short = ` (${getShortSeasonLabel(last)})`;
  const hasDrafted = !!leagueStatus && leagueStatus !== LEAGUE_STATUS.PRE_DRAFT;
  return {
    seasonType: sportSeasonType,
    sportWeek,
    currentWeek:
      isPreseason || sportSeasonType === 'off'
        ? 1
        : Math.min(calendar.display_week || 1, LAST_WEEK),
    averageSeason: averagesLast ? last : season,
    /** What follows a title, where its season is not the current one. */
    averageLabel: averagesLast ? long : '',
    rankSeason: ranksLast ? last : season,
    rankLabel: ranksLast ? (sport === 'nba' ? long : short) : '',
    hasOutlook: averagesLast || (sportWeek === 1 && !hasDrafted),
  };
}

export type SummaryCalendar = ReturnType<typeof getSummaryCalendar>;
