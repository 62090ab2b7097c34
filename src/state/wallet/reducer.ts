import isDeepEqual from 'fast-deep-equal';
import type { Failure } from '@/core/api';
import { type Change, createReducer } from '@/core/store';
import { getUniqueCurrencyTransactionId } from '@/rules/wallet/transaction_id';
import type { ById } from '@/utils/records';
import { UNEXPLAINED } from './operations/answers';
import type {
  CurrencyTransaction,
  IdentityVerification,
  PaymentMethod,
  PaymentPageAddress,
  WalletBalances,
  WalletCurrency,
  WalletRecord,
} from './types';

export interface WalletState extends WalletBalances {
  /** Oldest first; the ledger is newest first. */
  unclearedTransactionIds: readonly string[];
  currencyTransactionIds: readonly string[];
  /** All that are held, by `getUniqueCurrencyTransactionId`. */
  currencyTransactionMap: ById<CurrencyTransaction>;
  paymentMethods: readonly PaymentMethod[];
  /** Missing until the first answer about the user's identity. */
  userIsKYCDepositVerified?: boolean;
  userIsKYCWithdrawalVerified?: boolean;
  userProfile: IdentityVerification;
  hasFetchedUserProfile: boolean;
  /** Transactions are confirmed by fingerprint or face on this device. */
  biometricsEnabled: boolean;
  hasPressedInstantBankTransfer: boolean;
}

interface Deposit {
  deposit: PaymentPageAddress;
}

interface Profile {
  userProfile?: IdentityVerification | null;
}

declare module '@/core/store/types' {
  interface RootState {
    wallet: WalletState;
  }
  interface ActionPayloads {
    'wallet/GET_MY_CURRENCIES_COMPLETED': { currencies?: WalletCurrency };
    'wallet/GET_MY_WITHDRAWABLE_CURRENCIES_COMPLETED': { currencies?: WalletCurrency };
    'wallet/GET_MY_CURRENCIES_AND_TRANSACTIONS_COMPLETED': { data?: WalletRecord };
    'wallet/GET_MY_CURRENCY_TRANSACTIONS_COMPLETED': {
      transactions?: readonly (CurrencyTransaction | null)[];
    };
    'wallet/GET_MY_CURRENCY_TRANSACTION_BY_REFERENCE_COMPLETED': {
      transaction: CurrencyTransaction;
    };
    'wallet/GET_PROMO_TRANSACTIONS_BY_PARENT_REFERENCE_COMPLETED': {
      transactions: readonly CurrencyTransaction[];
    };
    'wallet/ON_CURRENCIES_UPDATED': { currencyMap?: WalletCurrency };
    'wallet/ON_CURRENCY_TRANSACTION_UPDATED': { transaction?: CurrencyTransaction };

    'wallet/GET_DEPOSIT_URL_COMPLETED': Deposit;
    'wallet/GET_CC_DEPOSIT_URL_COMPLETED': Deposit;
    'wallet/GET_NON_BANK_DEPOSIT_URL_COMPLETED': Deposit;
    'wallet/GET_APPLE_PAY_DEPOSIT_URL_COMPLETED': Deposit;
    'wallet/GET_IS_WALLET_PROMO_CODE_VALID_COMPLETED': {
      data: { is_eligible_for_promo?: boolean };
    };
    'wallet/GET_WALLET_PROMO_TYPE_COMPLETED': { promoType: unknown };
    'wallet/CLAIM_PROMO_COMPLETED': { promoId: string; leagueId?: string };

    'wallet/BANK_WITHDRAWAL_COMPLETED': { transaction: CurrencyTransaction };
    'wallet/CC_WITHDRAWAL_COMPLETED': { transaction: CurrencyTransaction };
    'wallet/OFFLINE_WITHDRAWAL_COMPLETED': { transaction: CurrencyTransaction };
    'wallet/GET_BANK_WITHDRAW_URL_COMPLETED': {
      url: string;
      transactionMetadata: Pick<
        CurrencyTransaction,
        'reference_action' | 'reference_id' | 'reference_type'
      >;
    };

    'wallet/GET_MY_PAYMENT_METHODS_COMPLETED': { paymentMethods?: readonly PaymentMethod[] };
    'wallet/ON_DELETE_PAYMENT_METHOD_COMPLETED': { method: PaymentMethod };
    'wallet/GET_MY_VERIFICATION_SUCCESS': Profile;
    'wallet/GET_MY_VERIFICATION_ERROR': Failure;
    'wallet/ON_USER_VERIFICATION_COMPLETED': Profile;
    'wallet/ON_USER_VERIFICATION_ERROR': Failure;
    'wallet/ON_STATEMENT_GENERATION_COMPLETED': { statementUrl: string };

    'wallet/SET_BIOMETRICS_ENABLED': { enabled: boolean };
    'wallet/SET_HAS_PRESSED_INSTANT_BANK_TRANSFER': object;
  }
}

