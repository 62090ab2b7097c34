import { useEffect, useRef } from 'react';

/**
 * Gives the listener for a strip's scrolling, and rewinds a scrolled strip when its subject has
 * changed. The others are left alone: scrolling costs a layout, and most never have been.
 */
export function useRewind(subject: string, rewind: () => void) {
  const scrolledFor = useRef<string>(undefined);
  useEffect(() => {
    if (!scrolledFor.current || scrolledFor.current === subject) return;
    scrolledFor.current = undefined;
    rewind();
  }, [subject, rewind]);
  return () => {
    scrolledFor.current = subject;
  };
}
