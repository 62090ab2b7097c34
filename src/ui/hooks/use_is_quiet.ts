import { useEffect, useState } from 'react';
import { whenIdle } from '@/platform/idle';

/** False until what the user waits for has been drawn: for parts of a screen that can come second. */
export function useIsQuiet(): boolean {
  const [isQuiet, setIsQuiet] = useState(false);
  useEffect(() => whenIdle(() => setIsQuiet(true)), []);
  return isQuiet;
}
