import type { Failure } from '@/core/api';
import type { Operation } from '@/core/store';
import { formatMoney, PAYMENT_TRANSACTION_ERROR_STATUS, toCents } from '@/rules/wallet';
import { findNew, type Made, makeOnce } from '@/state/make_once';
import { myCurrenciesAndTransactions } from './ledger';

interface OneWithdrawal<Ready, Result> {
  /** In dollars. */
  amount: number;
  /** Names where it goes: the same sum to another place is another withdrawal. */
  to: string;
  prepare?: () => Promise<Ready | Failure>;
  make: (ready: Ready) => Promise<Made<NoInfer<Result>>>;
}

/** Every withdrawal. None is paid out twice, and none beside one that may still be on its way. */
export const withdrawOnce =
  <Ready = undefined, Result extends object = object>({
    amount,
    to,
    ...steps
  }: OneWithdrawal<Ready, Result>): Operation<Promise<Made<Result>>> =>
  (dispatch, getState) => {
    const { readBefore, find } = findNew('transaction', 'reference_id', () => {
      const { currencyTransactionIds, currencyTransactionMap } = getState().wallet;
      return currencyTransactionIds
        .map((id) => currencyTransactionMap[id])
        .filter(
          ({ reference_action, currency_amount, status }) =>
            reference_action === 'withdrawal' &&
            toCents(currency_amount) === -toCents(amount) &&
            !PAYMENT_TRANSACTION_ERROR_STATUS.has(status),
        );
    });
    return dispatch(
      makeOnce({
        ...steps,
        name: 'withdrawal',
        details: [toCents(amount), to].join(),
        question: `Your ${formatMoney(amount)} may still be on its way. Send another?`,
        costsMoney: true,
        reload: myCurrenciesAndTransactions(),
        readBefore,
        find: (before) => find(before) as Result | undefined,
      }),
    );
  };
