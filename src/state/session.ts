import { abandonRequests, clearQueryCache } from '@/core/api';
import { logException } from '@/core/crash';
import { mainSocket, presenceSocket } from '@/core/realtime';
import { accountCache, ChunkedStorage } from '@/core/storage';
import type { AppDispatch, StoreAction } from '@/core/store';
import { dropGathered } from '@/utils/time_windows';

/** The entry on the device that says whose session it holds. */
export const USER_ID = 'user_id';

/**
 * Plain entries that belong to the account and not to the device. The user's id goes last: as long
 * as it is there, the next sign-in knows that something was left behind.
 */
const ACCOUNT_ENTRIES = [
  'blocked_users_data',
  'blockers_data',
  'preferences_data',
  'bans_data',
  USER_ID,
];

/**
 * Marks this device as signed in as that user. What an earlier user left behind, also one whose
 * session was lost without a sign-out, goes first.
 */
export async function beginSession(dispatch: AppDispatch, userId: string): Promise<void> {
  const previousUserId = await ChunkedStorage.getItem(USER_ID).catch(logException);
  if (previousUserId && previousUserId !== userId) await endSession(dispatch);
  await ChunkedStorage.setItem(USER_ID, userId).catch(logException);
}

/** The device's half of every end of a session: afterwards nothing of the account is left on it. */
export async function endSession(dispatch: AppDispatch): Promise<StoreAction> {
  abandonRequests();
  dropGathered();
  mainSocket.disconnect();
  presenceSocket.disconnect();
  clearQueryCache();
  // The store comes first, so that nobody uses the session while its copies are being removed.
  const action = dispatch({ type: 'auth/LOGOUT_COMPLETED' });
  // Storage that fails must not keep anybody signed in.
  await Promise.allSettled([
    accountCache.clear(),
    ...ACCOUNT_ENTRIES.map((entry) => ChunkedStorage.removeItem(entry)),
  ]);
  return action;
}
