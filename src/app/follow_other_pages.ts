import { appStore } from '@/core/store';
import { keepInitialLink } from '@/platform/links';
import { onStorageChangedElsewhere } from '@/platform/other_pages';
import { stopWriting } from '@/platform/storage';
import { restartApp } from '@/platform/updates';
import { leaveSession, USER_ID } from '@/state/session';
import { wait } from '@/utils/wait';
import { waitingLink } from './links/waiting_link';

/** Where the store keeps the sign-in. It is written a moment after its user's id. */
const SIGN_IN = 'persist:auth';
/** In it, a page that slept hears of everything that it has missed. */
const CATCH_UP = 100;

/** What a link brought before a sign-in goes on after it: an invitation, or the screen it names. */
function isLinkWaiting(): boolean {
  const { code, type } = appStore.getState().branch.referringParams;
  // Unlike the others, an invitation to the picks may come without a code.
  const isInvited = !!code || type === 'picks_invite';
  return isInvited || type === 'conversion_deep_link' || !!waitingLink.get();
}

/**
 * All pages of a browser share one session. When another page ends it, this one would go on, and
 * write it back to the device: so it leaves it too, with whatever it has written meanwhile. When
 * another page begins one, this one starts afresh as that user.
 */
export function followOtherPages(): void {
  let hasEnded = false;
  let isBehind = false;
  onStorageChangedElsewhere(async (key, text) => {
    if (key === SIGN_IN && isBehind) {
      // Asked at every change, a page that loads slowly would begin again and again.
      isBehind = false;
      // Until the page is loaded, answers may still come to the earlier user, or refuse his token.
      stopWriting();
      if (isLinkWaiting()) keepInitialLink();
      restartApp();
    }
    if (key !== USER_ID) return;
    const userId = appStore.getState().auth.user?.user_id;
    isBehind = !!text && (hasEnded || text !== userId);
    hasEnded = !text;
    if (text || !userId) return;
    // The device may hold the next session already, which an emptied store would be written over.
    await wait(CATCH_UP);
    if (hasEnded) leaveSession(appStore.dispatch);
  });
}
