import { formatMoney, toCents } from '@/rules/wallet';
import { toPointNumber } from '@/utils/numbers';

/** In dollars. */
const LEAST = 1;

/** What is to stand in a field for money: digits, and no more places than cents have. Nothing else changes it. */
export function toAmountText(typed: string): string | undefined {
  const text = toPointNumber(typed);
  return /^\d*(\.\d{0,2})?$/.test(text) ? text : undefined;
}

/** Why so much can't be withdrawn. All that there is may be; what isn't known yet, the server knows. */
export function findWithdrawalFault(
  amount: number,
  withdrawable: number | undefined,
  balanceText = 'You may not withdraw more than your balance',
): string | undefined {
  if (withdrawable !== undefined && toCents(amount) > toCents(withdrawable)) return balanceText;
  if (toCents(amount) < toCents(LEAST)) return 'The minimum withdraw is $1';
}

/** For whoever has left its form before it was made. */
export const describeWithdrawal = (amount: number) => `Your ${formatMoney(amount)} is on its way`;
