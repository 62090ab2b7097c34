import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';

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

function findAddress({ details }: NetInfoState): string | undefined {
  const address = details && 'ipAddress' in details ? details.ipAddress : undefined;
  // iPhones tell all zeros for "none", which would stand for every network that they are in.
  return typeof address === 'string' && address !== '0.0.0.0' ? address : undefined;
}

/** The device's own address in its network, if it has one. */
export const getLocalAddress = async (): Promise<string | undefined> =>
  findAddress(await NetInfo.fetch());

/** Tells that address at once, and what becomes of it. */
export const subscribeToLocalAddress = (listener: (address?: string) => void): (() => void) =>
  NetInfo.addEventListener((state) => listener(findAddress(state)));
