/*
 * Checks how the weeks of a season are marked for each playoff round type, and that none is marked
 * without playoffs.
 */
import { getSeasonWeeks } from './season_weeks';

it.each([
  ['one week a round', 15, 6, 0, '15:1 16:2 17:final'],
  ['a final of two weeks', 15, 4, 1, '15:1 16:final 17:final'],
  ['two weeks a round', 13, 12, 2, '13:1 14:1 15:2 16:2 17:3 18:3 19:final 20:final'],
  ['a final alone', 17, 2, 0, '17:final'],
])('marks the playoffs with %s', (_, start, teams, type, expected) => {
  const settings = { playoff_week_start: start, playoff_teams: teams, playoff_round_type: type };
  // Both flags are needed in the filter: a final alone in week 17 is the last week, so only
  // `isChampionship` is set. Week 16 of a two-week final has both, and is written as `final`.
  const marked = getSeasonWeeks('nfl', settings)
    .filter((week) => week.isPlayoffs || week.isChampionship)
    .map((week) => `${week.value}:${week.isChampionship ? 'final' : week.round}`);
  expect(marked.join(' ')).toBe(expected);
});

it("plays the sport's whole season where there are no playoffs", () => {
  const weeks = getSeasonWeeks('nfl', { playoff_round_type: 2 }, '2020');
  expect(weeks).toHaveLength(17);
  expect(weeks.some((week) => week.isPlayoffs || week.isChampionship)).toBe(false);
});
