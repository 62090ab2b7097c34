/*
 * Checks how lists become keyed maps, and that updating one item spares the rest.
 */
import { findAndUpdateArrayImmutable, generateMap } from './lists';

const first = { id: 0, sport: 'nfl' };
const second: Partial<typeof first> = { sport: 'nba' };

test('a map is keyed by fields or by the items, and passes over what is missing', () => {
  // `second` has no id, so its key would be empty and it is left out; the id 0 still counts.
  expect(generateMap([first, null, second], 'id')).toEqual({ 0: first });
  expect(generateMap([first, second], 'sport', 'id')).toEqual({ nfl_0: first, nba_: second });
  expect(generateMap({ a: 'x', b: 'y' })).toEqual({ x: 'x', y: 'y' });
  // Naming a field works for arrays only.
  expect(generateMap({ first }, 'id')).toEqual({});
});

test('an update edits a copy and leaves all other items themselves', () => {
  const updated = findAndUpdateArrayImmutable(
    [first, second],
    ({ sport }) => sport === 'nba',
    (copy) => {
      copy.id = 7;
    },
  );
  expect(updated[0]).toBe(first);
  expect([updated[1].id, second.id]).toEqual([7, undefined]);
});
