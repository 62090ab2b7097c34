import { useEffect } from 'react';
import { setQueryCachePresence } from '@/core/api';
import { useAppSelector } from '@/core/store';

const isFocused = (appState?: string) => !appState || ['active', 'unknown'].includes(appState);

/** Tells the query cache when the app is in front and online: only then does it fetch by itself. */
export function QueryCacheStateManager() {
  const appState = useAppSelector(({ nativeUI }) => nativeUI.appState);
  // Until it is known, the app counts as online.
  const isOnline = useAppSelector(({ network }) => network.isConnected !== false);

  useEffect(() => {
    setQueryCachePresence({ isFocused: isFocused(appState), isOnline });
  }, [appState, isOnline]);

  return null;
}
