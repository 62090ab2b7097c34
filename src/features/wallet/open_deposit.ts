import type { Operation } from '@/core/store';
import { navigateMain } from '@/navigation';
import { enterWithIdentity } from './enter_with_identity';
import type { Payment } from './payment';

/** Where a deposit begins, and what it is for. The promotion's values stand alone in a link. */
export interface DepositParams
  extends Pick<Payment, 'minimumDeposit' | 'directNavigateToScreen' | 'onDepositComplete'> {
  showCloseIcon?: boolean;
  defaultPromoType?: string;
  defaultPromoCode?: string;
  defaultPromoAmount?: number;
  defaultPromoHasAffiliateRedeemCode?: boolean;
  /** The user has left without a deposit. */
  onClose?: () => void;
}

const DEPOSIT = 'WalletDepositScreen';

/** The way to a deposit from anywhere. */
export const openDeposit =
  (params: DepositParams = {}): Operation<void> =>
  (dispatch, getState) =>
    dispatch(
      enterWithIdentity({
        isVerified: getState().wallet.userIsKYCDepositVerified,
        screen: DEPOSIT,
        params,
        open: () => navigateMain(DEPOSIT, params),
      }),
    );
