import type { BySport } from '@/constants/sports';
import { getServerTime } from '@/utils/server_time';
import { getTimeOfWallClock, US_PACIFIC } from '@/utils/time_zones';

/** Empty for a sport without research. */
export interface ResearchPanelParameters {
  season?: string;
  type?: 'season_stats' | 'season_proj' | 'proj';
}

/** From this day on there are projections for the season to come. */
const CUT_OVERS: BySport<{ month: number; day: number }> = {
  nfl: { month: 4, day: 29 },
  nba: { month: 5, day: 25 },
};

/** Which lines tell most about a player at this time of the year. */
export function getResearchPanelParameters(
  sport: string,
  seasonType: string | undefined,
  season: string,
  _week?: number,
  { date = getServerTime() }: { date?: number | Date } = {},
  isSeasonTotal = false,
): ResearchPanelParameters {
  const cutOver = CUT_OVERS[sport];
  if (!cutOver) return {};
  if (seasonType === 'off' || seasonType === 'pre') {
    const year = Number(season);
    return year && Number(date) < getTimeOfWallClock({ year, ...cutOver }, US_PACIFIC)
      ? { season: String(year - 1), type: 'season_stats' }
      : { season, type: 'season_proj' };
  }
  const isPlayed = seasonType === 'regular' || seasonType === 'post';
  return { season, type: isPlayed && isSeasonTotal ? 'season_stats' : 'proj' };
}
