import { STATES_LIST } from '@/constants/us_states';

/** More saved accounts of the instant bank transfer are not shown. */
export const MAX_MAZOOMA_BANK_ACCOUNTS = 3;

/** The ledger entries that move money in or out. */
export const PAYMENT_TRANSACTION_ACTIONS: ReadonlySet<unknown> = new Set(['deposit', 'withdrawal']);

/** The states of an entry that has failed. */
export const PAYMENT_TRANSACTION_ERROR_STATUS: ReadonlySet<unknown> = new Set([
  'rejected_retroactively',
  'rejected',
  'canceled',
]);

/** How a payment page ended. */
export const TRANSACTION_STATUS = {
  SUCCESS: 'success',
  PENDING: 'pending',
  CANCELED: 'canceled',
  ERROR: 'error',
  NOT_ENOUGH_FUNDS: 'not enough funds',
} as const;

export type TransactionStatus = (typeof TRANSACTION_STATUS)[keyof typeof TRANSACTION_STATUS];

/** The amounts that a deposit offers, in dollars. */
export const DEPOSIT_PRESETS = [20, 50, 100, 250, 500, 1000] as const;

/** The least of them that is enough. */
export const getDepositIncrementForAmount = (amount: number) =>
  DEPOSIT_PRESETS.find((preset) => preset >= amount);

const CODES_BY_NAME: Partial<Record<string, string>> = {
  ...Object.fromEntries(STATES_LIST.map(({ abbr, name }) => [name.toLowerCase(), abbr])),
  'washington dc': 'DC',
  'american samoa': 'AS',
  guam: 'GU',
  'northern mariana islands': 'MP',
  'puerto rico': 'PR',
  'us virgin islands': 'VI',
  'us minor outlying islands': 'UM',
};

/** "Washington, D.C." → "DC"; a name that is none stays as it is. */
export const stateNameToAbbreviation = (name: string): string =>
  CODES_BY_NAME[
    name
      .trim()
      .replace(/[^\w ]/g, '')
      .toLowerCase()
  ] ?? name;

const CODES = new Set(Object.values(CODES_BY_NAME));

/** The postal code of a state or territory that was typed by code or name; nothing for any other word. */
export function readStateCode(typed: string): string | undefined {
  const code = stateNameToAbbreviation(typed).trim().toUpperCase();
  return CODES.has(code) ? code : undefined;
}

/** The promotions that add as much again to a deposit. */
const MATCHES: ReadonlySet<unknown> = new Set([
  'deposit_match',
  'give_get',
  'affiliate',
  // So the ledger calls what an affiliate's code has added.
  'affiliate_referred',
]);

/** Whatever is said of these codes, in dollars. */
const FIXED_CAPS: Partial<Record<string, number>> = { BIGGAME23: 50 };

interface Promo {
  promoId?: string;
  type?: string;
  /** Flags give it as a text. */
  amount?: number | string;
}

/** The most that a promotion adds to a deposit, in dollars. */
export const getPromoCap = ({ promoId = '', type, amount }: Promo): number =>
  MATCHES.has(type) ? (FIXED_CAPS[promoId] ?? Number(amount || 100)) : 0;

/** What a promotion adds to this deposit, in dollars. */
export const getPromoCredit = (deposit: number, promo: Promo = {}): number =>
  Math.min(deposit, getPromoCap(promo));

/** The $1 that shows whose bank account it is belongs to a withdrawal, and counts as no deposit. */
export const isHold = ({ type, cents }: { type: string | null | undefined; cents: number }) =>
  type === 'mazooma' && cents === 100;
