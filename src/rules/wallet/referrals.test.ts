import { getReferralEarnings } from './referrals';

it.each([
  [0, 0],
  [4, 100],
  [5, 150],
  [11, 375],
  [23, 975],
])('%i friends bring $%i', (friends, dollars) => {
  expect(getReferralEarnings(friends)).toBe(dollars);
});
