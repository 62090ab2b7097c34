import { useEffect, useState } from 'react';
import { whenIdle } from '@/platform/idle';

/**
 * False until what the user waits for is ready and has been drawn: for parts of a screen that can
 * come second.
 */
export function useIsQuiet(isReady = true): boolean {
  const [isQuiet, setIsQuiet] = useState(false);
  useEffect(() => (isReady ? whenIdle(() => setIsQuiet(true)) : undefined), [isReady]);
  return isQuiet;
}
