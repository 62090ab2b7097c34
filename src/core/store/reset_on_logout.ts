import type { Reducer } from './types';

/** Returns the slice to its initial state when the session ends. */
export function resetOnLogout<State>(reducer: Reducer<State>, initialState: State): Reducer<State> {
  return (state, action) =>
    action.type === 'auth/LOGOUT_COMPLETED' ? initialState : reducer(state, action);
}
