import { useEffect } from 'react';
import { interceptBackButton, interceptEscapeKey } from '@/platform/back_button';
import { useSyncedRef } from './use_synced_ref';

/** While active, the back button calls the handler and moves nothing else. */
export function useDismissRequest(isActive: boolean, onRequest: () => void): void {
  const latestRef = useSyncedRef(onRequest);
  useEffect(() => {
    if (isActive) return interceptBackButton(() => latestRef.current());
  }, [isActive, latestRef]);
}

/** The same for the Escape key alone. */
export function useEscapeKey(onPress: () => void): void {
  const latestRef = useSyncedRef(onPress);
  useEffect(() => interceptEscapeKey(() => latestRef.current()), [latestRef]);
}
