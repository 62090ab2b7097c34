import { createReducer } from '@/core/store';

export interface ConnectionState {
  /** Whether the internet, and the platform in it, can be reached; null while nobody knows yet. */
  isConnected: boolean | null;
  connectionType: string;
  /** A request has got no answer, and whether the next one would is being found out. */
  isInDoubt: boolean;
  /** How often that has been so. */
  doubts: number;
}

declare module '@/core/store/types' {
  interface RootState {
    network: ConnectionState;
  }
  interface ActionPayloads {
    'network/UPDATE_CONNECTION_STATE': {
      connectionType: string;
      isInternetReachable: boolean | null;
      isInDoubt: boolean;
    };
  }
}

const initialState: ConnectionState = {
  isConnected: true,
  connectionType: '',
  isInDoubt: false,
  doubts: 0,
};

export const reducer = createReducer(initialState, {
  'network/UPDATE_CONNECTION_STATE': (
    held,
    { connectionType, isInternetReachable, isInDoubt },
  ) => ({
    isConnected: connectionType !== 'none' && isInternetReachable,
    connectionType,
    isInDoubt,
    doubts: held.doubts + Number(isInDoubt && !held.isInDoubt),
  }),
});
