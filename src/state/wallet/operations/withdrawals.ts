import { AnalyticsTracker } from '@/core/analytics';
import type { BankInfoInput, Location } from '@/core/api';
import { serverOperation } from '@/core/store';
import { PAYMENT_TRANSACTION_ERROR_STATUS } from '@/rules/wallet';
import * as requests from '../requests';
import type { CurrencyTransaction, PaymentMethod } from '../types';
import { givenOnly, requireAnswer, toMethodInput, withoutTrace } from './answers';
import { myCurrenciesAndTransactions } from './ledger';

export interface WithdrawalPlan {
  /** In dollars. */
  currencyAmount: number;
  currencyType?: string;
  location?: Location;
  clientIp?: string | null;
}

interface MethodWithdrawal extends WithdrawalPlan {
  paymentMethod?: PaymentMethod;
}

const describe = (plan: MethodWithdrawal) => ({
  currency_amount: plan.currencyAmount,
  currency_type: plan.currencyType ?? 'USD',
  payment_method: plan.paymentMethod && toMethodInput(plan.paymentMethod),
  location: plan.location,
});

export const bankWithdraw = (plan: MethodWithdrawal & { bankInfo?: BankInfoInput }) =>
  serverOperation({
    request: () =>
      requireAnswer(
        requests.bankWithdrawalRequest(
          givenOnly({ ...describe(plan), client_ip: plan.clientIp, bank_info: plan.bankInfo }),
        ),
        isUnderWay,
      ),
    completed: (transaction) => {
      if (!transaction) return undefined;
      AnalyticsTracker.trackWithdraw(plan.currencyAmount);
      return { type: 'wallet/BANK_WITHDRAWAL_COMPLETED', transaction };
    },
    failed: { type: 'wallet/BANK_WITHDRAWAL_ERROR' },
    reload: myCurrenciesAndTransactions(),
  });

/** The server may have booked it only to say that it came to nothing. */
const isUnderWay = ({ status }: CurrencyTransaction) =>
  !PAYMENT_TRANSACTION_ERROR_STATUS.has(status);

/** To a card, or to a service that is paid like one. */
export const creditCardWithdraw = (plan: MethodWithdrawal) =>
  serverOperation({
    request: () =>
      requireAnswer(requests.cardWithdrawalRequest(givenOnly(describe(plan))), isUnderWay),
    completed: (transaction) => {
      if (!transaction) return undefined;
      AnalyticsTracker.trackWithdraw(plan.currencyAmount);
      return { type: 'wallet/CC_WITHDRAWAL_COMPLETED', transaction };
    },
    failed: { type: 'wallet/CC_WITHDRAWAL_ERROR' },
    reload: myCurrenciesAndTransactions(),
  });

/** To a bank that is verified on a page of its own; only there does money move. */
export const getBankWithdrawalUrl = (plan: WithdrawalPlan & { returnUrl: string }) =>
  serverOperation({
    request: () => {
      const { currencyAmount, currencyType = 'USD', returnUrl, clientIp, location } = plan;
      const args = { return_url: returnUrl, client_ip: clientIp, location };
      return withoutTrace(
        requireAnswer(
          requests.newBankWithdrawalRequest({
            currency_type: currencyType,
            currency_amount: currencyAmount,
            ...givenOnly(args),
          }),
          ({ url }) => url,
        ),
      );
    },
    completed: (answer) => {
      if (!answer?.url) return undefined;
      const { url, reference_action = '', reference_id = '', reference_type = '' } = answer;
      const transactionMetadata = { reference_action, reference_id, reference_type };
      return { type: 'wallet/GET_BANK_WITHDRAW_URL_COMPLETED', url, transactionMetadata };
    },
    failed: { type: 'wallet/GET_BANK_WITHDRAW_URL_ERROR' },
  });

/** What the form for a withdrawal by staff has gathered. */
export interface OfflineWithdrawalForm {
  withdrawalType: 'ach' | 'check';
  userEmail?: string | null;
  accountNumber?: string;
  nameOnAccount?: string;
  nameOfBank?: string;
  routingNumber?: string;
  address1?: string;
  address2?: string;
  city?: string;
  locationState?: string;
  zip?: string;
}

interface OfflineWithdrawalPlan {
  currencyAmount: number;
  currencyType?: string;
  reason: string;
  countryCode: string;
  region: string;
  inputData: OfflineWithdrawalForm;
}

const readAccount = (form: OfflineWithdrawalForm) => ({
  account_number: form.accountNumber ?? '',
  name_on_account: form.nameOnAccount ?? '',
  bank_name: form.nameOfBank ?? '',
  routing_number: form.routingNumber ?? '',
});

const readPostalAddress = (form: OfflineWithdrawalForm) => ({
  address1: form.address1 ?? '',
  address2: form.address2,
  city: form.city ?? '',
  state: form.locationState ?? '',
  zip: form.zip ?? '',
});

/** By transfer or cheque, which staff see to. */
export const offlineWithdraw = (plan: OfflineWithdrawalPlan) =>
  serverOperation({
    request: () => {
      const { inputData: form, currencyType = 'USD' } = plan;
      return requireAnswer(
        requests.offlineWithdrawalRequest({
          ach_info: form.withdrawalType === 'ach' ? readAccount(form) : null,
          currency_amount: plan.currencyAmount,
          currency_type: currencyType,
          email: form.userEmail,
          location: { country: plan.countryCode, region: plan.region },
          paper_check_info: form.withdrawalType === 'check' ? readPostalAddress(form) : null,
          reason: plan.reason,
        }),
        isUnderWay,
      );
    },
    completed: (transaction) => {
      if (!transaction) return undefined;
      AnalyticsTracker.trackWithdraw(plan.currencyAmount);
      return { type: 'wallet/OFFLINE_WITHDRAWAL_COMPLETED', transaction };
    },
    failed: { type: 'wallet/OFFLINE_WITHDRAWAL_ERROR' },
    reload: myCurrenciesAndTransactions(),
  });
