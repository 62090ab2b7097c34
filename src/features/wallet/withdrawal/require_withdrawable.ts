import type { Failure } from '@/core/api';
import type { Operation } from '@/core/store';
import { myWithdrawableCurrencies } from '@/state/wallet';
import { findWithdrawalFault } from './check_withdrawal';

/** Gives errors when so much can't be withdrawn. An old balance refuses none: it may have grown since. */
export const requireWithdrawable =
  (amount: number, balanceText?: string): Operation<Promise<Partial<Failure>>> =>
  async (dispatch, getState) => {
    const findFault = () =>
      findWithdrawalFault(amount, getState().wallet.withdrawable.USD, balanceText);
    if (findFault() && !findWithdrawalFault(amount, undefined)) {
      const { errors } = await dispatch(myWithdrawableCurrencies());
      if (errors) return { errors };
    }
    const fault = findFault();
    return fault ? { errors: [fault] } : {};
  };
