/*
 * Checks the league records on four made-up weeks, and the reminder hours on a fixed evening.
 */
import { findRecords } from './league_records/records';
import { formatHour, listHours } from './lineup_check/hours';

/**
 * Neighbours meet: indexes 0 and 1 get matchup 1, indexes 2 and 3 get matchup 2.
 */
const play = (week: number, ...points: number[]) => ({
  week,
  sides: points.map((value, index) => ({
    roster_id: index + 1,
    matchup_id: Math.floor(index / 2) + 1,
    points: value,
  })),
});

it("finds a season's records; a week that is missing or drawn ends a streak", () => {
  const { scores, wins, streaks } = findRecords([
    play(1, 100, 90, 80, 130),
    play(2, 101, 90, 80, 70),
    play(3, 95, 95, 60, 70),
    { week: 4, sides: [{ roster_id: 1, matchup_id: null, points: 150 }] },
  ]);
  // The 150 of week 4 counts as a score although that side has no game and so can't win.
  expect(scores.map(({ rosterId, value }) => [rosterId, value])).toEqual([
    [1, 150],
    [4, 130],
    [1, 101],
  ]);
  expect(wins[0]).toEqual({ rosterId: 4, loserId: 3, value: 50, from: 1, to: 1 });
  // Team 4 wins in weeks 1 and 3 but loses in between, so neither win makes a streak.
  expect(streaks).toEqual([{ rosterId: 1, value: 2, from: 1, to: 2 }]);
});

it('offers the hours of a day and a night', () => {
  const evening = new Date(2026, 11, 27, 22, 15).getTime();
  const texts = listHours(evening).map((time) => formatHour(time, evening));
  expect(texts.slice(0, 3)).toEqual(['11 PM', 'Tomorrow 12 AM', 'Tomorrow 1 AM']);
  expect(texts.at(-1)).toBe('Tomorrow 10 PM');
});
