/*
 * Runs both searches on tiny lists whose names nearly coincide, so that the order of the ids shows
 * how matches are ranked.
 */
import { buildPlayerSearchDictionary, buildTeamSearchDictionary } from '.';

const players = [
  { player_id: '1', first_name: 'D.J.', last_name: 'Marlowe' },
  { player_id: '2', first_name: 'DJ', last_name: 'Marlow' },
  { player_id: '3', first_name: 'Dan', last_name: 'Marlow' },
];

// "d.j. marlow" is all of player 2's name but only the start of player 1's. With initials, players
// 2 and 3 are both "D. Marlow", and the first one listed keeps the name.
test.each([
  [true, 'd.j. marlow', ['2', '1']],
  [true, 'marlow', ['1', '2', '3']],
  [true, 'arlow', []],
  [true, '', []],
  [false, 'D. Marlow', ['2', '1']],
  [false, 'd. marlow', []],
])('with full names %s, %j finds the players %j', (hasFullNames, query, ids) => {
  expect(buildPlayerSearchDictionary(players, hasFullNames)(query)).toEqual(ids);
});

test.each([
  [1, 'bos - def'],
  [2, 'cobblers'],
  [undefined, 'boston'],
])('in mode %s, %j finds the team', (mode, query) => {
  const teams = [{ team: 'BOS', name: 'Cobblers', metadata: { city: 'Boston' } }, { team: 'NY' }];
  expect(buildTeamSearchDictionary(teams, mode)(query)).toEqual(['BOS']);
});
