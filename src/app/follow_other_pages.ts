import { appStore } from '@/core/store';
import { onStorageChangedElsewhere } from '@/platform/other_pages';
import { restartApp } from '@/platform/updates';
import { endSession, USER_ID } from '@/state/session';

/**
 * In a browser another page may sign out, or sign somebody else in. This page would go on as the
 * earlier user, and write that session back to the device. So it ends the session too, with whatever
 * it has written meanwhile, or starts afresh as the new user.
 */
export function followOtherPages(): void {
  onStorageChangedElsewhere((key, text) => {
    const userId = appStore.getState().auth.user?.user_id;
    if (key !== USER_ID || !userId || text === userId) return;
    if (text) restartApp();
    else endSession(appStore.dispatch);
  });
}
