/*
 * Holds the app info, whichever action brings it.
 */
import { type Change, createReducer } from '@/core/store';
import type { PreferenceState } from './types';

export const initialState: PreferenceState = { appInfo: null };

/**
 * An action without app info gives undefined instead of an emptied state.
 */
const takeAppInfo: Change<PreferenceState, 'preference/GET_APP_INFO_COMPLETE'> = (_, { appInfo }) =>
  appInfo && { appInfo };

/**
 * The cached copy counts only while nothing is held, so it can't replace a fresh answer that came
 * first.
 */
export const reducer = createReducer(initialState, {
  'preference/GET_APP_INFO_COMPLETE': takeAppInfo,
  'bootstrap/INITIALIZE_APP_COMPLETED': takeAppInfo,
  'bootstrap/REFRESH_APP_COMPLETED': takeAppInfo,
  'bootstrap/INITIALIZE_APP_CACHE': (state, action) =>
    state.appInfo ? undefined : takeAppInfo(state, action),
});
