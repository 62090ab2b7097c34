import type { Failure } from '@/core/api';
import { type Operation, type RootState, useAppSelector } from '@/core/store';
import { isAllowDfs } from '@/state/preference';
import {
  getHasDeposited,
  getIsWalletPromoCodeValid,
  getLeagueSquadsPromoData,
  isPromoEligible,
  isPromoRefused,
} from '@/state/wallet';
import { useLoadWhenMissing } from '@/ui/hooks';

export type DepositMatch = ReturnType<typeof getLeagueSquadsPromoData>;

export interface DepositMatchConditions {
  /** It waits until the user has used another promotion up. */
  checkIfClaimedOtherPromo?: boolean;
  /** It can't be closed, nor has it been. */
  disableClose?: boolean;
}

/** The deposit match that the platform has switched on, unless the user has closed or used it. */
function selectOffer(
  state: RootState,
  { disableClose }: DepositMatchConditions,
): DepositMatch | undefined {
  const promo = getLeagueSquadsPromoData(state, {}, 'league_squad_deposit_match_promo');
  const { key, isFTD } = promo;
  const isClosed = !disableClose && state.nativePopup.dismissedPromoMap[key ?? ''];
  if (!key || isClosed || !isAllowDfs(state) || (isFTD && getHasDeposited(state))) return undefined;
  return promo;
}

/** Without an answer nobody knows whether this user may have it. */
export const checkDepositMatch =
  (
    conditions: DepositMatchConditions,
  ): Operation<Promise<Partial<Failure> & { promo?: DepositMatch }>> =>
  async (dispatch, getState) => {
    const promo = selectOffer(getState(), conditions);
    if (!promo) return {};
    const other =
      conditions.checkIfClaimedOtherPromo &&
      getLeagueSquadsPromoData(getState(), {}, 'league_squad_promo').promoId;
    const answers = await Promise.all(
      [promo.promoId, other].map((code) => code && dispatch(getIsWalletPromoCodeValid(code))),
    );
    const [isOpen, hasOther] = answers.map((answer) => !!answer && isPromoEligible(answer));
    const errors = answers.flatMap((answer) =>
      answer && !isPromoEligible(answer) && !isPromoRefused(answer) ? (answer.errors ?? []) : [],
    );
    return errors.length > 0 ? { errors } : { promo: isOpen && !hasOther ? promo : undefined };
  };

export const findDepositMatch =
  (conditions: DepositMatchConditions = {}): Operation<Promise<DepositMatch | undefined>> =>
  async (dispatch) =>
    (await dispatch(checkDepositMatch(conditions))).promo;

/** The same in a view, which may be drawn before it is known what the platform has switched on. */
export function useDepositMatch(conditions: DepositMatchConditions, isWanted: boolean) {
  const offer = useAppSelector((state) => selectOffer(state, conditions));
  const { result } = useLoadWhenMissing(
    `deposit match ${offer?.promoId} ${!!conditions.checkIfClaimedOtherPromo}`,
    (dispatch) => dispatch(checkDepositMatch(conditions)),
    isWanted && !!offer,
  );
  return result?.promo;
}
