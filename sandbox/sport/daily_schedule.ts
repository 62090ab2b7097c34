import { clamp } from '@/utils/numbers';
import { HOUR, MINUTE } from '../clock';
import { createRandom, hashText } from '../random';
import { dateOf, dayOf, mondayOf, timeOn } from './dates';
import { pairingsOfRound } from './round_robin';
import type { Fixture, Team, WeekPlan, WeekRequest } from './sport';

interface DailySport {
  key: string;
  teams: readonly Team[];
  gameDuration: number;
  /** The hours, from noon on, at which a day's games begin. With half as many as there are pairs, clubs rest every other day. */
  starts: number[];
  /** On the day on which the world begins, the first games began so many minutes before that. */
  runningSince: number[];
  /** On so many days in a row the same clubs meet. */
  seriesLength: number;
  /** How much better the best club's chances are than the worst one's. */
  gap: number;
}

const NOON = 12;

/** How good a club is, from 0 to 1. */
export const strengthOf = (team: string) => (hashText(`strength ${team}`) % 101) / 100;

/** `weight` is how much better the best club's chances are than the worst one's. Who wins is drawn ahead, so that a table can be read without playing the season out. */
export function drawWinner(luck: string, home: string, away: string, weight: number): string {
  const chance = clamp(0.54 + weight * (strengthOf(home) - strengthOf(away)), 0.06, 0.94);
  return createRandom(`winner ${luck} ${home} ${away}`)() < chance ? home : away;
}

/** Weeks from Monday to Sunday with games on every day, one of which must be made up for later. */
export function planDailyWeek(
  { key, teams, gameDuration, starts, runningSince, seriesLength, gap }: DailySport,
  { season, week, now, weeksAway }: WeekRequest,
): WeekPlan {
  const today = dayOf(now);
  const monday = mondayOf(today) + 7 * weeksAway;
  const everyOther = teams.length / 2 / starts.length;

  const fixturesOn = (weekday: number): Fixture[] => {
    const day = monday + weekday;
    const turn = 7 * week + weekday;
    const round = Math.floor(turn / seriesLength);
    const noon = timeOn(day, NOON);
    const date = dateOf(noon).replaceAll('-', '');
    return pairingsOfRound(teams, round)
      .filter((_pair, index) => (index + turn) % everyOther === 0)
      .map((pair, index) => {
        const [{ team: home }, { team: away }] = (round + index) % 2 ? pair : pair.toReversed();
        const hasBegun = day === today && index < runningSince.length;
        return {
          gameId: `${date}_${home}_${away}`,
          home,
          away,
          startTime: hasBegun
            ? Math.max(timeOn(day, 0), now - (now % (5 * MINUTE)) - runningSince[index] * MINUTE)
            : noon + (starts[index] - NOON) * HOUR,
          turn,
          winner: drawWinner(`${key} ${season} ${turn}`, home, away, gap),
          isPostponed: day === today && index === starts.length - 1,
        };
      });
  };

  const fixtures = [0, 1, 2, 3, 4, 5, 6].flatMap(fixturesOn);
  const ends = fixtures.map(({ startTime }) => startTime + gameDuration);
  return { end: Math.max(timeOn(monday + 7, 0), ...ends), fixtures };
}
