/*
 * Turns the session, the deep-link params, the onboarding flag and the open legal agreements into
 * the flags that choose the root's screens. The conditions build on each other: an invitation
 * hides even a valid session, and a signed-in user passes onboarding, then the agreements, before
 * the main screens show.
 */
import { createSelector } from 'reselect';
import type { RootState } from '@/core/store';
import { getRequiredLegalAgreements } from '@/state/legal';
import { isInvitedToPicks } from '@/state/preference';

/** Which group of screens fills the window. */
export const getRootNavigatorState = createSelector(
  [
    (state: RootState) => state.auth.user?.user_id,
    (state: RootState) => state.auth.token,
    (state: RootState) => state.branch.referringParams,
    (state: RootState) => state.onboarding.isShowInviteContactsOnboading,
    isInvitedToPicks,
    (state: RootState) => getRequiredLegalAgreements(state).length > 0,
  ],
  (userId, token, referringParams, isOnboarding, isPicksInvite, hasAgreementsToAccept) => {
    // Empty params mean no invitation, and a link of type 'conversion_deep_link' does not count as
    // one either.
    const isInvited =
      Object.keys(referringParams).length > 0 && referringParams.type !== 'conversion_deep_link';
    // Needs both token and user id; with neither this nor an invitation, all six flags are false.
    const isSignedIn = !isInvited && !!token && !!userId;
    const isPastOnboarding = isSignedIn && !isOnboarding;
    return {
      isShowInviteScreens: isInvited,
      isShowLoggedInScreens: isSignedIn,
      isShowNewUserOnboadingScreens: isSignedIn && isOnboarding,
      hasRequiredLegalAgreements: isPastOnboarding && hasAgreementsToAccept,
      isShowLocationCheck: isPastOnboarding && !hasAgreementsToAccept && isPicksInvite,
      isShowMainNavigatorScreens: isPastOnboarding && !hasAgreementsToAccept,
    };
  },
);
