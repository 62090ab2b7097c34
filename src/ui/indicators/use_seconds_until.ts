import { useEffect, useState } from 'react';
import { getServerTime } from '@/utils/server_time';
import { useAppState } from '../hooks/use_app_state';

const secondsUntil = (time: number | null | undefined) =>
  time ? Math.max(0, Math.trunc((time - getServerTime()) / 1000)) : 0;

/** Counts down to a time by the clock, so that it is right again when the app comes back. */
export function useSecondsUntil(time: number | null | undefined): number {
  const isInFront = useAppState() !== 'background';
  const [seconds, setSeconds] = useState(() => secondsUntil(time));

  useEffect(() => {
    if (!isInFront) return;
    const tick = () => {
      const left = secondsUntil(time);
      setSeconds(left);
      if (left === 0) clearInterval(ticker);
    };
    const ticker = setInterval(tick, 1000);
    tick();
    return () => clearInterval(ticker);
  }, [time, isInFront]);

  return seconds;
}
