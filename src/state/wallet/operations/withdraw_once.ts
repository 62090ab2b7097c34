import type { Failure } from '@/core/api';
import type { Operation, RootState } from '@/core/store';
import { formatMoney, PAYMENT_TRANSACTION_ERROR_STATUS, toCents } from '@/rules/wallet';
import { makeOnce } from '@/state/make_once';
import { Duration } from '@/utils/duration';
import { getServerTime } from '@/utils/server_time';
import { myCurrenciesAndTransactions } from './ledger';

/** A withdrawal, and what the ledger held before it was first sent. */
interface Attempt {
  userId?: string;
  /** In dollars. */
  amount: number;
  to: string;
  ids: ReadonlySet<string>;
  time: number;
}

/** By user. Its answer was lost; it also counts for whoever leaves the form or signs out, and comes back. */
const unsettled = new Map<string | undefined, Attempt>();

/** The server's clock is known to about a second; nobody withdraws the same sum twice so soon. */
const TOLERANCE = Duration.seconds(5);
/** A request that hasn't arrived by then never will. */
const LONGEST_WAY = Duration.minutes(30);

const readUserId = ({ auth }: RootState) => auth.user?.user_id;

const begin = (state: RootState, amount: number, to: string): Attempt => ({
  userId: readUserId(state),
  amount,
  to,
  ids: new Set(state.wallet.currencyTransactionIds),
  time: getServerTime() - TOLERANCE,
});

function findUnsettled(state: RootState): Attempt | undefined {
  const lost = unsettled.get(readUserId(state));
  return lost && getServerTime() - lost.time < LONGEST_WAY ? lost : undefined;
}

const isMade = ({ wallet }: RootState, { amount, ids, time }: Attempt): boolean =>
  wallet.currencyTransactionIds.some((id) => {
    const { reference_action, currency_amount, created, status } =
      wallet.currencyTransactionMap[id];
    return (
      reference_action === 'withdrawal' &&
      toCents(currency_amount) === -toCents(amount) &&
      !PAYMENT_TRANSACTION_ERROR_STATUS.has(status) &&
      created >= time &&
      !ids.has(id)
    );
  });

/** Before another one is sent, it has to be known what has become of the lost one. */
const settle =
  (lost: Attempt): Operation<Promise<Partial<Failure>>> =>
  async (dispatch, getState) => {
    const { errors } = await dispatch(myCurrenciesAndTransactions());
    if (!isMade(getState(), lost)) return errors ? { errors, isLost: true } : {};
    const amount = formatMoney(lost.amount);
    return { errors: [`Your withdrawal of ${amount} is already on its way.`] };
  };

interface OneWithdrawal {
  /** In dollars. */
  amount: number;
  /** Names where it goes: the same sum to another place is another withdrawal. */
  to: string;
  make: () => Promise<Partial<Failure>>;
}

/**
 * Never pays out twice: after a lost answer it looks for the withdrawal in the ledger first.
 *
 *     request: () => dispatch(withdrawOnce({ amount, to, make })),
 */
export const withdrawOnce =
  ({ amount, to, make }: OneWithdrawal): Operation<Promise<Partial<Failure>>> =>
  async (dispatch, getState) => {
    const lost = findUnsettled(getState());
    const isAfterLoss = !!lost && toCents(lost.amount) === toCents(amount) && lost.to === to;
    if (lost && !isAfterLoss) {
      const failure = await dispatch(settle(lost));
      if (!failure.isLost) unsettled.delete(lost.userId);
      if (failure.errors) return failure;
    }
    const attempt = isAfterLoss ? lost : begin(getState(), amount, to);
    const result = await dispatch(
      makeOnce({
        isAfterLoss,
        reload: myCurrenciesAndTransactions(),
        isMade: () => isMade(getState(), attempt),
        make,
      }),
    );
    if (result.isLost) unsettled.set(attempt.userId, attempt);
    else unsettled.delete(attempt.userId);
    return result;
  };
