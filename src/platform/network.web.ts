import type { NetworkState } from './network';

export type { NetworkState };

/** Only some browsers on phones know the kind of connection. */
function readType(): string {
  const { onLine, connection } = navigator as Navigator & { connection?: { type?: string } };
  return onLine ? (connection?.type ?? 'unknown') : 'none';
}

/** Tells the state at once and after each change, as phones do. */
export function subscribeToNetwork(listener: (state: NetworkState) => void): () => void {
  const announce = () =>
    listener({
      type: readType(),
      isConnected: navigator.onLine,
      isInternetReachable: navigator.onLine,
    });
  window.addEventListener('online', announce);
  window.addEventListener('offline', announce);
  announce();
  return () => {
    window.removeEventListener('online', announce);
    window.removeEventListener('offline', announce);
  };
}
