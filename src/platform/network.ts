import NetInfo from '@react-native-community/netinfo';

/** What is known of the device's connection; null stands for "not known yet". */
export interface NetworkState {
  /** Such as "wifi", "cellular", "none" or "unknown". */
  type: string;
  isConnected: boolean | null;
  isInternetReachable: boolean | null;
}

export const subscribeToNetwork = (listener: (state: NetworkState) => void): (() => void) =>
  NetInfo.addEventListener(({ type, isConnected, isInternetReachable }) =>
    listener({ type, isConnected, isInternetReachable }),
  );
