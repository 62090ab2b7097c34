import { readNumber } from '@/utils/numbers';
import { addCommasToNumberString } from '@/utils/text';

/**
 * Dollars as somebody typed them or a server sent them → whole cents, in which alone money is
 * compared and added. What is no amount counts as nothing.
 */
export function toCents(amount: string | number | null | undefined): number {
  const dollars = typeof amount === 'string' ? readNumber(amount.replace(/[$\s]/g, '')) : amount;
  return dollars && Number.isFinite(dollars) ? Math.round(dollars * 100) : 0;
}

interface MoneyFormat {
  /** "ifAny" leaves ".00" out. */
  decimals?: 'always' | 'ifAny';
  symbol?: string;
}

/** 25 → "$25", 1234.5 → "$1,234.50", -10 → "-$10". */
export function formatMoney(
  amount: string | number | null | undefined,
  { decimals = 'ifAny', symbol = '$' }: MoneyFormat = {},
): string {
  const cents = toCents(amount);
  const places = decimals === 'ifAny' && cents % 100 === 0 ? 0 : 2;
  const digits = addCommasToNumberString((Math.abs(cents) / 100).toFixed(places));
  return `${cents < 0 ? '-' : ''}${symbol}${digits}`;
}

/** To the cent. One that hasn't come yet isn't 0. */
export const formatBalance = (balance: number | undefined): string =>
  balance === undefined ? '-' : formatMoney(balance, { decimals: 'always' });

export const getCurrencySymbol = (currencyType?: string): string =>
  currencyType === 'USD' ? '$' : '';
