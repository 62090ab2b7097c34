import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { getPromoById, setInitialPromoData } from '@/state/dfs';
import { getHasClaimedPromoId, setDismissedPromoMap } from '@/state/native_popup';
import { useOnReturn } from '@/ui/hooks';

/**
 * Draws nothing: takes up the promotion that the link named through which the app was opened. The
 * code stays where the link has left it, so that a start without a network only puts this off.
 */
export function LinkedPromotionLoader() {
  const dispatch = useAppDispatch();
  const code = useAppSelector((state) => {
    const { promoCode } = state.onboarding.onboardingInstallParams ?? {};
    const isSettled =
      typeof promoCode !== 'string' ||
      !promoCode ||
      !!state.dfs.initialPromoData.promoId ||
      getHasClaimedPromoId(state, promoCode) ||
      state.nativePopup.dismissedPromoMap[promoCode];
    return isSettled ? undefined : promoCode;
  });

  const take = async () => {
    if (!code) return;
    const { data, errors_with_code: reasons } = await dispatch(getPromoById(code));
    // Under the code of the link it is remembered once it has been used.
    if (data) dispatch(setInitialPromoData({ ...data, promoId: code }));
    else if (reasons?.length) dispatch(setDismissedPromoMap(code));
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each code
  useEffect(() => {
    take();
  }, [code]);
  useOnReturn(take);
  return null;
}
