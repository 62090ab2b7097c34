/*
 * Checks the pure helpers behind the League of Legends views with plain values, without rendering
 * anything. The cases sit mostly at the edges: missing input, zero, negative points, and the
 * limits between one way of writing a time and another.
 */
import { planFlyingScores } from './champions/flying_scores';
import { formatGoalTime } from './champions/goal_time';
import { getLeftShare } from './league/lol_win_bar';
import { describeMatchStart } from './matchup/match_start';
import { findBonus } from './matchup/side_look';

it('names a match’s start by its distance', () => {
  // Months count from 0, so this is noon on Wednesday, 9 September 2026. The expected weekdays
  // below depend on it.
  jest.useFakeTimers({ now: new Date(2026, 8, 9, 12) });
  // The dates are built in local time, as is the faked clock, so the time zone of the machine
  // doesn't matter.
  const describe = (month: number, day: number, hour: number, minute = 0) =>
    describeMatchStart(new Date(2026, month, day, hour, minute).getTime());
  expect(describe(8, 9, 17)).toEqual({ text: 'Today 5pm', isToday: true });
  expect(describe(8, 9, 9).isToday).toBe(true);
  expect(describe(8, 13, 15).text).toBe('Sun 3pm');
  expect(describe(8, 5, 15, 55).text).toBe('Sat 3:55pm');
  // Two weeks away the date replaces the weekday. The non-breaking spaces leave the gap between
  // date and time as the one place where the line can wrap.
  expect(describe(8, 23, 15, 30).text).toBe('SEP\u00a023 3:30\u00a0PM');
  expect(describeMatchStart(undefined).text).toBe('');
  jest.useRealTimers();
});

it('writes the time of a goal', () => {
  // Zero reads like a missing time, and fractions are cut off: 60.9 becomes 1:00.
  expect([undefined, 0, 59, 60.9, 305, 3600, 3725].map(formatGoalTime)).toEqual([
    '',
    '',
    '0:59',
    '1:00',
    '5:05',
    '1:00:00',
    '1:02:05',
  ]);
});

it('shares a matchup’s points between its teams', () => {
  // With 12 and -3 the negative side counts as 0, so the share is 12 / 12 = 1.
  const cases = [
    [30, 10],
    [12, -3],
    [-3, 12],
    [0, 0],
    [-2, -5],
  ];
  expect(cases.map(([left, right]) => getLeftShare(left, right))).toEqual([
    0.75,
    1,
    0,
    undefined,
    undefined,
  ]);
});

it('tells whose champion has changed a game’s points, and by how much', () => {
  const scoring = { pick_bonus: 1.5, ban_penalty: 0.5 };
  const find = (heroId: string, baseScore: number, pick?: string, ban?: string) =>
    findBonus({ heroId, baseScore }, { pick, ban }, scoring);
  expect(find('ahri', 10, 'ahri')).toEqual({ isPicked: true, factor: '×1.5' });
  expect(find('ahri', 10, 'jinx', 'ahri')).toEqual({ isPicked: false, factor: '×0.5' });
  // Below zero a pick still helps.
  expect(find('ahri', -10, 'ahri')).toEqual({ isPicked: true, factor: '×0.5' });
  // A champion that is both picked and banned has no single side to credit, so no bonus is
  // expected.
  expect(find('ahri', 10, 'ahri', 'ahri')).toBeUndefined();
  expect(find('ahri', 10)).toBeUndefined();
});

it('lets one score fly for each kill, and one for all creeps', () => {
  const scoring = { kill: 3, cs: 0.02, death: -1 };
  const before = { kill: 6, cs: 1, death: -1 };
  const fly = (now: typeof before) =>
    planFlyingScores(before, now, scoring).map(({ stat, delay }) => `${stat} ${delay}`);
  // Kills rise from 6 to 9, which makes three entries 700 apart. The rise in cs makes one, after
  // them, and the falling death value makes none.
  expect(fly({ kill: 9, cs: 1.5, death: -2 })).toEqual([
    'kill 0',
    'kill 700',
    'kill 1400',
    'cs 2100',
  ]);
  expect(fly(before)).toEqual([]);
  // Without earlier values there is nothing to compare with, so a first load lets nothing fly.
  expect(planFlyingScores(undefined, before, scoring)).toEqual([]);
});
