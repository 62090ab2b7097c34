import { useEffect, useState } from 'react';
import { useAnimatedTo } from './use_animated_to';

/** Like `useAnimatedTo`, but it glides to its first target too. */
export function useAnimatedFromZero(toValue: number, duration: number) {
  const [isMounted, setIsMounted] = useState(false);
  useEffect(() => setIsMounted(true), []);
  return useAnimatedTo(isMounted ? toValue : 0, duration);
}
