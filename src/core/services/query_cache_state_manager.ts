import { useEffect, useState } from 'react';
import { setQueryCachePresence } from '@/core/api';
import { useAppSelector } from '@/core/store';
import { subscribeToNetwork } from '@/platform/network';

const isFocused = (appState?: string) => !appState || ['active', 'unknown'].includes(appState);

/** Tells the query cache when the app is in front and online: only then does it fetch by itself. */
export function QueryCacheStateManager() {
  const appState = useAppSelector(({ nativeUI }) => nativeUI.appState);
  const [isConnected, setIsConnected] = useState<boolean | null>(null);

  useEffect(() => subscribeToNetwork((network) => setIsConnected(network.isConnected)), []);

  useEffect(() => {
    // Until the network has reported, the app counts as online.
    setQueryCachePresence({ isFocused: isFocused(appState), isOnline: isConnected !== false });
  }, [appState, isConnected]);

  return null;
}
