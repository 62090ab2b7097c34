import type { Failure } from '@/core/api';
import type { Operation } from '@/core/store';
import { formatMoney, PAYMENT_TRANSACTION_ERROR_STATUS, toCents } from '@/rules/wallet';
import { type Made, makeOnce } from '@/state/make_once';
import { Duration } from '@/utils/duration';
import { getServerTime } from '@/utils/server_time';
import { myCurrenciesAndTransactions } from './ledger';

/** The server's clock is known to about a second; nobody withdraws the same sum twice so soon. */
const TOLERANCE = Duration.seconds(5);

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
  (dispatch, getState) =>
    dispatch(
      makeOnce({
        ...steps,
        name: 'withdrawal',
        details: [toCents(amount), to].join(),
        question: `Your ${formatMoney(amount)} may still be on its way. Send another?`,
        costsMoney: true,
        readBefore: () => ({
          ids: getState().wallet.currencyTransactionIds,
          time: getServerTime() - TOLERANCE,
        }),
        reload: myCurrenciesAndTransactions(),
        find({ ids, time }) {
          const { currencyTransactionIds, currencyTransactionMap } = getState().wallet;
          const isMade = currencyTransactionIds.some((id) => {
            const { reference_action, currency_amount, created, status } =
              currencyTransactionMap[id];
            return (
              reference_action === 'withdrawal' &&
              toCents(currency_amount) === -toCents(amount) &&
              !PAYMENT_TRANSACTION_ERROR_STATUS.has(status) &&
              created >= time &&
              !ids.includes(id)
            );
          });
          return isMade ? ({} as Result) : undefined;
        },
      }),
    );
