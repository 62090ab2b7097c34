import type { BySport } from '@/constants/sports';

export interface SeasonWeek {
  /** Season type and week, as "regular:7". */
  key: string;
  title: string;
}

const name = (seasonType: string, firstWeek: number, titles: readonly string[]): SeasonWeek[] =>
  titles.map((title, index) => ({ key: getWeekKey(seasonType, firstWeek + index), title }));

const numbered = (count: number) => Array.from({ length: count }, (_, at) => `WEEK ${at + 1}`);

export const getWeekKey = (seasonType: string, week: number) => `${seasonType}:${week}`;

export function readWeekKey(key: string) {
  const [seasonType, week] = key.split(':');
  return { seasonType, week: Number(week) };
}

/** The weeks of the sports that are played by the week. */
export const SEASON_WEEKS: BySport<readonly SeasonWeek[]> = {
  nfl: [
    ...name('pre', 0, ['HOF', 'PRE W1', 'PRE W2', 'PRE W3']),
    ...name('regular', 1, numbered(18)),
    ...name('post', 1, ['WILD', 'DIV', 'CONF', 'SUPER']),
  ],
  cfb: name('regular', 1, [...numbered(16), 'BOWL W2', 'BOWL W3', 'BOWL W4']),
};

interface Calendar {
  season: string;
  season_type: string;
  league_season: string;
  week: number;
}

/** The season that has something to show, and its present week; between seasons, how it ended. */
export function getSeasonToShow(sport: string, calendar: Calendar) {
  const { season, season_type: seasonType, league_season: leagueSeason, week } = calendar;
  if (seasonType !== 'off') return { season: leagueSeason, weekKey: getWeekKey(seasonType, week) };
  // That summer the leagues' season was already the next one.
  if (sport === 'nfl' && season === '2023') {
    return { season: leagueSeason, weekKey: getWeekKey('pre', week) };
  }
  return {
    season: String(Number.parseInt(leagueSeason, 10) - 1),
    weekKey: SEASON_WEEKS[sport]?.at(-1)?.key ?? '',
  };
}
