import { toCents } from '@/rules/wallet';

/** In dollars. */
const LEAST = 1;

/** What may stand in a field for money: digits, and no more places than cents have. */
export const isAmountText = (text: string) => /^\d*(\.\d{0,2})?$/.test(text);

/** Why so much can't be withdrawn. All that there is may be. */
export function findWithdrawalFault(
  amount: number,
  withdrawable = 0,
  balanceText = 'You may not withdraw more than your balance',
): string | undefined {
  if (toCents(amount) > toCents(withdrawable)) return balanceText;
  if (toCents(amount) < toCents(LEAST)) return 'The minimum withdraw is $1';
}
