import { type RootState, storeAction } from '@/core/store';
import type { NetworkState } from '@/platform/network';

type KnownState = Pick<NetworkState, 'type' | 'isInternetReachable'> & { isInDoubt?: boolean };

export const updateNetworkState = ({
  type,
  isInternetReachable,
  isInDoubt = isInternetReachable === false,
}: KnownState) =>
  storeAction({
    type: 'network/UPDATE_CONNECTION_STATE',
    connectionType: type,
    isInternetReachable,
    isInDoubt,
  });

export const isLimitedConnection = (state: RootState) =>
  state.network.connectionType === 'cellular';

/**
 * The stretch of time in which every request has got an answer so far; none while that is in doubt.
 * A load that did not begin and end in the same one may have lost something.
 */
export const findSteadyStretch = ({ network }: RootState): number | undefined =>
  network.isInDoubt ? undefined : network.doubts;
