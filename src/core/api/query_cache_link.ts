import { once } from '@/utils/once';
import { ApiClientError, NETWORK_ERROR } from './failures';

/** Whether somebody is looking at the app, and whether it has a connection. */
export interface AppPresence {
  isFocused: boolean;
  isOnline: boolean;
}

interface LoadedQueryCache {
  clear: () => void;
  setPresence: (presence: AppPresence) => void;
}

let loaded: LoadedQueryCache | undefined;
let presence: AppPresence = { isFocused: true, isOnline: true };

/** Loads the client with the query cache, which no first screen needs. */
export const loadApiClient = once(async () => {
  try {
    return (await import('./api_client')).ApiClient;
  } catch {
    throw new ApiClientError([NETWORK_ERROR]);
  }
});

/** Called by the cache, whoever has loaded it: what was said before holds for it too. */
export function linkQueryCache(cache: LoadedQueryCache): void {
  loaded = cache;
  cache.setPresence(presence);
}

/** Only in front and online does the cache fetch by itself. */
export function setQueryCachePresence(next: AppPresence): void {
  presence = next;
  loaded?.setPresence(next);
}

/** Forgets all answers. */
export const clearQueryCache = (): void => loaded?.clear();
