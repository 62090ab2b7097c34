/*
 * Reads the user's balances, in full or only the withdrawable part, and keeps each variant in an
 * entry of its own. Both keys begin alike, so one invalidation reaches both.
 */
import { ApiClient, field, prepareQuery } from '@/core/api';
import type { ById } from '@/utils/records';
import { type DataOptions, describeQuery, inMinutes, useServiceData } from './service_query';

/** Kind of currency → amount. */
export type WalletCurrency = ById<number>;

interface BalanceOptions {
  withdrawableOnly?: boolean;
}

type Answer = { my_currencies?: WalletCurrency };

/**
 * Query keys match by their beginning: this one covers the entries ending in `{ withdrawableOnly:
 * false }` and `{ withdrawableOnly: true }`.
 */
const CURRENCIES_KEY = ['wallet', 'currencies'];

/**
 * Leaving the flag out gives the same key as false, so both share one entry.
 */
const getMyCurrenciesKey = (withdrawableOnly = false) => [...CURRENCIES_KEY, { withdrawableOnly }];

const getMyCurrencies = ({ withdrawableOnly = false }: BalanceOptions = {}) =>
  describeQuery(
    getMyCurrenciesKey(withdrawableOnly),
    prepareQuery('my_currencies', {
      my_currencies: field<WalletCurrency>('my_currencies', {
        withdrawable_only: ['Boolean', withdrawableOnly],
      }),
    }),
    inMinutes(1),
  );

/**
 * Undefined when the answer has no such field; callers must allow for that.
 */
const pickCurrencies = ({ my_currencies }: Answer) => my_currencies;

function useMyCurrencies(
  balance?: BalanceOptions,
  options?: DataOptions<Answer, WalletCurrency | undefined>,
) {
  return useServiceData(getMyCurrencies(balance), pickCurrencies, options);
}

/** The user's balances: all of them, or the part that may be withdrawn. */
export const WalletService = {
  Cache: {
    Keys: { getMyCurrenciesKey },
    /** Screens that show either balance fetch it again. */
    invalidateCurrenciesCacheKeys: () =>
      ApiClient.Client.invalidateQueries({ queryKey: CURRENCIES_KEY }),
  },
  QueryGenerators: { getMyCurrencies },
  Hooks: { useMyCurrencies },
};
