/*
 * Loads the user's referral claims, stores how many there are as the number last viewed, and still
 * reports the number from before that visit.
 */
import { useState } from 'react';
import { type Operation, useAppSelector } from '@/core/store';
import {
  giveGetReferralClaims,
  type ReferralClaim,
  setGiveGetReferralCountLastViewed,
} from '@/state/dfs';
import { useLoadWhenMissing } from '@/ui/hooks';

const NONE: readonly ReferralClaim[] = [];

const loadClaims =
  (): Operation<ReturnType<ReturnType<typeof giveGetReferralClaims>>> => async (dispatch) => {
    const outcome = await dispatch(giveGetReferralClaims());
    const count = outcome.errors ? 0 : outcome.data.length;
    // An empty or failed answer leaves the stored number as it was, so a later visit can still
    // fall back on it.
    if (count > 0) dispatch(setGiveGetReferralCountLastViewed(count));
    return outcome;
  };

/** The friends whom the user has brought, and how many of them he knew of when he came. */
export function useReferrals() {
  const lastViewed = useAppSelector(({ dfs }) => dfs.giveGetReferralCountLastViewed);
  // Frozen at the first render, because loadClaims overwrites the stored number: with 2 stored and
  // 3 loaded, seenBefore stays 2 while count becomes 3.
  const [seenBefore] = useState(lastViewed);
  const { result, hasFailed, retry } = useLoadWhenMissing('referrals', (dispatch) =>
    dispatch(loadClaims()),
  );
  const claims = result && !result.errors ? result.data : NONE;
  return { claims, count: claims.length || seenBefore, seenBefore, hasFailed, retry };
}
