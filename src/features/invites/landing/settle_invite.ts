import { NAVIGATION_TYPE } from '@/constants/navigation_types';
import type { AppDispatch, Operation } from '@/core/store';
import { resetMain } from '@/navigation';
import { clearReferringBranchData, type ReferringParams } from '@/state/branch';
import { useCode as redeemCode } from '@/state/invite';
import { setSelectedNav, setSelectedNavCallbackScreen } from '@/state/native_nav';
import { setShowInvitedLeagueModal } from '@/state/native_ui';

export interface Ending {
  /** Marks a league that the invitation leads to as just joined. */
  isFromJoin?: boolean;
  /** Runs once nothing of the invitation is left on screen. */
  onDone?: () => void;
}

type Selection = (dispatch: AppDispatch, invite: ReferringParams, isFromJoin: boolean) => void;

export const openInvitedLeague: Selection = (dispatch, invite, isFromJoin) => {
  dispatch(setShowInvitedLeagueModal(true));
  dispatch(setSelectedNav(NAVIGATION_TYPE.LEAGUE, String(invite.league_id), {}, isFromJoin));
};

/** Where each kind of invitation leads. */
const DESTINATIONS: Partial<Record<NonNullable<ReferringParams['type']>, Selection>> = {
  draft_invite(dispatch, { draft_id: draftId }) {
    dispatch(setSelectedNavCallbackScreen('DraftboardScreen', { draftId, sport: 'nfl' }));
    dispatch(setSelectedNav(NAVIGATION_TYPE.DRAFTBOARDS));
  },
  channel_invite(dispatch, invite) {
    dispatch(setSelectedNav(NAVIGATION_TYPE.CHANNEL, String(invite.channel_id)));
  },
  league_invite: openInvitedLeague,
  friend_invite(dispatch) {
    dispatch(setSelectedNav(NAVIGATION_TYPE.FRIENDS));
  },
};

/** Acts on the link that opened the app. The signed-in screens show once none is left. */
export function settleInvite({ isFromJoin = true, onDone }: Ending): Operation<Promise<void>> {
  return async (dispatch, getState) => {
    let invite = getState().branch.referringParams;
    const { code } = invite;
    // A draft board is looked at first, and joined from there.
    if (code && invite.type !== 'draft_invite') {
      const { errors, invite: redeemed } = await dispatch(redeemCode(code));
      if (errors) return resetMain('InviteErrorScreen', { errors, onClose: onDone });
      // Some links hold nothing but the code.
      if (redeemed?.type === 'league_invite')
        invite = { league_id: redeemed.type_id, ...invite, type: redeemed.type };
    }
    if (code && invite.type) DESTINATIONS[invite.type]?.(dispatch, invite, isFromJoin);
    if (Object.keys(invite).length > 0) dispatch(clearReferringBranchData());
    onDone?.();
  };
}
