import { type RootState, storeAction } from '@/core/store';
import type { NetworkState } from '@/platform/network';

export const updateNetworkState = ({
  type,
  isInternetReachable,
}: Pick<NetworkState, 'type' | 'isInternetReachable'>) =>
  storeAction({
    type: 'network/UPDATE_CONNECTION_STATE',
    connectionType: type,
    isInternetReachable,
  });

export const isLimitedConnection = (state: RootState) =>
  state.network.connectionType === 'cellular';
