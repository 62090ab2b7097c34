import { Platform } from 'react-native';
import { NAVIGATION_TYPE } from '@/constants/navigation_types';
import type { AppDispatch, Operation } from '@/core/store';
import { resetMain } from '@/navigation';
import { clearReferringBranchData, type ReferringParams } from '@/state/branch';
import { useCode as redeemCode } from '@/state/invite';
import { viewAllMinis } from '@/state/mini';
import { setSelectedNav, setSelectedNavCallbackScreen } from '@/state/native_nav';
import { setHasSeenNotificationPrompt } from '@/state/native_popup';
import { setShowInvitedLeagueModal } from '@/state/native_ui';
import { registerForPushNotifications } from '@/state/notification';

interface Ending {
  /** Marks a league that the invitation leads to as just joined. */
  isFromJoin?: boolean;
  /** Runs once nothing of the invitation is left on screen. */
  onDone?: () => void;
}

type Selection = (dispatch: AppDispatch, invite: ReferringParams, isFromJoin: boolean) => void;

/** Where each kind of invitation leads. */
const DESTINATIONS: Partial<Record<NonNullable<ReferringParams['type']>, Selection>> = {
  draft_invite(dispatch, { draft_id: draftId }) {
    dispatch(setSelectedNavCallbackScreen('DraftboardScreen', { draftId, sport: 'nfl' }));
    dispatch(setSelectedNav(NAVIGATION_TYPE.DRAFTBOARDS));
  },
  channel_invite(dispatch, invite) {
    dispatch(setSelectedNav(NAVIGATION_TYPE.CHANNEL, String(invite.channel_id)));
  },
  league_invite(dispatch, invite, isFromJoin) {
    dispatch(setShowInvitedLeagueModal(true));
    dispatch(setSelectedNav(NAVIGATION_TYPE.LEAGUE, String(invite.league_id), {}, isFromJoin));
  },
  friend_invite(dispatch) {
    dispatch(setSelectedNav(NAVIGATION_TYPE.FRIENDS));
  },
};

/** Acts on the link that opened the app. The signed-in screens show once none is left. */
function settleInvite({ isFromJoin = true, onDone }: Ending): Operation<Promise<void>> {
  return async (dispatch, getState) => {
    const invite = getState().branch.referringParams;
    const { code, type } = invite;
    // A draft board is looked at first, and joined from there.
    if (code && type !== 'draft_invite') {
      const { errors } = await dispatch(redeemCode(code));
      if (errors) return resetMain('InviteErrorScreen', { errors, onClose: onDone });
    }
    if (code && type) DESTINATIONS[type]?.(dispatch, invite, isFromJoin);
    if (Object.keys(invite).length > 0) dispatch(clearReferringBranchData());
    onDone?.();
  };
}

function _promptNotification(dispatch: AppDispatch): void {
  if (Platform.OS === 'ios') dispatch(setHasSeenNotificationPrompt());
  dispatch(registerForPushNotifications());
}

/** What follows every sign-in, whichever way the user came. */
export const _handleLoginSuccess =
  ({ isFromJoin }: Pick<Ending, 'isFromJoin'> = {}): Operation<Promise<void>> =>
  (dispatch) =>
    dispatch(settleInvite({ isFromJoin, onDone: () => _promptNotification(dispatch) }));

/** New people are asked about notifications later, on a screen of its own. */
export const _handleSignUpSuccess = (): ReturnType<typeof settleInvite> => (dispatch) => {
  // To somebody new, no mini is newer than another.
  dispatch(viewAllMinis());
  return dispatch(settleInvite({}));
};
