import { useEffect, useRef } from 'react';

/** Runs the callback once in a component's life, the first time that it is enabled. */
export function useSafeSingleEffect(callback: () => void, { enabled = true } = {}): void {
  const hasRun = useRef(false);
  useEffect(() => {
    if (!enabled || hasRun.current) return;
    hasRun.current = true;
    callback();
  }, [callback, enabled]);
}
