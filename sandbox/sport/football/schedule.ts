import { HOUR, MINUTE, WEEK } from '../../clock';
import { pairingsOfRound } from '../round_robin';
import type { WeekPlan, WeekRequest } from '../sport';
import { TEAMS } from './teams';

/** The kick-offs of a week, in hours from the world's beginning: some over, some running, some to come. */
const KICKOFFS = [
  { count: 1, hours: -44 },
  { count: 4, hours: -5 },
  { count: 2, hours: -1.75 },
  { count: 1, hours: -0.75 },
  { count: 5, hours: 4 },
  { count: 2, hours: 26 },
  { count: 1, hours: 50 },
].flatMap(({ count, hours }) => Array<number>(count).fill(hours));

const WEEK_ENDS_AFTER = 72 * HOUR;
/** Of the clubs' round robin, week 1 plays this round. */
const FIRST_ROUND = 8;

/** Week → the clubs that rest in it. Every club does so once. */
const BYES: Partial<Record<number, string[]>> = {
  9: ['PHX', 'CLT'],
  10: ['BOS', 'BAL', 'PIT', 'CHI', 'DAL', 'DEN'],
  11: ['BUF', 'JAX', 'CIN', 'DET', 'HOU', 'LA'],
  12: ['NY', 'MIA', 'IND', 'MIL', 'NO', 'OAK'],
  13: ['PHI', 'CLE', 'MEM', 'MIN', 'KC', 'POR'],
  14: ['ATL', 'COL', 'NSH', 'AUS', 'LV', 'SEA'],
};

/** The games of a week by their place among its kick-offs. Who is left by a bye meets another such. */
function pairClubs(week: number): Map<number, string[]> {
  const round = FIRST_ROUND + week - 1;
  const games = new Map<number, string[]>();
  const waiting: string[] = [];
  for (const [index, pair] of pairingsOfRound(TEAMS, round).entries()) {
    // Clubs move on by one place a round, and so take turns at home; only the first pair has one that stays.
    const clubs = ((index || round) % 2 ? pair : pair.toReversed())
      .map(({ team }) => team)
      .filter((team) => !BYES[week]?.includes(team));
    if (clubs.length === 1) waiting.push(...clubs);
    if (clubs.length === 2) games.set(index, clubs);
    if (waiting.length === 2) games.set(index, waiting.splice(0));
  }
  return games;
}

export function planWeek({ season, week, now, weeksAway }: WeekRequest): WeekPlan {
  const middle = now - (now % (5 * MINUTE)) + weeksAway * WEEK;
  return {
    end: middle + WEEK_ENDS_AFTER,
    fixtures: [...pairClubs(week)].map(([index, [home, away]]) => ({
      gameId: `${season}${String(week).padStart(2, '0')}${index + 11}`,
      home,
      away,
      startTime: middle + KICKOFFS[index] * HOUR,
    })),
  };
}
