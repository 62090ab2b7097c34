/*
 * Checks bar and text together for counts below, at and beyond the bonuses.
 */
import { describeNextBonus, getLadderProgress } from './next_bonus';

const START = 'Get $25 per referral*\nEarn a bonus for every 5 referrals.';

it.each([
  [0, 0.03, START],
  [1, 0.05, '4 more for $25 bonus.'],
  [2, 0.05, '3 more for $25 bonus.'],
  [5, 0.2, '🎉 Congrats! You got $25 bonus credit.'],
  [11, 0.5, '4 more for $125 bonus.'],
  [20, 1, '🎉 Congrats! You got $175 bonus credit.'],
  [23, 1, START],
])('%i friends fill the bar to %d', (count, progress, text) => {
  // For 11 friends, (11 - 1) / 20 is 0.5; 1 friend counts in full, 1 / 20.
  expect(getLadderProgress(count)).toBeCloseTo(progress);
  expect(describeNextBonus(count).text).toBe(text);
});
