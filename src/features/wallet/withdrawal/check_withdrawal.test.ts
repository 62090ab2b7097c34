/*
 * Checks which withdrawals are refused, and with what message, by the balance and the minimum.
 */
import { findWithdrawalFault } from './check_withdrawal';

// `0.14 + 1` is 1.1400000000000001, a hair above the balance, and must still pass. NaN counts as
// below the minimum.
it.each([
  [1.14, 0.14 + 1, undefined],
  [1.14, 1.15, 'You may not withdraw more than your balance'],
  [50, 0.99, 'The minimum withdraw is $1'],
  [50, Number.NaN, 'The minimum withdraw is $1'],
])('out of $%s lets $%s go: %s', (balance, amount, fault) => {
  expect(findWithdrawalFault(amount, balance)).toBe(fault);
});
