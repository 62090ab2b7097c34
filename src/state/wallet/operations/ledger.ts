import { ApiClient, ApiClientError, type Failure } from '@/core/api';
import { WalletService } from '@/core/services';
import { serverOperation, storeAction } from '@/core/store';
import * as requests from '../requests';
import type { CurrencyTransaction, TransactionReference, WalletCurrency } from '../types';
import { givenOnly, requireAnswer, UNEXPLAINED } from './answers';

const readBalance = async (withdrawableOnly: boolean) => {
  try {
    const entry = await ApiClient.query(
      WalletService.QueryGenerators.getMyCurrencies({ withdrawableOnly }),
    );
    return { data: entry.data.my_currencies };
  } catch (failure) {
    if (!(failure instanceof ApiClientError)) throw failure;
    return { errors: failure.error.errors };
  }
};

export const myCurrencies = () =>
  serverOperation({
    request: () => readBalance(false),
    completed: (currencies) => ({ type: 'wallet/GET_MY_CURRENCIES_COMPLETED', currencies }),
    failed: { type: 'wallet/GET_MY_CURRENCIES_ERROR' },
  });

export const myWithdrawableCurrencies = () =>
  serverOperation({
    request: () => readBalance(true),
    completed: (currencies) => ({
      type: 'wallet/GET_MY_WITHDRAWABLE_CURRENCIES_COMPLETED',
      currencies,
    }),
    failed: { type: 'wallet/GET_MY_WITHDRAWABLE_CURRENCIES_ERROR' },
  });

/** All balances and the newest part of the ledger, in place of what is held. */
export const myCurrenciesAndTransactions = (limit = 100, offset = 0) =>
  serverOperation({
    request: () =>
      requireAnswer(
        requests.walletRequest({ transactions_limit: limit, transactions_offset: offset }),
      ),
    completed: (data) => {
      WalletService.Cache.invalidateCurrenciesCacheKeys();
      return { type: 'wallet/GET_MY_CURRENCIES_AND_TRANSACTIONS_COMPLETED', data };
    },
    failed: { type: 'wallet/GET_MY_CURRENCIES_AND_TRANSACTIONS_ERROR' },
  });

/** A further part of the ledger. */
export const myCurrencyTransactions = (page: { limit?: number; offset?: number } = {}) =>
  serverOperation({
    request: () => requireAnswer(requests.transactionsRequest(givenOnly(page))),
    completed: (transactions) => ({
      type: 'wallet/GET_MY_CURRENCY_TRANSACTIONS_COMPLETED',
      transactions,
    }),
    failed: { type: 'wallet/GET_MY_CURRENCY_TRANSACTIONS_ERROR' },
  });

const askAbout =
  <Answer>(request: (reference: ReturnType<typeof toWire>) => Promise<{ data?: Answer }>) =>
  async (reference: Partial<TransactionReference>) => {
    const { referenceId, referenceAction, referenceType } = reference;
    return referenceId && referenceAction && referenceType
      ? requireAnswer(request(toWire({ referenceId, referenceAction, referenceType })))
      : { errors: ['Invalid parameters'] };
  };

const toWire = (reference: TransactionReference) => ({
  reference_id: reference.referenceId,
  reference_action: reference.referenceAction,
  reference_type: reference.referenceType,
});

const findTransaction = askAbout(requests.transactionRequest);
const findPromoTransactions = askAbout(requests.promoTransactionsRequest);

export const myCurrencyTransactionByReference = (reference: Partial<TransactionReference>) =>
  serverOperation({
    request: () => findTransaction(reference),
    completed: (transaction) =>
      transaction && {
        type: 'wallet/GET_MY_CURRENCY_TRANSACTION_BY_REFERENCE_COMPLETED',
        transaction,
      },
    failed: { type: 'wallet/GET_MY_CURRENCY_TRANSACTION_BY_REFERENCE_ERROR' },
  });

/** The server has looked, and there is none. After any other failure it may exist all the same. */
export const isTransactionMissing = ({ errors }: Partial<Failure>): boolean =>
  errors?.[0] === UNEXPLAINED;

/** What promotions have added to a deposit. */
export const getPromoTransactionsByParentReference = (reference: Partial<TransactionReference>) =>
  serverOperation({
    request: () => findPromoTransactions(reference),
    completed: (transactions = []) => ({
      type: 'wallet/GET_PROMO_TRANSACTIONS_BY_PARENT_REFERENCE_COMPLETED',
      transactions,
    }),
    failed: { type: 'wallet/GET_PROMO_TRANSACTIONS_BY_PARENT_REFERENCE_ERROR' },
  });

export function onCurrenciesUpdated(currencyMap: WalletCurrency) {
  WalletService.Cache.invalidateCurrenciesCacheKeys();
  return storeAction({ type: 'wallet/ON_CURRENCIES_UPDATED', currencyMap });
}

export const onCurrencyTransactionUpdated = (transaction: CurrencyTransaction) =>
  storeAction({ type: 'wallet/ON_CURRENCY_TRANSACTION_UPDATED', transaction });
