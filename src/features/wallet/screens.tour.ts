/*
 * Gives the route params with which the wallet's screens can be opened as samples, keyed by screen
 * name. A plain function stands for one sample, an object of functions for several named ones.
 * Where params depend on the store or on an answer, the function is async and dispatches first, so
 * its params are there once its promise resolves. `satisfies` checks the whole against
 * `walletScreens` while the object keeps its own narrower type.
 */
import type { Demo, TourSamples } from '@/navigation';
import { getDepositReturnUrl } from '@/rules/wallet';
import { requestVerificationCode } from '@/state/auth';
import {
  getCcDepositUrl,
  getDepositUrl,
  myCurrenciesAndTransactions,
  type PaymentPageAddress,
} from '@/state/wallet';
import { noAction } from '@/ui/samples';
import type { Payment } from './payment';
import type { walletScreens } from './screens';

const plan = { currencyAmount: 50, location: { region: 'CO', country: 'US' } };

const promo = { type: 'deposit_match', promoId: 'KICKOFF', amount: 100 };

/**
 * Turns the answer to either deposit address request into page params. An answer without `deposit`
 * gives an empty `depositUrl`, so the param stays a string.
 */
const toPage = ({ deposit }: { deposit?: PaymentPageAddress }) => ({
  amount: plan.currencyAmount,
  depositUrl: deposit?.url ?? '',
});

/**
 * Params are spread last and win over the shared amount and promo. That is how `card` drops the
 * promo: its `promo: undefined` replaces the object.
 */
const receipt =
  (params: Partial<Payment> & { transactionStatus?: string; isBankDeposit?: boolean } = {}) =>
  () => ({ amount: 100, promo, ...params });

const offline = () => ({ amount: 50, reason: 'other' });

const email = 'ada@example.com';

export const walletSamples = {
  OfflineWithdrawalAchScreen: offline,
  OfflineWithdrawalCheckScreen: offline,
  WalletTransactionDetailScreen: async ({ dispatch, getState }: Demo) => {
    // The ids are read after this has settled, since the detail needs a transaction from the
    // store. With an empty list the id is undefined.
    await dispatch(myCurrenciesAndTransactions());
    return { transactionId: getState().wallet.currencyTransactionIds[0] };
  },
  WalletWithdrawalScreen: {
    plain: () => ({}),
    authorized: () => ({ withdrawAmount: 150, authorizationAmount: 1 }),
  },
  WalletBankWithdrawalAuthorizationScreen: () => ({ amount: 50 }),
  WalletVerifyCodeScreen: () => ({ emailOrPhone: email, onSubmitCode: noAction }),
  WalletStatementsGeneratedScreen: async ({ dispatch }: Demo) => {
    await dispatch(requestVerificationCode(email));
    // Months count from 0, so the range runs from January 1st, 2026 to now. Both ends become
    // strings because the screen takes its dates as text.
    const [startDateString, endDateString] = [new Date(2026, 0, 1), new Date()].map(String);
    return { startDateString, endDateString, code: '1234', emailOrPhone: email };
  },
  WalletDepositScreen: {
    plain: () => ({}),
    promo: () => ({
      showCloseIcon: true,
      defaultPromoType: promo.type,
      defaultPromoCode: promo.promoId,
      defaultPromoAmount: promo.amount,
    }),
  },
  WalletDepositIframeScreen: async ({ dispatch }: Demo) => {
    const returnUrl = getDepositReturnUrl(plan.currencyAmount);
    return toPage(await dispatch(getDepositUrl({ ...plan, returnUrl })));
  },
  WalletDepositCreditCardIframeScreen: async ({ dispatch }: Demo) =>
    toPage(await dispatch(getCcDepositUrl({ ...plan, theme: 'dark' }))),
  WalletDepositReceiptScreen: {
    bank: receipt({ isBankDeposit: true }),
    card: receipt({ transactionStatus: 'success', promo: undefined }),
    failed: receipt({ transactionStatus: 'not enough funds' }),
  },
  WalletDepositReturnRedirectScreen: () => ({
    transactionId: '1',
    paymentAction: 'deposit',
    paymentOptionType: 'nuvei',
  }),
  WalletWithdrawalReceiptScreen: {
    card: () => ({
      amount: 150,
      paymentMethod: {
        name: 'Everyday Card',
        label: '****4021',
        provider: 'nuvei',
        type: 'credit',
      },
    }),
    refused: () => ({ amount: 150, withdrawType: 'bank_verification_withdraw' }),
  },
  wallet_custom_deposit_amount: () => ({ onUpdateCustomAmount: noAction }),
  wallet_promo_code_entry: () => ({ onUpdatePromo: noAction }),
} satisfies TourSamples<typeof walletScreens>;
