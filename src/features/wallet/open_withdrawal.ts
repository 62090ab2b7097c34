/*
 * Sends the user to the withdrawal screen by way of enterWithIdentity, handing it the stored
 * withdrawal flag, read at each dispatch, and the navigation as a callback.
 */
import type { Operation } from '@/core/store';
import { navigateMain } from '@/navigation';
import { enterWithIdentity } from './enter_with_identity';

const WITHDRAWAL = 'WalletWithdrawalScreen';

/** The way to a withdrawal. */
export const openWithdrawal = (): Operation<void> => (dispatch, getState) =>
  dispatch(
    enterWithIdentity({
      isVerified: getState().wallet.userIsKYCWithdrawalVerified,
      isWithdrawal: true,
      screen: WITHDRAWAL,
      open: () => navigateMain(WITHDRAWAL),
    }),
  );
