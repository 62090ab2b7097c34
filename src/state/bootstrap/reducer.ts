import { createReducer } from '@/core/store';
import type { LeagueWithTeams } from '@/state/league';
import type { StartUpData } from './start_up_data';

export interface BootstrapState {
  /** The start-up load runs, and nothing of it can be shown yet. */
  loading: boolean;
  /** The start-up load has delivered data, from the device or from the server. */
  initialized: boolean;
  /** The last completed load came back without a user. */
  error: boolean;
}

declare module '@/core/store/types' {
  interface RootState {
    bootstrap: BootstrapState;
  }
  interface ActionPayloads {
    'bootstrap/INITIALIZE_APP': object;
    'bootstrap/INITIALIZE_APP_CACHE': StartUpData;
    'bootstrap/INITIALIZE_APP_COMPLETED': StartUpData;
    'bootstrap/INITIALIZE_DEVICE_INFO': { deviceUniqueId: string };
    'bootstrap/REFRESH_APP': object;
    'bootstrap/REFRESH_APP_COMPLETED': StartUpData;
    'bootstrap/SYNC_MY_LEAGUES_COMPLETED': { leagues: LeagueWithTeams[] };
  }
}

export const initialState: BootstrapState = { loading: true, initialized: false, error: false };

export const reducer = createReducer(initialState, {
  'bootstrap/INITIALIZE_APP': () => ({ loading: true, initialized: false }),
  'bootstrap/INITIALIZE_APP_CACHE': ({ loading }) =>
    loading ? { loading: false, initialized: true } : undefined,
  'bootstrap/INITIALIZE_APP_COMPLETED': (_, { user }) => ({
    loading: false,
    initialized: true,
    error: !user,
  }),
});
