import { buildSettings } from '@/core/config';
import type { TransactionStatus } from './payments';

const returnAddress = (page: string) => `https://${buildSettings.domains.mainWeb}/r/${page}`;

const buildReturnUrl = (page: string) => (amount?: number) =>
  `${returnAddress(page)}?${amount ? `amt=${amount}` : ''}`;

/** A page that only carries the return address in its query has not returned. */
const leadsBackTo = (page: string) => (address?: string | null) =>
  !!address?.startsWith(returnAddress(page));

/** Where a bank's page sends the user when he is done. The app goes on as soon as it is asked for. */
export const getDepositReturnUrl = buildReturnUrl('deposit_return');
export const getWithdrawReturnUrl = buildReturnUrl('withdraw_return');
export const isUrlDepositReturnUrl = leadsBackTo('deposit_return');
export const isUrlWithdrawReturnUrl = leadsBackTo('withdraw_return');

const CARD_CALLBACKS: [path: string, status: TransactionStatus][] = [
  ['/nuvei/success', 'success'],
  ['/nuvei/pending', 'pending'],
  ['/nuvei/back', 'canceled'],
  ['/nuvei/fail', 'error'],
];

/** How a card's page ended, by the address that it goes to; the empty text while it goes on. */
export function getNuveiCallbackStatus(address?: string | null): TransactionStatus | '' {
  const [path] = (address ?? '').split('?');
  return CARD_CALLBACKS.find(([callback]) => path.includes(callback))?.[1] ?? '';
}

/** The value as it stands in the address, not decoded. */
export function getQuerystringValue(address?: string | null, key?: string): string | undefined {
  const pairs = address?.split('?')[1]?.split('&') ?? [];
  return pairs.map((pair) => pair.split('=')).find(([name]) => key && name === key)?.[1];
}
