import type { DraftPanelPlayer } from '../panel';
import { ALL, filterPool, type PlayerFilters, ROOKIES, sortPool } from './player_filters';

const entry = (id: string, name: string, position: string, years_exp: number) => {
  const [first_name, last_name] = name.split(' ');
  const player = { player_id: id, first_name, last_name, position, years_exp };
  return [id, { player_id: id, player, primaryPosition: position }] as unknown as [
    string,
    DraftPanelPlayer,
  ];
};

const players = Object.fromEntries([
  entry('josh', 'Josh Allard', 'QB', 4),
  entry('ann', 'Ann Jones', 'WR', 0),
  entry('bo', 'Bo Rivers', 'RB', 2),
  entry('kim', 'Kim Stone', 'K', 7),
]);
const usual = {
  sport: 'nfl',
  position: ALL,
  search: '',
  showsDrafted: false,
  drafted: { bo: true },
};

it.each<[string, Partial<PlayerFilters>, string[]]>([
  ['those who are left', {}, ['josh', 'ann', 'kim']],
  ['also those who are gone', { showsDrafted: true, position: 'FLEX' }, ['ann', 'bo']],
  ['rookies', { position: ROOKIES }, ['ann']],
  ['the watch list', { watched: { bo: true, kim: true } }, ['kim']],
  ['names, whatever the filters', { search: 'jo', position: 'K' }, ['josh', 'ann']],
  ['both names', { search: 'bo r' }, ['bo']],
  ['no rookies where they are not drafted', { playerType: 2, search: 'jo' }, ['josh']],
])('shows %s', (_what, filters, expected) => {
  expect(filterPool(Object.keys(players), players, { ...usual, ...filters })).toEqual(expected);
});

it('sorts picks upwards and all else downwards, those without a value last', () => {
  const values: Record<string, number> = { a: 12, b: 3 };
  const sort = (key: string) => sortPool(['none', 'a', 'b'], key, (id) => values[id]);
  expect([sort(''), sort('adp_ppr'), sort('pts')]).toEqual([
    ['none', 'a', 'b'],
    ['b', 'a', 'none'],
    ['a', 'b', 'none'],
  ]);
});
