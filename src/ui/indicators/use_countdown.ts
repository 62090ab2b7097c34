import { useEffect, useRef } from 'react';
import { Duration } from '@/utils/duration';
import { getServerTime } from '@/utils/server_time';
import { useLocalCopy } from '../hooks/use_local_copy';
import { useSyncedRef } from '../hooks/use_synced_ref';

export interface CountdownEvents {
  onTick?: (secondsLeft: number) => void;
  onDone?: () => void;
}

/** Counts down, also while the app is away; a new start value begins again. */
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

    const end = getServerTime() + Duration.seconds(secondsLeft);
    const ticker = setInterval(() => {
      const left = Math.max(0, Math.round((end - getServerTime()) / Duration.seconds(1)));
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
