/*
 * Keeps the season type codes of each sport and the number of fantasy weeks in a season. The week
 * count comes from a row for the exact season if there is one, else from the sport's default.
 */
import { type BySport, forEachCompetition } from './sports';

const SEASON_TYPES = { OFF: 'off', PRE: 'pre', REGULAR: 'regular', POST: 'post', ALL_STAR: 'star' };

const TYPES_BY_SPORT = {
  nfl: SEASON_TYPES,
  nba: SEASON_TYPES,
  cbb: SEASON_TYPES,
  cfb: SEASON_TYPES,
  mlb: SEASON_TYPES,
  ...forEachCompetition(() => ({ ...SEASON_TYPES, PRE: '', ALL_STAR: '' })),
};

/** What the server writes into `season_type`; empty where a sport has no such part of the year. */
export const SEASON_TYPE: typeof TYPES_BY_SPORT & BySport<typeof SEASON_TYPES> = TYPES_BY_SPORT;

const FANTASY_WEEKS: BySport<{ default: number; [season: string]: number | undefined }> = {
  nfl: { default: 18 },
  cfb: { default: 19 },
  nba: { default: 25, 2019: 20 },
  cbb: { default: 17 },
  lcs: { default: 9, '2021-spring': 6, '2022-spring': 8, '2023-spring': 8, '2023-summer': 6 },
  lec: { default: 8 },
  lck: { default: 10 },
  vcs: { default: 9 },
  cblol: { default: 9 },
  mlb: { default: 26 },
};

const FIRST_SEASON_OF_18_WEEKS = 2021;

export function getFantasyNumWeeksForSport(
  sport: string,
  season: string | number = 'default',
): number | undefined {
  // The word default turns into NaN, which is not below 2021, so it passes on to the 18 weeks of
  // the table. An empty season would turn into 0 and wrongly give 17 without the check before it.
  if (sport === 'nfl' && season && Number(season) < FIRST_SEASON_OF_18_WEEKS) return 17;
  const weeks = FANTASY_WEEKS[sport];
  // The number 2019 and the string 2019 find the same row. An unknown sport gives undefined.
  return weeks?.[season] ?? weeks?.default;
}
