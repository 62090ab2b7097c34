import type { HttpAnswer } from '@/core/api';
import type { Operation } from '@/core/store';
import { storeAction } from '@/core/store';
import { endSession } from '@/state/session';

/** A refused token: goes on with the new one that the answer brings, else ends the session. */
export function apiError401(error: HttpAnswer): Operation {
  return async (dispatch, getState) => {
    if (error.data?.token) {
      return dispatch({ type: 'error/API_ERROR_401_REFRESH', error });
    }
    // A refused sign-in has no session to end, and must not cost the invitation it came with.
    const wasSignedIn = !!getState().auth.token;
    const action = dispatch({ type: 'error/API_ERROR_401', error });
    if (wasSignedIn) {
      await endSession(dispatch);
      dispatch({ type: 'error/SESSION_ENDED' });
    }
    return action;
  };
}

export const apiError500 = (error: HttpAnswer) =>
  storeAction({
    type: 'error/API_ERROR_500',
    error,
  });
