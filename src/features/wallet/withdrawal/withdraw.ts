import type { Failure } from '@/core/api';
import type { Operation } from '@/core/store';
import {
  bankWithdraw,
  creditCardWithdraw,
  isCardLike,
  type PaymentMethod,
  withdrawOnce,
} from '@/state/wallet';
import { preparePayment } from '../road/prepare_payment';
import { findWithdrawalFault } from './check_withdrawal';
import { requireWithdrawable } from './require_withdrawable';

interface Withdrawal {
  /** In dollars. */
  amount: number;
  paymentMethod: PaymentMethod;
  isAfterLoss: boolean;
}

/** Pays out to a saved method, past all gates. */
export const withdraw =
  ({ amount, paymentMethod, isAfterLoss }: Withdrawal): Operation<Promise<Partial<Failure>>> =>
  async (dispatch) => {
    // After a lost answer the money may be gone from the balance because it is on its way.
    const findFault = (balance?: number) => findWithdrawalFault(amount, balance);
    const { errors } = isAfterLoss ? {} : await dispatch(requireWithdrawable(findFault));
    if (errors) return { errors };
    const { location, clientIp, error } = await dispatch(preparePayment('withdrawal', amount));
    if (!location) return { errors: [error ?? 'Error'] };

    const plan = { currencyAmount: amount, paymentMethod, location };
    const make = () =>
      isCardLike(paymentMethod)
        ? dispatch(creditCardWithdraw(plan))
        : dispatch(bankWithdraw({ ...plan, clientIp }));
    const { provider, type, label } = paymentMethod;
    return dispatch(withdrawOnce({ amount, to: [provider, type, label].join(), make }));
  };
