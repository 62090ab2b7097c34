import { focusManager, onlineManager, QueryClient, type QueryKey } from '@tanstack/react-query';
import { ApiClientError } from './failures';

/** What the query cache keeps under a key. */
export interface ServiceCacheEntry<Data = unknown> {
  /** New every time the entry is written. */
  id: string;
  key: QueryKey;
  data: Data;
  /** Entity tag of the last answer, where it had one. */
  etag?: string;
  /** Time of the last fetch from the server, in milliseconds. */
  lastFetchedAt: number;
}

const REPETITIONS = 3;

/** The one shared query cache. */
export const Client = new QueryClient({
  defaultOptions: {
    queries: {
      // Live updates put records in front of long lists. Comparing such lists member by member
      // would copy each record that has moved.
      structuralSharing: false,
      // Without a network a request fails at once and its view says so, where it would wait unseen.
      networkMode: 'always',
      refetchOnReconnect: true,
      retry: (failures, failure) =>
        failures < REPETITIONS &&
        onlineManager.isOnline() &&
        !(failure instanceof ApiClientError && failure.isTimeout),
    },
    // Held back until then, a change would be sent unasked.
    mutations: { networkMode: 'always' },
  },
});

// From now on it fetches what screens show again when the app comes back.
Client.mount();

/** In front the cache keeps what is shown fresh, and fetches it when the network is back. */
export function setQueryCachePresence(presence: { isFocused: boolean; isOnline: boolean }): void {
  // After the device's clock was set back, answers from before would stay fresh until it has caught up.
  if (presence.isFocused) {
    Client.invalidateQueries({
      predicate: ({ state }) => state.dataUpdatedAt > Date.now(),
      refetchType: 'none',
    });
  }
  focusManager.setFocused(presence.isFocused);
  onlineManager.setOnline(presence.isOnline);
}

/** Forgets all answers. */
export const clearQueryCache = (): void => Client.clear();

let identifiersGiven = 0;

export const getUniqueIdentifier = (): string => {
  identifiersGiven += 1;
  return `${Date.now().toString(36)}_${identifiersGiven}`;
};
