import { useEffect, useRef } from 'react';
import { useLocalCopy } from '../hooks/use_local_copy';
import { useSyncedRef } from '../hooks/use_synced_ref';

export interface CountdownEvents {
  onTick?: (secondsLeft: number) => void;
  onDone?: () => void;
}

/** Counts down by ticks, not by the clock; a new start value begins again. */
export function useCountdown(secondsLeft: number, events: CountdownEvents): number {
  const [count, setCount] = useLocalCopy(secondsLeft);
  const latestRef = useSyncedRef(events);
  // A count that is over from the start, or is cut short, is reported too.
  const owesEnd = useRef(secondsLeft <= 0);

  useEffect(() => {
    const finish = () => {
      const wasOwed = owesEnd.current;
      owesEnd.current = false;
      if (wasOwed) latestRef.current.onDone?.();
    };
    if (secondsLeft <= 0) return finish();
    owesEnd.current = secondsLeft > 0;
    if (!owesEnd.current) return;

    let left = secondsLeft;
    const ticker = setInterval(() => {
      left -= 1;
      setCount(left);
      latestRef.current.onTick?.(left);
      if (left > 0) return;
      clearInterval(ticker);
      finish();
    }, 1000);
    return () => clearInterval(ticker);
  }, [secondsLeft, setCount, latestRef]);

  return count;
}
