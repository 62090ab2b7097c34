import { isSwipeAllowed } from './navigation_gestures';

test.each([
  ['edge:left', 10, 60, true],
  ['edge:left', 200, 260, false],
  ['anywhere', 200, 260, true],
  ['anywhere', 200, 140, false],
] as const)('of swipes to the right from %s, %d → %d is one: %s', (origin, from, to, expected) => {
  expect(isSwipeAllowed([{ origin, direction: 'right' }], from, to)).toBe(expected);
});
