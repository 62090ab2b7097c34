/*
 * Checks the ranking on four teams: 5.5 wins beat 5 despite only 100 points, 900.50 beats 900.09,
 * and a team without settings comes last.
 */
import type { Roster } from '@/state/league';
import { rankRosters } from './standings';

const roster = (roster_id: number, settings?: Record<string, number>) =>
  ({ roster_id, settings }) as unknown as Roster;

it('ranks by record, a tie as half a win, then by points down to the hundredths', () => {
  const rosters = [
    roster(1),
    roster(2, { wins: 5, losses: 5, fpts: 900, fpts_decimal: 9 }),
    roster(3, { wins: 5, losses: 5, fpts: 900, fpts_decimal: 50 }),
    roster(4, { wins: 5, losses: 4, ties: 1, fpts: 100 }),
  ];
  expect(rankRosters(rosters).map(({ roster_id }) => roster_id)).toEqual([4, 3, 2, 1]);
});
