/*
 * Checks which players a typed name finds, and in what order.
 */
import { rankByName } from './search';

const jon = { first_name: 'Jon', last_name: 'Redfield', team: 'SEA' };
const jonah = { first_name: 'Jonah', last_name: 'Reddy', team: null };
const alfred = { first_name: 'Alfred', last_name: 'Stone', team: 'DAL' };
const everybody = [alfred, jonah, jon];

// For "red", Jon scores 3; Alfred (match and team) and Jonah (match and beginning) tie at 2 and
// keep their input order.
it.each([
  ['jon red', [jon, jonah]],
  ['red', [jon, alfred, jonah]],
  ['STONE', [alfred]],
  ['  ', [alfred, jon, jonah]],
  ['xavier.', []],
  ['홍길동', []],
])('finds players by "%s"', (query, found) => {
  expect(rankByName(everybody, query)).toEqual(found);
});
