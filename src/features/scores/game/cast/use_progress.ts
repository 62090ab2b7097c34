import { useEffect, useState } from 'react';

const TICK = 25;

/** Grows by a step every tick until it has reached the length; at rest it is the whole length. */
export function useProgress(length: number, step: number, isAnimated: boolean): number {
  const [progress, setProgress] = useState(0);
  useEffect(() => {
    if (!isAnimated) return;
    let reached = 0;
    const timer = setInterval(() => {
      reached = Math.min(length, reached + step);
      setProgress(reached);
      if (reached >= length) clearInterval(timer);
    }, TICK);
    return () => clearInterval(timer);
  }, [isAnimated, length, step]);
  return isAnimated ? progress : length;
}