export const initialState: WalletState = {
  currencies: {},
  withdrawable: {},
  non_withdrawable: {},
  uncleared: {},
  unclearedTransactionIds: [],
  currencyTransactionIds: [],
  currencyTransactionMap: {},
  paymentMethods: [],
  userProfile: {},
  hasFetchedUserProfile: false,
  biometricsEnabled: false,
  hasPressedInstantBankTransfer: false,
};

type Transactions = readonly (CurrencyTransaction | null)[];

const indexTransactions = (transactions: Transactions = []): ById<CurrencyTransaction> =>
  Object.fromEntries(
    transactions.flatMap((transaction) =>
      transaction ? [[getUniqueCurrencyTransactionId(transaction), transaction]] : [],
    ),
  );

/** Of two entries of one time, the one that stood first stays so. */
function sortIds(ids: readonly string[], map: ById<CurrencyTransaction>, order: 1 | -1): string[] {
  return [...new Set(ids)].sort((one, other) => order * (map[one].created - map[other].created));
}

/** An answer leaves out what there is nothing of, and so differs from none. */
const withDollars = (currencies?: WalletCurrency): WalletCurrency => ({ USD: 0, ...currencies });

function replaceLedger({ transactions, uncleared_transactions, ...balances }: WalletRecord) {
  const ledger = indexTransactions(transactions);
  const uncleared = indexTransactions(uncleared_transactions);
  return {
    currencies: withDollars(balances.currencies),
    withdrawable: withDollars(balances.withdrawable),
    non_withdrawable: withDollars(balances.non_withdrawable),
    uncleared: withDollars(balances.uncleared),
    currencyTransactionMap: { ...ledger, ...uncleared },
    currencyTransactionIds: sortIds(Object.keys(ledger), ledger, -1),
    unclearedTransactionIds: sortIds(Object.keys(uncleared), uncleared, 1),
  };
}

function addToLedger(held: WalletState, transactions: Transactions) {
  const added = indexTransactions(transactions);
  const map = { ...held.currencyTransactionMap, ...added };
  const ids = [...held.currencyTransactionIds, ...Object.keys(added)];
  return { currencyTransactionMap: map, currencyTransactionIds: sortIds(ids, map, -1) };
}

const takeProfile: Change<WalletState, 'wallet/GET_MY_VERIFICATION_SUCCESS'> = (
  _,
  { userProfile },
) => ({
  userProfile: userProfile ?? {},
  hasFetchedUserProfile: true,
  userIsKYCDepositVerified: true,
  userIsKYCWithdrawalVerified: userProfile?.national_id_verification !== null,
});

/**
 * Only who has no profile on the platform, or is refused one, counts as unverified. Without an answer
 * nobody knows, and what was known still holds.
 */
const countAsUnverified = (_: WalletState, { errors, errors_with_code: reasons }: Failure) =>
  errors.includes(UNEXPLAINED) || reasons?.length
    ? {
        hasFetchedUserProfile: true,
        userIsKYCDepositVerified: false,
        userIsKYCWithdrawalVerified: false,
      }
    : undefined;

export const reducer = createReducer(initialState, {
  'wallet/GET_MY_CURRENCIES_COMPLETED': (held, { currencies }) =>
    currencies && { currencies: withDollars({ ...held.currencies, ...currencies }) },
  'wallet/GET_MY_WITHDRAWABLE_CURRENCIES_COMPLETED': ({ withdrawable }, { currencies }) =>
    currencies && { withdrawable: withDollars({ ...withdrawable, ...currencies }) },
  'wallet/ON_CURRENCIES_UPDATED': ({ currencies }, { currencyMap }) =>
    currencyMap && { currencies: { ...currencies, ...currencyMap } },

  'wallet/GET_MY_CURRENCIES_AND_TRANSACTIONS_COMPLETED': (_, { data }) =>
    data && replaceLedger(data),
  'wallet/GET_MY_CURRENCY_TRANSACTIONS_COMPLETED': (held, { transactions }) =>
    transactions && addToLedger(held, transactions),
  'wallet/ON_CURRENCY_TRANSACTION_UPDATED': (held, { transaction }) =>
    transaction && addToLedger(held, [transaction]),

  'wallet/GET_MY_PAYMENT_METHODS_COMPLETED': (_, { paymentMethods }) =>
    paymentMethods && { paymentMethods },
  'wallet/ON_DELETE_PAYMENT_METHOD_COMPLETED': ({ paymentMethods }, { method }) => ({
    paymentMethods: paymentMethods.filter((one) => !isDeepEqual(one, method)),
  }),
  'wallet/GET_MY_VERIFICATION_SUCCESS': takeProfile,
  'wallet/ON_USER_VERIFICATION_COMPLETED': takeProfile,
  'wallet/GET_MY_VERIFICATION_ERROR': countAsUnverified,
  'wallet/ON_USER_VERIFICATION_ERROR': countAsUnverified,

  'wallet/SET_BIOMETRICS_ENABLED': (_, { enabled }) => ({ biometricsEnabled: enabled }),
  'wallet/SET_HAS_PRESSED_INSTANT_BANK_TRANSFER': () => ({ hasPressedInstantBankTransfer: true }),
  // The session is over, though nobody has signed out.
  'error/API_ERROR_401': () => initialState,
});
