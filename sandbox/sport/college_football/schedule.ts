import { HOUR, MINUTE } from '../../clock';
import { drawWinner } from '../daily_schedule';
import { dayOf, timeOn, weekAround } from '../dates';
import { pairingsOfRound } from '../round_robin';
import type { Team, WeekPlan, WeekRequest } from '../sport';
import { GROUPS } from './teams';

export const GAME_DURATION = 3.4 * HOUR;

/** Before the conferences play among themselves, each meets a neighbour. */
const OPENING_WEEKS = 3;
/** Spreads the games of a conference over the day. */
const STRIDE = 49;

/** Kick-offs in minutes from the moment at which the world begins: over, running and to come. */
const KICKOFFS = [
  ...Array.from({ length: 40 }, (_, index) => -420 + 5 * Math.floor(index * 0.9)),
  ...Array.from({ length: 45 }, (_, index) => -195 + 5 * Math.floor(index * 0.85)),
  ...Array.from({ length: 35 }, (_, index) => 15 + 15 * Math.floor(index / 2)),
];

function pairSchools(week: number): [Team, Team][] {
  if (week > OPENING_WEEKS) {
    return GROUPS.flatMap((group) => pairingsOfRound(group, week - OPENING_WEEKS - 1));
  }
  return GROUPS.flatMap((group, place) =>
    place % 2
      ? []
      : group.map((school, index): [Team, Team] => [
          school,
          GROUPS[place + 1][(index + week) % group.length],
        ]),
  );
}

/** All games of a week are on the weekday on which the world begins. */
export function planWeek(request: WeekRequest): WeekPlan {
  const { season, week } = request;
  const { moment, end } = weekAround(request);
  const [midnight, evening] = [0, 23.5].map((hour) => timeOn(dayOf(moment), hour));
  const fixtures = pairSchools(week).map((pair, index) => {
    const [{ team: home }, { team: away }] = (week + index) % 2 ? pair : pair.toReversed();
    const kickoff = moment + KICKOFFS[(index * STRIDE) % KICKOFFS.length] * MINUTE;
    return {
      gameId: `${season}${String(week).padStart(2, '0')}${index + 101}`,
      home,
      away,
      startTime: Math.min(Math.max(midnight, kickoff), Math.max(moment, evening)),
      winner: drawWinner(`cfb ${season} ${week}`, home, away, 0.9),
    };
  });
  return { end, fixtures };
}
