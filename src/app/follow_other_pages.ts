import { appStore } from '@/core/store';
import { onStorageChangedElsewhere } from '@/platform/other_pages';
import { restartApp } from '@/platform/updates';
import { leaveSession, USER_ID } from '@/state/session';

/** Where the store keeps the sign-in. It is written a moment after its user's id. */
const SIGN_IN = 'persist:auth';

/**
 * All pages of a browser share one session. When another page ends it, this one would go on, and
 * write it back to the device: so it leaves it too, with whatever it has written meanwhile. When
 * another page begins one, this one starts afresh as that user.
 */
export function followOtherPages(): void {
  let isBehind = false;
  onStorageChangedElsewhere((key, text) => {
    if (key === SIGN_IN && isBehind) restartApp();
    if (key !== USER_ID) return;
    const userId = appStore.getState().auth.user?.user_id;
    isBehind = !!text && text !== userId;
    // The entry itself may be the next session's already: a page that slept hears late.
    if (!text && userId) leaveSession(appStore.dispatch);
  });
}
