import type { Failure } from '@/core/api';
import type { Operation } from '@/core/store';
import { myWithdrawableCurrencies } from '@/state/wallet';

/**
 * Gives errors when `findFault` has a fault to name, for a balance or without one. An old balance
 * refuses nothing: it may have grown since.
 */
export const requireWithdrawable =
  (
    findFault: (withdrawable?: number) => string | undefined,
  ): Operation<Promise<Partial<Failure>>> =>
  async (dispatch, getState) => {
    const find = () => findFault(getState().wallet.withdrawable.USD);
    if (find() && !findFault()) {
      const { errors } = await dispatch(myWithdrawableCurrencies());
      if (errors) return { errors };
    }
    const fault = find();
    return fault ? { errors: [fault] } : {};
  };
