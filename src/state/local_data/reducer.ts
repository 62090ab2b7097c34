import { type Change, createReducer } from '@/core/store';
import type { UserPreference } from '@/state/preference';

/** The user's own lists, of which the device keeps a copy. */
export interface LocalDataState {
  preferences: UserPreference[];
  /** The type id, "_" and the name → the preference. */
  preferencesMap: Record<string, UserPreference>;
}

declare module '@/core/store/types' {
  interface RootState {
    localData: LocalDataState;
  }
}

export const initialState: LocalDataState = { preferences: [], preferencesMap: {} };

const takePreferences: Change<LocalDataState, 'bootstrap/INITIALIZE_APP_COMPLETED'> = (_, action) =>
  action.preferences && {
    preferences: Object.values(action.preferences),
    preferencesMap: action.preferences,
  };

export const reducer = createReducer(initialState, {
  'bootstrap/INITIALIZE_APP_COMPLETED': takePreferences,
  'bootstrap/REFRESH_APP_COMPLETED': takePreferences,
});
