import { logException } from '@/core/crash';
import type { Operation } from '@/core/store';
import { logout } from '@/state/auth';
import { clearAutoLoginData } from '@/state/debug';

/** At the user's own wish: a developer's remembered sign-in must not bring them back. */
export const signOut = (): Operation => (dispatch) => {
  clearAutoLoginData().catch(logException);
  return dispatch(logout());
};
