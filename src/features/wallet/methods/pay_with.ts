import { type NavigationAction, StackActions } from '@react-navigation/native';
import type { Failure, Location } from '@/core/api';
import { showToast } from '@/core/message_bus';
import { openExternalLink } from '@/core/prompts';
import type { Operation } from '@/core/store';
import { navigateMainNested } from '@/navigation';
import { getDepositReturnUrl } from '@/rules/wallet';
import { endOnPage } from '@/state/make_once';
import {
  depositOnce,
  getApplePayDepositUrl,
  getCcDepositUrl,
  getDepositUrl,
  getNonBankDepositUrl,
  NEW_METHOD,
  nameMethod,
  type PaymentMethod,
  type PaymentPageAddress,
} from '@/state/wallet';
import type { Payment } from '../payment';
import { openPaymentPage } from '../payment_page/open_payment_page';
import type { PaymentPageKind } from '../payment_page/page_courses';
import { preparePayment } from '../road/prepare_payment';

/** A way to pay that isn't saved yet. */
export type NewMethod = 'bank' | 'card' | 'applepay' | 'paypal' | 'venmo';

interface DepositPlan {
  currencyAmount: number;
  location: Location;
  clientIp?: string;
  /** The app's, by its name. */
  theme: string;
  promos?: string[];
  paymentMethod?: PaymentMethod;
}

type Ask = (
  plan: DepositPlan,
) => Operation<Promise<{ deposit?: PaymentPageAddress } & Partial<Failure>>>;

interface Way {
  ask: Ask;
  opens: PaymentPageKind | 'browser';
}

const askBank: Ask = (plan) =>
  getDepositUrl({ ...plan, returnUrl: getDepositReturnUrl(plan.currencyAmount) });
const askService =
  (type?: 'paypal' | 'venmo'): Ask =>
  (plan) =>
    getNonBankDepositUrl({ ...plan, type });

const BANK: Way = { ask: askBank, opens: 'bank' };

/** By the type of the saved method; all others are accounts of a bank. */
const SAVED: Partial<Record<string, Way>> = {
  credit: { ask: getCcDepositUrl, opens: 'card' },
  paypal: { ask: askService(), opens: 'browser' },
  applepay: { ask: askService(), opens: 'card' },
  venmo: { ask: askService(), opens: 'card' },
};

const NEW: Record<NewMethod, Way> = {
  bank: BANK,
  card: { ask: getCcDepositUrl, opens: 'card' },
  applepay: { ask: getApplePayDepositUrl, opens: 'card' },
  paypal: { ask: askService('paypal'), opens: 'browser' },
  venmo: { ask: askService('venmo'), opens: 'browser' },
};

/** Of each of these services one account can be saved. */
const ONLY_ONE: Partial<Record<NewMethod, string>> = {
  paypal: 'You can only connect one PayPal account at a time.',
  venmo: 'You can only connect one Venmo account at a time.',
};

interface Paying {
  /** A saved method, or the kind of a new one. */
  source: PaymentMethod | NewMethod;
  payment: Payment;
  theme: string;
  /** Whoever has left it in the meantime is led to no payment. */
  page: { isFocused: () => boolean; dispatch: (action: NavigationAction) => void };
}

/** From the press to the provider's page, past all gates. Without errors, the user knows how it went. */
export const payWith =
  ({ source, payment, theme, page }: Paying): Operation<Promise<Partial<Failure>>> =>
  async (dispatch, getState) => {
    const { amount, promo } = payment;
    const isNew = typeof source === 'string';
    const road = isNew ? 'firstDeposit' : 'deposit';
    const { location, clientIp, error } = await dispatch(preparePayment(road, amount));
    if (!location) return error ? { errors: [error] } : {};

    const text = isNew && ONLY_ONE[source];
    if (text && getState().wallet.paymentMethods.some(({ type }) => type === source)) {
      showToast({ icon: 'error', text });
      return {};
    }

    const { ask, opens } = isNew ? NEW[source] : (SAVED[source.type] ?? BANK);
    const paymentMethod = isNew ? undefined : source;
    const promos = promo?.promoId ? [promo.promoId] : undefined;
    const plan = { currencyAmount: amount, location, clientIp, theme, promos, paymentMethod };
    const { deposit, transaction, ...failure } = await dispatch(
      depositOnce<{ deposit: PaymentPageAddress }>({
        amount,
        method: isNew ? NEW_METHOD + source : nameMethod(source),
        make: () => dispatch(ask(plan)),
      }),
    );
    if (!page.isFocused()) return {};
    if (transaction) {
      // Its page broke off after it was paid.
      const receipt = { ...payment, transactionStatus: transaction.status ?? undefined };
      navigateMainNested('ProfileModal', 'WalletDepositReceiptScreen', receipt);
      return {};
    }
    if (!deposit) return failure;
    if (opens === 'browser') {
      const isOpened = await openExternalLink(deposit.url, { shouldAlertOnFailure: true });
      if (!isOpened) return {};
      // Not everybody comes back by a link to the receipt. What he pays next is another payment.
      await dispatch(endOnPage('deposit'));
      if (!page.isFocused()) return {};
      // The payment shows there. What this page says of a promotion may be over with it, so it goes.
      const { onDepositComplete: onClose } = payment;
      // Somebody may wait for the return from a wallet that is open already.
      const params = onClose && { onClose };
      page.dispatch(StackActions.popTo('WalletIndexScreen', params, { merge: true }));
      return {};
    }
    const isApplePay = source === 'applepay';
    openPaymentPage(opens, { ...payment, depositUrl: deposit.url, paymentMethod, isApplePay });
    return {};
  };
