import { Platform } from 'react-native';
import type { AppDispatch, Operation } from '@/core/store';
import { type Ending, settleInvite } from '@/features/invites/landing/settle_invite';
import { viewAllMinis } from '@/state/mini';
import { setHasSeenNotificationPrompt } from '@/state/native_popup';
import { registerForPushNotifications } from '@/state/notification';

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
