import { useEffect } from 'react';
import { useSyncedRef } from './use_synced_ref';

/** Runs the latest function once, so many milliseconds after mounting; never without a delay. */
export function useTimeout(run: () => void, delay?: number | null): void {
  const latestRef = useSyncedRef(run);
  useEffect(() => {
    if (typeof delay !== 'number') return;
    const timer = setTimeout(() => latestRef.current(), delay);
    return () => clearTimeout(timer);
  }, [delay, latestRef]);
}
