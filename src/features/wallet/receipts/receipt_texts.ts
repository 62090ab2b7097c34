import { formatMoney, getPromoCredit } from '@/rules/wallet';
import type { Payment } from '../payment';

/** The amount stands between what comes before it and after it. */
export interface ReceiptTexts {
  title: string;
  before?: string;
  amount?: string;
  after?: string;
  isCompleted?: boolean;
}

type Failure = 'not enough funds' | 'error' | 'canceled';

/** Also what the ledger calls a deposit that has come to nothing. */
const FAILURES: Partial<Record<string, Failure>> = {
  'not enough funds': 'not enough funds',
  error: 'error',
  canceled: 'canceled',
  rejected: 'error',
  rejected_retroactively: 'error',
};

/** A deposit that is under way counts as made. */
export const hasDepositFailed = (status = ''): boolean => !!FAILURES[status];

const CANCELED = { title: 'Transaction Canceled', before: 'Your transaction has been canceled' };

const DEPOSIT_FAILURES: Record<Failure, ReceiptTexts> = {
  'not enough funds': {
    title: 'Insufficient Funds',
    before: 'Transaction to deposit ',
    after: ' has been canceled',
  },
  error: {
    title: 'Transaction Error',
    before: 'We encountered an error when trying to process your deposit of ',
  },
  canceled: CANCELED,
};

const HOLD_FAILURES: Record<Failure, ReceiptTexts> = {
  'not enough funds': {
    title: 'Insufficient Funds',
    before: 'Could not complete a hold deposit of ',
  },
  error: {
    title: 'Transaction Error',
    before: 'We encountered an error when trying to process your hold deposit of ',
  },
  canceled: CANCELED,
};

/** What reaches the wallet, the promotion's part included, in dollars. */
export const getCreditedAmount = ({ amount, promo }: Payment): number =>
  amount + getPromoCredit(amount, promo);

export function getDepositReceipt(payment: Payment, status = ''): ReceiptTexts {
  const failure = FAILURES[status];
  if (failure) {
    const texts = (payment.isAuthorization ? HOLD_FAILURES : DEPOSIT_FAILURES)[failure];
    // The promotion's part was never asked of anybody.
    return texts === CANCELED ? texts : { ...texts, amount: formatMoney(payment.amount) };
  }
  if (payment.isAuthorization && payment.type === 'connect_bank') {
    return { title: 'Bank Verified', before: 'Your bank account has been successfully verified!' };
  }
  return {
    title: 'Deposit Successful!',
    amount: formatMoney(getCreditedAmount(payment), { decimals: 'always' }),
    after: ' credited to your wallet',
    isCompleted: true,
  };
}

/** Above so many dollars it rains so many. */
const RAIN: [above: number, drops: number][] = [
  [100, 40],
  [50, 25],
  [20, 20],
];

export const countDrops = (credited: number): number =>
  RAIN.find(([above]) => credited > above)?.[1] ?? 10;
