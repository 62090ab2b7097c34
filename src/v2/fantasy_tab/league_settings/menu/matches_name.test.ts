/*
 * Checks matchesName against rows of name, typed text and expected answer, including names that
 * the plain comparison strips of some or all characters.
 */
import { matchesName } from './matches_name';

it.each<[string | undefined, string, boolean]>([
  ["Bob's League!", 'bobs league', true],
  ["Bob's League!", "BOB'S LEAGUE!", true],
  ["Bob's League!", 'bobs leag', false],
  ['Équipe', 'quipe', true],
  ['Équipe', 'equipe', false],
  ['!?!', '', true],
  ['🔥🔥', '', false],
  ['일요일 저녁', '', false],
  ['일요일 저녁', '일요일 저녁', true],
  [undefined, '', false],
])('the name %j is confirmed by %j: %s', (name, typed, isConfirmed) => {
  expect(matchesName(name, typed)).toBe(isConfirmed);
});
