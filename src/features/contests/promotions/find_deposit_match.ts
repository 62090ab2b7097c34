import type { Operation } from '@/core/store';
import { isAllowDfs } from '@/state/preference';
import {
  getHasDeposited,
  getIsWalletPromoCodeValid,
  getLeagueSquadsPromoData,
  isPromoEligible,
} from '@/state/wallet';

export type DepositMatch = ReturnType<typeof getLeagueSquadsPromoData>;

export interface DepositMatchConditions {
  /** It waits until the user has used another promotion up. */
  checkIfClaimedOtherPromo?: boolean;
  /** It can't be closed, nor has it been. */
  disableClose?: boolean;
}

/** The deposit match that the platform has switched on, if this user may have it. */
export const findDepositMatch =
  (conditions: DepositMatchConditions = {}): Operation<Promise<DepositMatch | undefined>> =>
  async (dispatch, getState) => {
    const state = getState();
    const promo = getLeagueSquadsPromoData(state, {}, 'league_squad_deposit_match_promo');
    const { key, promoId, isFTD } = promo;
    const isClosed = !conditions.disableClose && state.nativePopup.dismissedPromoMap[key ?? ''];
    if (!key || isClosed || !isAllowDfs(state) || (isFTD && getHasDeposited(state))) return;

    const isEligible = async (code?: string) =>
      !!code && isPromoEligible(await dispatch(getIsWalletPromoCodeValid(code)));
    const other =
      conditions.checkIfClaimedOtherPromo &&
      getLeagueSquadsPromoData(state, {}, 'league_squad_promo').promoId;
    const [hasOther, isOpen] = await Promise.all([
      isEligible(other || undefined),
      isEligible(promoId),
    ]);
    return isOpen && !hasOther ? promo : undefined;
  };
