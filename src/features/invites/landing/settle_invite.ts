import { NAVIGATION_TYPE } from '@/constants/navigation_types';
import type { AppDispatch, Operation } from '@/core/store';
import { resetMain } from '@/navigation';
import { clearReferringBranchData, type ReferringParams, setIsPicksInvite } from '@/state/branch';
import { redeemCode } from '@/state/invite';
import { acceptOptIn } from '@/state/league';
import { setSelectedNav, setSelectedNavCallbackScreen } from '@/state/native_nav';
import { setShowInvitedLeagueModal } from '@/state/native_ui';
import { setOnboardingInstallParams } from '@/state/onboarding';
import { findInvitationKind, type InvitationKind } from './kinds';

export interface Ending {
  /** Marks a league that the invitation leads to as just joined. */
  isFromJoin?: boolean;
  /** Runs once nothing of the invitation is left on screen. */
  onDone?: () => void;
}

type Selection = (dispatch: AppDispatch, invite: ReferringParams, isFromJoin: boolean) => void;

/** Where each kind of invitation leads. */
const DESTINATIONS: Record<InvitationKind, Selection> = {
  draft(dispatch, { draft_id: draftId, sport = 'nfl', name }) {
    dispatch(setSelectedNavCallbackScreen('DraftboardScreen', { draftId, sport }));
    dispatch(setSelectedNav(NAVIGATION_TYPE.DRAFTBOARDS, '', { sport, name }));
  },
  channel(dispatch, invite) {
    dispatch(setSelectedNav(NAVIGATION_TYPE.CHANNEL, String(invite.channel_id)));
  },
  picks(dispatch, _, isFromJoin) {
    const data = { sport: 'lounge' };
    dispatch(setSelectedNav(NAVIGATION_TYPE.SOLO_OVER_UNDER, '', data, isFromJoin));
  },
  league(dispatch, invite, isFromJoin) {
    dispatch(setShowInvitedLeagueModal(true));
    dispatch(setSelectedNav(NAVIGATION_TYPE.LEAGUE, String(invite.league_id), {}, isFromJoin));
  },
  friend(dispatch, { user_id: userId }) {
    dispatch(setSelectedNav(NAVIGATION_TYPE.FRIENDS, userId ? String(userId) : ''));
  },
};

export function openInvited(dispatch: AppDispatch, invite: ReferringParams, isFromJoin = true) {
  const kind = findInvitationKind(invite);
  if (kind) DESTINATIONS[kind](dispatch, invite, isFromJoin);
}

/** The picks take up the promotion that came along, and ask where the user is, unless they know. */
const prepareForPicks =
  ({ promo }: ReferringParams): Operation<void> =>
  (dispatch, getState) => {
    const { onboarding, nativePopup } = getState();
    if (promo) {
      const params = { ...onboarding.onboardingInstallParams, promoCode: String(promo) };
      dispatch(setOnboardingInstallParams(params));
    }
    if (nativePopup.dismissedMap.locationCheckVerified) dispatch(setIsPicksInvite(false));
  };

/** Acts on the link that opened the app. The signed-in screens show once none is left. */
export function settleInvite({ isFromJoin = true, onDone }: Ending): Operation<Promise<void>> {
  return async (dispatch, getState) => {
    const { referringParams, acceptedRulesOf } = getState().branch;
    let invite = referringParams;
    const { code } = invite;
    // A draft board is looked at first, and joined from there.
    if (code && invite.type !== 'draft_invite') {
      const tellWhy = (errors: string[]) =>
        resetMain('InviteErrorScreen', { errors, onClose: onDone });
      const accepted = acceptedRulesOf ? await dispatch(acceptOptIn(acceptedRulesOf)) : undefined;
      if (accepted?.errors) return tellWhy(accepted.errors);
      const { errors, invite: redeemed } = await dispatch(redeemCode(code));
      if (errors) return tellWhy(errors);
      // Some links hold nothing but the code, and no link can name another league than its code's.
      if (redeemed) {
        const { type_id: id, metadata } = redeemed;
        const type = redeemed.type as ReferringParams['type'];
        invite = { ...invite, ...metadata, ...(type === 'friend_invite' && { user_id: id }), type };
      }
    }
    // The picks are open to everybody, also without a code.
    const leadsToPicks = findInvitationKind(invite) === 'picks';
    if (leadsToPicks) dispatch(prepareForPicks(invite));
    if (code || leadsToPicks) openInvited(dispatch, invite, isFromJoin);
    if (Object.keys(invite).length > 0) dispatch(clearReferringBranchData());
    onDone?.();
  };
}
