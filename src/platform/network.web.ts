import type { NetworkState } from './network';

export type { NetworkState };

/** Tells the state at once and after each change, as phones do. */
export function subscribeToNetwork(listener: (state: NetworkState) => void): () => void {
  const announce = () =>
    listener({ isConnected: navigator.onLine, isInternetReachable: navigator.onLine });
  window.addEventListener('online', announce);
  window.addEventListener('offline', announce);
  announce();
  return () => {
    window.removeEventListener('online', announce);
    window.removeEventListener('offline', announce);
  };
}
