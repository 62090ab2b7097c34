import { useMemo } from 'react';
import { type Operation, useAppSelector } from '@/core/store';
import { getLocation, requestPermission } from '@/state/location';
import { getApprovedEntitlements, type Mini } from '@/state/mini';
import { myUserProfile } from '@/state/wallet';
import { useLoadWhenMissing } from '@/ui/hooks';
import { listGranted, type ResolvedEntitlements, resolveEntitlements } from './entitlements';

/** Asks for permission if need be. Without it, nothing happens. */
export const locateForMini = (): Operation<Promise<unknown>> => async (dispatch) => {
  const { permission } = await dispatch(requestPermission({ isSkipAnalytics: true }));
  return permission === 'GRANTED' ? dispatch(getLocation()) : undefined;
};

/** What the user has granted the mini. Data that isn't there yet is fetched, and follows. */
export function useEntitlements(mini: Mini | undefined): ResolvedEntitlements {
  const approved = useAppSelector((state) => getApprovedEntitlements(state, mini));
  const user = useAppSelector((state) => state.auth.user);
  const wallet = useAppSelector((state) => state.wallet.userProfile);
  const hasProfile = useAppSelector((state) => state.wallet.hasFetchedUserProfile);
  const location = useAppSelector((state) => state.location.location);

  const granted = useMemo(() => listGranted(mini, approved), [mini, approved]);
  const needs = (kind: string) => granted.some((entitlement) => entitlement.startsWith(kind));
  // All views of a mini ask together, and again when the user grants something else.
  const asker = `${mini?.id} ${granted}`;
  useLoadWhenMissing(
    `wallet profile for ${asker}`,
    (dispatch) => dispatch(myUserProfile()),
    needs('wallet:') && !hasProfile,
  );
  useLoadWhenMissing(
    `location for ${asker}`,
    (dispatch) => dispatch(locateForMini()),
    needs('location:') && !location,
  );

  return useMemo(
    () => resolveEntitlements(granted, { user, wallet, location }),
    [granted, user, wallet, location],
  );
}
