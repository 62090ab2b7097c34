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

export function planWeek({ season, week, now, weeksAway }: WeekRequest): WeekPlan {
  const middle = now - (now % (5 * MINUTE)) + weeksAway * WEEK;
  const round = FIRST_ROUND + week - 1;
  return {
    end: middle + WEEK_ENDS_AFTER,
    fixtures: pairingsOfRound(TEAMS, round).map((pair, index) => {
      const [home, away] = (round + index) % 2 ? pair : pair.toReversed();
      return {
        gameId: `${season}${String(week).padStart(2, '0')}${index + 11}`,
        home: home.team,
        away: away.team,
        startTime: middle + KICKOFFS[index] * HOUR,
      };
    }),
  };
}
