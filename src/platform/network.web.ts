import type { NetworkState } from './network';

export type { NetworkState };

/** A machine without any network calls itself offline, and yet reaches the sandbox that it runs. */
const needsNoNetwork = !navigator.onLine && location.hostname === 'localhost';

const isOnline = () => needsNoNetwork || navigator.onLine;

/** Only some browsers on phones know the kind of connection. */
function readType(): string {
  const { connection } = navigator as Navigator & { connection?: { type?: string } };
  return isOnline() ? (connection?.type ?? 'unknown') : 'none';
}

/** Tells the state at once and after each change, as phones do. */
export function subscribeToNetwork(listener: (state: NetworkState) => void): () => void {
  const announce = () =>
    listener({
      type: readType(),
      isConnected: isOnline(),
      isInternetReachable: isOnline(),
    });
  window.addEventListener('online', announce);
  window.addEventListener('offline', announce);
  announce();
  return () => {
    window.removeEventListener('online', announce);
    window.removeEventListener('offline', announce);
  };
}

/** Pages aren't told. */
export const getLocalAddress = async (): Promise<string | undefined> => undefined;
export const subscribeToLocalAddress = () => () => {};
