import {
  type Change,
  createReducer,
  type RootState,
  resetOnLogout,
  type StateModule,
} from '@/core/store';
import { getBundleId } from '@/platform/device_info';
import { bootstrapActionTypes } from '@/state/bootstrap/action_types';
import { getIsSelfExclusionActive } from '@/state/responsible_gaming/self_exclusion';
import type { LocalDataState, UserPreference } from './types';

/** The user's account-wide preference of that name. */
export function getUserPreferencesItem(
  state: Pick<RootState, 'auth' | 'localData'>,
  name: string,
): UserPreference | undefined {
  return state.localData.preferencesMap[`${state.auth.user?.user_id}_${name}`];
}

/** Whether the paid picks are hidden: in the lite app, by self-exclusion or by the user's choice. */
export function isDisableDfs(state: Pick<RootState, 'auth' | 'localData'>): boolean {
  const isPicksTabOff = (getUserPreferencesItem(state, 'show_picks_tab')?.value ?? 'on') !== 'on';
  return getBundleId().includes('lite') || getIsSelfExclusionActive(state) || isPicksTabOff;
}

const initialState: LocalDataState = { preferences: [], preferencesMap: {} };

const takePreferences: Change<LocalDataState> = (_, action) =>
  action.preferences && {
    preferences: Object.values(action.preferences),
    preferencesMap: action.preferences,
  };

const reducer = createReducer(initialState, {
  [bootstrapActionTypes.INITIALIZE_APP_COMPLETED]: takePreferences,
  [bootstrapActionTypes.REFRESH_APP_COMPLETED]: takePreferences,
});

/** The user's own lists, of which the device keeps a copy. */
export const localDataModule: StateModule<LocalDataState> = {
  actions: {},
  actionTypes: {},
  initialState,
  reducer: resetOnLogout(reducer, initialState),
  selectors: { getUserPreferencesItem, isDisableDfs },
};
