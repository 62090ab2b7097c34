import { HOUR, MINUTE } from '../../clock';
import { dateOf, dayOf, mondayOf, timeOn } from '../dates';
import { pairingsOfRound } from '../round_robin';
import type { Fixture, WeekPlan, WeekRequest } from '../sport';
import { TEAMS } from './teams';

export const GAME_DURATION = 2.5 * HOUR;

/** The hours at which a day's games tip off. Half of the clubs play on each day. */
const TIP_OFFS = [19, 19, 19.5, 20, 21];
/** On the day on which the world begins, the first games began so long before that. */
const RUNNING_SINCE = [80 * MINUTE, 35 * MINUTE];
/** In the world's first week, that day's last game is postponed, and a trade comes before it. */
const WEDNESDAY = 2;

/** Monday to Sunday. A round of the clubs' round robin takes two days; Sunday has half of one. */
export function planWeek({ week, now, weeksAway }: WeekRequest): WeekPlan {
  const today = dayOf(now);
  const monday = mondayOf(today) + 7 * weeksAway;

  const fixturesOn = (weekday: number): Fixture[] => {
    const day = monday + weekday;
    const round = 4 * week + Math.floor(weekday / 2);
    const evening = timeOn(day, TIP_OFFS[0]);
    const date = dateOf(evening).replaceAll('-', '');
    return pairingsOfRound(TEAMS, round)
      .filter((_pair, index) => (index + week + weekday) % 2 === 0)
      .map((pair, index) => {
        const [{ team: home }, { team: away }] = (round + index) % 2 ? pair : pair.toReversed();
        const startTime =
          day === today && index < RUNNING_SINCE.length
            ? Math.max(timeOn(day, 0), now - (now % (5 * MINUTE)) - RUNNING_SINCE[index])
            : evening + (TIP_OFFS[index] - TIP_OFFS[0]) * HOUR;
        const isPostponed =
          weeksAway === 0 && weekday === WEDNESDAY && index === TIP_OFFS.length - 1;
        return { gameId: `${date}_${home}_${away}`, home, away, startTime, isPostponed };
      });
  };

  const fixtures = [0, 1, 2, 3, 4, 5, 6].flatMap(fixturesOn);
  const ends = fixtures.map(({ startTime }) => startTime + GAME_DURATION);
  const plan = { end: Math.max(timeOn(monday + 7, 0), ...ends), fixtures };
  if (weeksAway !== 0) return plan;
  // Both clubs play on the day before, so that either player has one game for his old one.
  const [first, second] = fixturesOn(WEDNESDAY - 1);
  return {
    ...plan,
    trade: { time: timeOn(monday + WEDNESDAY, 0), teams: [first.home, second.home] },
  };
}
