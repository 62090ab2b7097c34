import { resetAnalyticsUser } from '@/core/analytics';
import { abandonRequests, clearQueryCache } from '@/core/api';
import { logException } from '@/core/crash';
import { mainSocket, presenceSocket } from '@/core/realtime';
import { accountCache, ChunkedStorage } from '@/core/storage';
import type { AppDispatch, GetState, StoreAction } from '@/core/store';
import { setUser as setCrashReportUser } from '@/platform/crash_reports';
import { localNotifications, pushMessaging } from '@/platform/push';
import { dropGathered } from '@/utils/time_windows';
import { openAttempts } from './open_attempts';

/** The entry on the device that says whose session it holds. */
export const USER_ID = 'user_id';

/** Whose session it is, and whether it still is: storage and server may answer after its end. */
export function watchSession(getState: GetState) {
  const readUserId = () => getState().auth.user?.user_id ?? '';
  const userId = readUserId();
  return { userId, isOver: () => readUserId() !== userId };
}

/**
 * Marks this device as signed in as that user. What an earlier user left behind, also one whose
 * session was lost without a sign-out, goes first.
 */
export async function beginSession(dispatch: AppDispatch, userId: string): Promise<void> {
  const previousUserId = await ChunkedStorage.getItem(USER_ID).catch(logException);
  if (previousUserId && previousUserId !== userId) await endSession(dispatch);
  await ChunkedStorage.setItem(USER_ID, userId).catch(logException);
}

/** Leaves nothing of the account in this app, nor of what it has written. */
export async function leaveSession(dispatch: AppDispatch): Promise<StoreAction> {
  abandonRequests();
  dropGathered();
  openAttempts.leave();
  mainSocket.disconnect();
  presenceSocket.disconnect();
  clearQueryCache();
  resetAnalyticsUser();
  setCrashReportUser(null);
  localNotifications.setBadgeCount(0).catch(logException);
  localNotifications.cancelAll().catch(logException);
  localNotifications.dismissAll().catch(logException);
  // The store comes first, so that nobody uses the session while its copies are being removed.
  const action = dispatch({ type: 'auth/LOGOUT_COMPLETED' });
  // Storage that fails must not keep anybody signed in.
  await accountCache.clear().catch(logException);
  return action;
}

/** The device's half of every end of a session: the next user finds nothing of the account on it. */
export async function endSession(dispatch: AppDispatch): Promise<StoreAction> {
  const action = leaveSession(dispatch);
  // The server may not know of the end, and an iPhone shows the account's pushes without asking the
  // app. Android needs a network for this, but there the app drops what is meant for somebody else.
  pushMessaging.deleteToken().catch(() => undefined);
  await ChunkedStorage.removeItem(USER_ID).catch(logException);
  return action;
}
