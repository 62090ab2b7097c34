import NetInfo from '@react-native-community/netinfo';

/** What is known of the device's connection; null stands for "not known yet". */
export interface NetworkState {
  isConnected: boolean | null;
  isInternetReachable: boolean | null;
}

export const subscribeToNetwork = (listener: (state: NetworkState) => void): (() => void) =>
  NetInfo.addEventListener(({ isConnected, isInternetReachable }) =>
    listener({ isConnected, isInternetReachable }),
  );
