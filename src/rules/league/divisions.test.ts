/*
 * Checks how teams are grouped into divisions and how a division's name picks its avatar colour.
 */
import { getDivisionDataFromLeague, getDivisionDefaultAvatar } from '.';

test('a division has room for its share of the teams, rounded up', () => {
  // Ten teams in three divisions make four places each, so two members are followed by two nulls.
  const league = { settings: { divisions: 3, num_teams: 10 }, metadata: { division_2: 'West' } };
  const rosters = [1, 2].map((roster_id) => ({ roster_id, settings: { division: 2 } }));
  const [first, second] = getDivisionDataFromLeague(league, rosters);
  expect(first.name).toBeUndefined();
  expect(second).toEqual({ name: 'West', members: [...rosters, null, null] });
});

// Different names may share a colour, as the last two do.
test('the letters of a division’s name choose its colour', () => {
  expect(
    ['abc', 'East', 'West', 'Division 1'].map((name) => getDivisionDefaultAvatar(name)),
  ).toEqual(['grey', 'purple', 'teal', 'teal']);
});
