/*
 * Pins down how published minis and a developer's own merge into one map, how an awaited mini is
 * found, and how the list is grouped. The functions get plain objects and need no server.
 */
import type { MiniClientData } from '@/state/mini';
import { groupMinis } from './mini_groups';
import { findMini, processVersionMap } from './version_map';

const paid = { name: 'Paid', _dfs: true };
const dice = { name: 'Dice', category: 'Games' };

it.each([
  ['nothing is published', undefined, {}, []],
  ['none is connected', { dice, paid }, {}, ['dice: Dice', 'template: Developer Mini']],
  [
    "a developer's mini takes the place of a published one",
    { dice, paid },
    { mini: { name: 'dice' } },
    ['dice: dice'],
  ],
])('lists the minis when %s', (_, fetched, clientData, listed) => {
  // Paid minis are hidden in each case. A developer's mini named dice takes over that id, and its
  // served name replaces "Developer Mini".
  const map = processVersionMap(fetched, clientData, true);
  expect(Object.entries(map).map(([id, mini]) => `${id}: ${mini?.name}`)).toEqual(listed);
});

it('shows who waits for a developer the mini that has come', () => {
  const awaited = (clientData: MiniClientData | null) =>
    findMini(processVersionMap({ dice }, clientData, false), 'template')?.name;
  expect([awaited(null), awaited({ mini: { name: 'poker' } })]).toEqual([
    'Developer Mini',
    'poker',
  ]);
});

it('groups the minis, the saved ones first, and leaves none of an unknown kind out', () => {
  const minis = ['Games', 'Games', 'Embedded', 'Developer', 'Puzzles'].map((category, index) => ({
    id: `${index}`,
    name: category,
    category,
  }));
  // Puzzles is no known category, so 4 falls under Sport Utility. 2 is embedded and 3 needs a
  // developer, so both drop out.
  const groups = groupMinis(minis, { saved: { 1: true }, isDeveloper: false });
  expect(groups.map(({ category, minis }) => [category, ...minis.map(({ id }) => id)])).toEqual([
    ['Games', '1', '0'],
    ['Sport Utility', '4'],
  ]);
});
