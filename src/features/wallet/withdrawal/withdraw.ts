/*
 * Clears a withdrawal and then pays it out to a method that the user has saved. `withdraw` hands
 * `withdrawOnce` two steps: `prepare` runs the clearing, and `make` takes the location and client
 * IP and picks the card or the bank request. The clearing is exported because payouts to a new
 * bank go through it too.
 */
import type { Failure } from '@/core/api';
import type { Operation } from '@/core/store';
import {
  bankWithdraw,
  creditCardWithdraw,
  isCardLike,
  nameMethod,
  type PaymentMethod,
  withdrawOnce,
} from '@/state/wallet';
import { type Cleared, preparePayment } from '../road/prepare_payment';
import { findWithdrawalFault } from './check_withdrawal';
import { requireWithdrawable } from './require_withdrawable';

/** All that stands before a withdrawal, and where it is made from. */
export const clearWithdrawal =
  (amount: number): Operation<Promise<Failure | Cleared>> =>
  async (dispatch) => {
    const findFault = (balance?: number) => findWithdrawalFault(amount, balance);
    const { errors } = await dispatch(requireWithdrawable(findFault));
    if (errors) return { errors };
    const place = await dispatch(preparePayment('withdrawal', amount));
    // Without a location nothing is cleared. The single `error` becomes a list, or `['Error']` if
    // there is none, so that the result still reads as a failure.
    return place.location ? place : { errors: [place.error ?? 'Error'] };
  };

/** Pays out to a saved method, past all gates. */
export const withdraw =
  (amount: number, paymentMethod: PaymentMethod): Operation<Promise<Partial<Failure>>> =>
  (dispatch) =>
    dispatch(
      withdrawOnce({
        amount,
        method: nameMethod(paymentMethod),
        prepare: () => dispatch(clearWithdrawal(amount)),
        make({ location, clientIp }) {
          const plan = { currencyAmount: amount, paymentMethod, location };
          return isCardLike(paymentMethod)
            ? dispatch(creditCardWithdraw(plan))
            : dispatch(bankWithdraw({ ...plan, clientIp }));
        },
      }),
    );
