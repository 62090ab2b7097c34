import type { HttpAnswer } from '@/core/api';
import { createReducer, type Operation, type StateModule } from '@/core/store';
import { endSession } from '@/state/session';
import { errorActionTypes as types } from './action_types';

export { errorActionTypes } from './action_types';

declare module '@/core/store/types' {
  interface RootState {
    error: Record<string, never>;
  }
}

/** A refused token: goes on with the new one that the answer brings, else ends the session. */
export function apiError401(error: HttpAnswer): Operation {
  return async (dispatch, getState) => {
    if (error.data?.token) {
      return dispatch({ type: types.API_ERROR_401_REFRESH, error });
    }
    // A refused sign-in has no session to end, and must not cost the invitation it came with.
    const wasSignedIn = !!getState().auth.token;
    const action = dispatch({ type: types.API_ERROR_401, error });
    if (wasSignedIn) await endSession(dispatch);
    return action;
  };
}

export const apiError500 = (error: HttpAnswer) => ({
  type: types.API_ERROR_500,
  error,
});

const initialState = {};

export const errorModule: StateModule<Record<string, never>> = {
  actions: { apiError401, apiError500 },
  actionTypes: types,
  initialState,
  reducer: createReducer(initialState, {}),
  selectors: {},
};
