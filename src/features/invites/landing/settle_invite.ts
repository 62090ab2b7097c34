import { NAVIGATION_TYPE } from '@/constants/navigation_types';
import type { AppDispatch, Operation } from '@/core/store';
import { resetMain } from '@/navigation';
import { clearReferringBranchData, type ReferringParams } from '@/state/branch';
import { useCode as redeemCode } from '@/state/invite';
import { acceptOptIn } from '@/state/league';
import { setSelectedNav, setSelectedNavCallbackScreen } from '@/state/native_nav';
import { setShowInvitedLeagueModal } from '@/state/native_ui';
import { findInvitationKind, type InvitationKind } from './kinds';

export interface Ending {
  /** Marks a league that the invitation leads to as just joined. */
  isFromJoin?: boolean;
  /** Runs once nothing of the invitation is left on screen. */
  onDone?: () => void;
}

type Selection = (dispatch: AppDispatch, invite: ReferringParams, isFromJoin: boolean) => void;

/** Where each kind of invitation leads. */
const DESTINATIONS: Partial<Record<InvitationKind, Selection>> = {
  draft(dispatch, { draft_id: draftId, sport = 'nfl', name }) {
    dispatch(setSelectedNavCallbackScreen('DraftboardScreen', { draftId, sport }));
    dispatch(setSelectedNav(NAVIGATION_TYPE.DRAFTBOARDS, '', { sport, name }));
  },
  channel(dispatch, invite) {
    dispatch(setSelectedNav(NAVIGATION_TYPE.CHANNEL, String(invite.channel_id)));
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
  if (kind) DESTINATIONS[kind]?.(dispatch, invite, isFromJoin);
}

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
    if (code) openInvited(dispatch, invite, isFromJoin);
    if (Object.keys(invite).length > 0) dispatch(clearReferringBranchData());
    onDone?.();
  };
}
