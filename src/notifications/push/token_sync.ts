import { useEffect, useRef } from 'react';
import { logException, logExceptionMessage } from '@/core/crash';
import { appStore, useAppSelector } from '@/core/store';
import { getDeviceUniqueId } from '@/platform/device_info';
import { pushMessaging } from '@/platform/push';
import {
  checkPermissions,
  syncPushToken,
  updatePushNotificationRegisteredFlag,
} from '@/state/notification';
import { isFeatureEnabled } from '@/state/preference';
import { useDidUpdateEffect } from '@/ui/hooks';
import { useSandboxPushes } from './use_sandbox_pushes';

const { dispatch, getState } = appStore;

const isPermitted = async () => (await dispatch(checkPermissions())).alert === 1;

/** Tells the server of this device's token; answers whether it took it. */
export async function sendToken(token: string, hasPermission = true): Promise<boolean> {
  const deviceId = await getDeviceUniqueId();
  if (!getState().auth.token) return false;
  return !(await dispatch(syncPushToken({ token, hasPermission, deviceId }))).errors;
}

/** For a token that the push service tells of by itself: it does so whenever it is asked for one. */
export async function syncRefreshedToken(token: string): Promise<void> {
  if (token === getState().notification.fbToken || !(await isPermitted())) return;
  await sendToken(token).catch(logException);
}

/** Sends a token that the server does not have; `isForced`, also one that it should have. */
async function checkToken(isForced: boolean): Promise<void> {
  if (!(await isPermitted())) return;
  const { registeredForPush, fbToken } = getState().notification;
  // The handler answers this with a sync.
  if (!registeredForPush) return void dispatch(updatePushNotificationRegisteredFlag(true));
  try {
    const token = await pushMessaging.getToken();
    if (token && (isForced || token !== fbToken)) await sendToken(token);
  } catch (error) {
    logExceptionMessage(`Notification: Failed to get Firebase token: ${error}`);
  }
}

async function syncToken(): Promise<void> {
  try {
    const token = await pushMessaging.getToken();
    if (token) await sendToken(token);
    else logExceptionMessage('Notification: Firebase token is null');
  } catch (error) {
    const { notification, nativeUI } = getState();
    logException(new Error('Notification: Unable to sync firebase token'), {
      error: String(error),
      registeredForPush: notification.registeredForPush,
      appState: nativeUI.appState,
    });
  }
}

/** While somebody is signed in: keeps the server's copy of this device's push token current. */
export function PushTokenSyncHandler() {
  const isRegistered = useAppSelector(
    ({ auth, notification }) => !!auth.token && !!notification.registeredForPush,
  );
  const appState = useAppSelector((state) => state.nativeUI.appState);
  const wasAway = useRef(false);
  useSandboxPushes();

  useEffect(() => void checkToken(isFeatureEnabled('sync_push_token_app_open')), []);
  useDidUpdateEffect(() => {
    if (isRegistered) syncToken();
  }, [isRegistered]);
  useEffect(() => {
    if (appState === 'background') wasAway.current = true;
    if (appState !== 'active' || !wasAway.current) return;
    wasAway.current = false;
    checkToken(false);
  }, [appState]);
  return null;
}
