/*
 * Looks up whether a payment has gone through, either by its reference or by searching the user's
 * refreshed transactions. An empty result means that none was found, while errors mean that the
 * question stays open.
 */
import type { Failure } from '@/core/api';
import type { Operation } from '@/core/store';
import { toCents } from '@/rules/wallet';
import {
  type CurrencyTransaction,
  isTransactionMissing,
  myCurrenciesAndTransactions,
  myCurrencyTransactionByReference,
} from '@/state/wallet';
import type { Payment } from '../payment';

/** What a page has paid since it opened, for one that can't tell any more. Nothing while it hasn't. */
export const findMadePayment =
  (
    { amount, reference }: Payment,
    openedAt: number,
  ): Operation<Promise<{ transaction?: CurrencyTransaction } & Partial<Failure>>> =>
  async (dispatch, getState) => {
    if (reference) {
      const outcome = await dispatch(myCurrencyTransactionByReference(reference));
      return isTransactionMissing(outcome) ? {} : outcome;
    }
    const { errors } = await dispatch(myCurrenciesAndTransactions());
    if (errors) return { errors };
    // Read only after the request has succeeded, so that the search sees the refreshed list.
    const { currencyTransactionIds: ids, currencyTransactionMap: transactions } = getState().wallet;
    // With openedAt 1000, a deposit created at 999 is passed over and one at 1000 counts.
    const transaction = ids
      .map((id) => transactions[id])
      .find(
        ({ created, currency_amount, reference_action }) =>
          reference_action === 'deposit' &&
          created >= openedAt &&
          toCents(currency_amount) === toCents(amount),
      );
    return { transaction };
  };
