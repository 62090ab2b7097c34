import type { Team } from '@/core/services';
import { getFullTeamName, indexTeamsForSearch, searchTeams } from './team_search';

const teamOf = (sport: string, team: string, name: string, metadata: Team['metadata'] = {}) => ({
  sport,
  team,
  name,
  metadata,
});

const index = indexTeamsForSearch([
  teamOf('nfl', 'NY', 'New York Beacons', { city: 'New York' }),
  teamOf('mlb', 'NYF', 'Ferries', { market: 'New York' }),
  teamOf('mlb', 'AL', 'American'),
  teamOf('cbb', 'YRK', 'Foxes', { school: 'York Tech', city: 'Newton' }),
]);

test.each([
  ['', ''],
  ['new york', 'NY NYF'],
  ['york, NEW', 'NY NYF'],
  ['yor', 'NY NYF YRK'],
  ['mlb', 'NYF'],
  ['american', ''],
  ['  ', 'NY NYF YRK'],
])('"%s" finds "%s"', (query, codes) => {
  const found = searchTeams(index, query).map(({ team }) => team);
  expect(found.join(' ')).toBe(codes);
});

test('a team is called by its place once', () => {
  expect(index.map(({ team }) => getFullTeamName(team))).toEqual([
    'New York Beacons',
    'New York Ferries',
    'York Tech Foxes',
  ]);
});
