import { type Change, createReducer, type StateModule } from '@/core/store';
import { bootstrapActionTypes } from '@/state/bootstrap/action_types';
import { isFeatureEnabled } from './feature_flags';
import type { PreferenceState } from './types';

export { isFeatureEnabled } from './feature_flags';
export { getUserPreferencesItem, isDisableDfs, localDataModule } from './local_data';
export type * from './types';

const initialState: PreferenceState = { appInfo: null };

const takeAppInfo: Change<PreferenceState> = (_, { appInfo }) => appInfo && { appInfo };

export const preferenceModule: StateModule<PreferenceState> = {
  actions: {},
  actionTypes: {},
  initialState,
  reducer: createReducer(initialState, {
    [bootstrapActionTypes.INITIALIZE_APP_COMPLETED]: takeAppInfo,
    [bootstrapActionTypes.REFRESH_APP_COMPLETED]: takeAppInfo,
    [bootstrapActionTypes.INITIALIZE_APP_CACHE]: (state, action) =>
      state.appInfo ? undefined : takeAppInfo(state, action),
  }),
  selectors: { isFeatureEnabled },
};
