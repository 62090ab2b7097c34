import { DAY, HOUR } from '../clock';
import { pairingsOfRound } from './round_robin';
import { TEAMS } from './teams';

export const SPORT = 'nfl';
export const SEASON = '2026';
export const SEASON_TYPE = 'regular';
export const WEEKS = 17;
export const CURRENT_WEEK = 16;

/** How long a game takes, and how long its own clock runs. */
export const GAME_DURATION = 3 * HOUR;
export const GAME_SECONDS = 3600;

/** The kick-offs of a week seen from the moment the world begins: some over, some running, some to come. */
const KICKOFFS: { count: number; day: number; hours: number }[] = [
  { count: 1, day: -2, hours: -44 },
  { count: 4, day: 0, hours: -5 },
  { count: 2, day: 0, hours: -1.75 },
  { count: 1, day: 0, hours: -0.75 },
  { count: 5, day: 0, hours: 4 },
  { count: 2, day: 1, hours: 26 },
  { count: 1, day: 2, hours: 50 },
];

export interface Fixture {
  gameId: string;
  week: number;
  home: string;
  away: string;
  startTime: number;
  date: string;
}

function dateText(time: number): string {
  const date = new Date(time);
  const twoDigits = (value: number) => String(value).padStart(2, '0');
  return `${date.getFullYear()}-${twoDigits(date.getMonth() + 1)}-${twoDigits(date.getDate())}`;
}

export function createSchedule(now: number): Fixture[] {
  const start = now - (now % (5 * 60 * 1000));
  const slots = KICKOFFS.flatMap((kickoff) => Array(kickoff.count).fill(kickoff));
  return Array.from({ length: WEEKS }, (_, index) => index + 1).flatMap((week) => {
    const weeksAway = (week - CURRENT_WEEK) * 7 * DAY;
    return pairingsOfRound(TEAMS, week).map(([first, second], index) => ({
      gameId: `${SEASON}${String(week).padStart(2, '0')}${index + 11}`,
      week,
      ...((week + index) % 2
        ? { home: first.team, away: second.team }
        : { home: second.team, away: first.team }),
      startTime: start + weeksAway + slots[index].hours * HOUR,
      date: dateText(now + weeksAway + slots[index].day * DAY),
    }));
  });
}

/** Sports that the client knows and that rest at this time of the world's year. */
const RESTING_SPORTS = ['nba', 'cbb', 'lcs', 'lec', 'lck', 'vcs', 'cblol'];

export function sportInfo(sport: string, now: number) {
  const isRunning = sport === SPORT;
  if (!isRunning && !RESTING_SPORTS.includes(sport)) return null;
  const seasonStart = dateText(now - (CURRENT_WEEK - 1) * 7 * DAY);
  return {
    season: SEASON,
    season_type: isRunning ? SEASON_TYPE : 'off',
    week: isRunning ? CURRENT_WEEK : 0,
    leg: isRunning ? CURRENT_WEEK : 0,
    display_week: isRunning ? CURRENT_WEEK : 0,
    league_season: SEASON,
    league_create_season: SEASON,
    league_create_season_start_date: seasonStart,
    previous_season: String(Number(SEASON) - 1),
    season_start_date: seasonStart,
  };
}
