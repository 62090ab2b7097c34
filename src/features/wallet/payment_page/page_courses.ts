import {
  getNuveiCallbackStatus,
  getQuerystringValue,
  isUrlDepositReturnUrl,
  isUrlWithdrawReturnUrl,
  type TransactionStatus,
} from '@/rules/wallet';

/** A bank's page says how it ended by where it returns to, a card's by a callback of the processor. */
export type PaymentPageKind = 'bank' | 'card';

export type PageEnding =
  | { isWithdrawal?: false; status?: TransactionStatus; isBankDeposit?: boolean }
  | { isWithdrawal: true };

/** Follows one page of a provider. */
export interface PageCourse {
  /** All that a page says once it has loaded. */
  hear(text: string): void;
  /** An address that is asked for, and that of the page around it. Nothing while the payment goes on. */
  readStep(address: string, pageAddress: string): PageEnding | undefined;
}

/** What a bank says → how it went. The first that fits counts. */
const LAST_WORDS: [words: string, status: TransactionStatus][] = [
  ['not enough funds', 'not enough funds'],
  ['was an error', 'error'],
  ['Transaction canceled', 'canceled'],
  ['Invalid', 'canceled'],
];

function followBankPage(): PageCourse {
  let said: TransactionStatus | undefined;
  let lastEvent = '';
  return {
    hear(text) {
      said = LAST_WORDS.find(([words]) => text.includes(words))?.[1] ?? said;
    },
    readStep(address, pageAddress) {
      lastEvent = getQuerystringValue(pageAddress, '_eventId') || lastEvent;
      if (isUrlDepositReturnUrl(address)) {
        return { status: lastEvent === 'canceled' ? 'canceled' : said, isBankDeposit: true };
      }
      return isUrlWithdrawReturnUrl(address) ? { isWithdrawal: true } : undefined;
    },
  };
}

const followCardPage = (): PageCourse => ({
  hear: () => {},
  readStep(address) {
    const status = getNuveiCallbackStatus(address);
    return status ? { status } : undefined;
  },
});

export const PAGE_COURSES: Record<PaymentPageKind, () => PageCourse> = {
  bank: followBankPage,
  card: followCardPage,
};
