/*
 * Checks which rows pairRows keeps, by their index, for lineups written as strings of player ids.
 */
import { pairRows, type SectionName } from './pair_rows';

/**
 * One entry per id, with 0 for an empty slot.
 */
const toEntries = (ids: string) =>
  ids.split(' ').map((playerId) => ({ playerId, slotPosition: 'IR' }));

test.each<[SectionName, string, string, number[]]>([
  ['reserve', '0 0', '0 0', []],
  ['reserve', '0 123 0', '0 0 0', [1, 2]],
  ['taxi', '0 0', '0 0 7', [2]],
  ['bench', '0', '0 0', [0, 1]],
])('the %s of "%s" and "%s" shows the rows %j', (section, left, right, shown) => {
  const pairs = pairRows(section, toEntries(left), toEntries(right));
  expect(pairs.map(({ index }) => index)).toEqual(shown);
});
