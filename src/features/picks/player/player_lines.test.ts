/*
 * Checks that fillShares completes a missing side to 100 and splits evenly when both are missing.
 */
import { fillShares } from './player_lines';

it.each([
  [
    { over: 62, under: 38 },
    { over: 62, under: 38 },
  ],
  [{ under: 30 }, { over: 70, under: 30 }],
  [{}, { over: 50, under: 50 }],
])('fills up the shares %p', (given, expected) => {
  expect(fillShares(given)).toEqual(expected);
});
