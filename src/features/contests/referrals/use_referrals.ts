import { useEffect, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store';
import {
  giveGetReferralClaims,
  type ReferralClaim,
  setGiveGetReferralCountLastViewed,
} from '@/state/dfs';

/** The friends whom the user has brought, and how many of them he knew of when he came. */
export function useReferrals() {
  const dispatch = useAppDispatch();
  const lastViewed = useAppSelector(({ dfs }) => dfs.giveGetReferralCountLastViewed);
  const [seenBefore] = useState(lastViewed);
  const [claims, setClaims] = useState<readonly ReferralClaim[]>([]);
  useEffect(() => {
    let isWanted = true;
    dispatch(giveGetReferralClaims()).then((outcome) => {
      if (!isWanted || outcome.errors || outcome.data.length === 0) return;
      setClaims(outcome.data);
      dispatch(setGiveGetReferralCountLastViewed(outcome.data.length));
    });
    return () => {
      isWanted = false;
    };
  }, [dispatch]);
  return { claims, count: claims.length || seenBefore, seenBefore };
}
