import NetInfo from '@react-native-community/netinfo';

/** What is known of the device's connection; null stands for "not known yet". */
export interface NetworkState {
  /** Such as "wifi", "cellular", "none" or "unknown". */
  type: string;
  isConnected: boolean | null;
  isInternetReachable: boolean | null;
  /** Such as "4g". */
  cellularGeneration?: string | null;
}

export const subscribeToNetwork = (listener: (state: NetworkState) => void): (() => void) =>
  NetInfo.addEventListener(({ isConnected, isInternetReachable, type, details }) =>
    listener({
      isConnected,
      isInternetReachable,
      type,
      cellularGeneration: type === 'cellular' ? details.cellularGeneration : undefined,
    }),
  );
