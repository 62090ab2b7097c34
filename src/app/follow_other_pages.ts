import { appStore } from '@/core/store';
import { onStorageChangedElsewhere } from '@/platform/other_pages';
import { restartApp } from '@/platform/updates';
import { USER_ID } from '@/state/session';

/**
 * In a browser another page may sign out, or sign somebody else in. This page then starts afresh:
 * it would go on as the earlier user, and write that session back to the device.
 */
export function followOtherPages(): void {
  onStorageChangedElsewhere((key, text) => {
    const userId = appStore.getState().auth.user?.user_id;
    if (key === USER_ID && userId && text !== userId) restartApp();
  });
}
