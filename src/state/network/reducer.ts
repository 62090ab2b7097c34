import { createReducer } from '@/core/store';

export interface ConnectionState {
  /** Whether the internet can be reached; null while the device does not know yet. */
  isConnected: boolean | null;
  connectionType: string;
}

declare module '@/core/store/types' {
  interface RootState {
    network: ConnectionState;
  }
  interface ActionPayloads {
    'network/UPDATE_CONNECTION_STATE': {
      connectionType: string;
      isInternetReachable: boolean | null;
    };
  }
}

const initialState: ConnectionState = { isConnected: true, connectionType: '' };

export const reducer = createReducer(initialState, {
  'network/UPDATE_CONNECTION_STATE': (_, { connectionType, isInternetReachable }) => ({
    isConnected: connectionType !== 'none' && isInternetReachable,
    connectionType,
  }),
});
