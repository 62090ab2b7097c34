import { NETWORK_ERROR } from '@/core/api';
import { logExceptionMessage } from '@/core/crash';
import { type ActionOf, type Operation, type Outcome, storeAction } from '@/core/store';
import { getPlatformName } from '@/platform/device_info';
import { localNotifications, type PushPermission, pushMessaging } from '@/platform/push';
import { watchSession } from '@/state/session';
import { syncPushTokenRequest } from './requests';

const isPermitted = (status: PushPermission) => status === 'authorized' || status === 'provisional';

/** Whether push is permitted, without asking the user. */
export const checkPermissions = (): Operation<Promise<{ alert: 0 | 1 }>> => async () => {
  const isOn = await pushMessaging.getPermission().then(isPermitted, () => false);
  return { alert: isOn ? 1 : 0 };
};

/** Whether the server's pushes show on this device. */
export const getsPushes = (): Operation<Promise<boolean>> => async (dispatch, getState) =>
  !!getState().notification.fbToken && (await dispatch(checkPermissions())).alert === 1;

export const updatePushNotificationRegisteredFlag = (success: boolean) =>
  storeAction({ type: 'notification/REGISTER_FOR_PUSH_NOTIFICATIONS_COMPLETED', success });

async function obtainPermission(): Promise<PushPermission> {
  const status = await pushMessaging.getPermission();
  // iOS asks once only; Android lets an app ask again.
  const mayAsk =
    status === 'not_determined' || (status === 'denied' && getPlatformName() === 'android');
  return mayAsk ? localNotifications.requestPermission() : status;
}

type Registration =
  ActionOf<`notification/REGISTER_FOR_PUSH_NOTIFICATIONS_${'COMPLETED' | 'ERROR'}`>;

/** Asks the user for permission where that is still possible; `success` says how it ended. */
export const registerForPushNotifications =
  (): Operation<Promise<Registration>> => async (dispatch) => {
    dispatch({ type: 'notification/REGISTER_FOR_PUSH_NOTIFICATIONS' });
    const error = await obtainPermission().then(
      (status) => (isPermitted(status) ? undefined : 'Permission denied'),
      String,
    );
    if (!error) return dispatch(updatePushNotificationRegisteredFlag(true));
    const type = 'notification/REGISTER_FOR_PUSH_NOTIFICATIONS_ERROR';
    return dispatch({ type, error, success: false });
  };

interface DeviceToken {
  /** False withdraws the device. */
  hasPermission: boolean;
  token: string;
  deviceId?: string;
}

/** Tells the server where the user's pushes go, or no longer go. */
export function syncPushToken({
  hasPermission,
  token,
  deviceId,
}: DeviceToken): Operation<Promise<Outcome<'notification/SYNC_PUSH_TOKEN_COMPLETED'>>> {
  return async (dispatch, getState) => {
    const session = watchSession(getState);
    const { data: isAccepted, errors } = await syncPushTokenRequest({
      has_permission: hasPermission,
      token_type: getPlatformName(),
      token,
      device_id: deviceId,
    });
    const type = 'notification/SYNC_PUSH_TOKEN_ERROR';
    const failure = storeAction({ type, errors: errors ?? [] });
    // A sign-out does not wait long for the answer, which is then of no concern to the next user.
    if (session.isOver()) return failure;
    if (isAccepted && !errors) {
      return dispatch({ type: 'notification/SYNC_PUSH_TOKEN_COMPLETED', token });
    }
    const [reason = 'not accepted'] = failure.errors;
    if (reason !== NETWORK_ERROR) {
      logExceptionMessage(`Sync push token error: ${reason.replaceAll(token, '…')}`);
    }
    return dispatch(failure);
  };
}
