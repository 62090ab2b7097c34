import { AnalyticsTracker } from '@/core/analytics';
import type { Operation } from '@/core/store';
import { type DepositParams, openDeposit } from '@/features/wallet/open_deposit';
import { type PromoDetail, setInitialPromoData } from '@/state/dfs';
import { setClaimedPromoMap } from '@/state/native_popup';

/** Leads to a deposit that brings the promotion. */
export const claimWithDeposit =
  (
    promo: Pick<PromoDetail, 'type' | 'promoId' | 'amount'> & Partial<PromoDetail>,
    params: DepositParams = {},
  ): Operation<void> =>
  (dispatch, getState) => {
    dispatch(
      openDeposit({
        showCloseIcon: true,
        directNavigateToScreen: true,
        defaultPromoType: promo.type,
        defaultPromoCode: promo.promoId,
        defaultPromoAmount: promo.amount,
        defaultPromoHasAffiliateRedeemCode: !!promo.hasAffiliateRedeemCode,
        ...params,
      }),
    );
    // Whoever has to show who he is first may never come to the deposit.
    if (getState().wallet.userIsKYCDepositVerified !== false) {
      AnalyticsTracker.trackPressedPromo(promo.promoId);
    }
  };

/** A deposit with that promotion is made, however it was reached: the promotion is used up. */
export const settleClaim =
  (promoId: string): Operation<void> =>
  (dispatch) => {
    AnalyticsTracker.trackClaimedPromo(promoId);
    dispatch(setClaimedPromoMap(promoId));
    dispatch(forgetPromo(promoId));
  };

/** The user isn't offered any more what brought him in, if it was that one. */
export const forgetPromo =
  (promoId: string): Operation<void> =>
  (dispatch, getState) => {
    const held = getState().dfs.initialPromoData.promoId;
    // Codes may be typed in any case.
    if (held?.toUpperCase() === promoId.toUpperCase()) dispatch(setInitialPromoData({}));
  };
