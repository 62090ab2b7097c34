import { type DependencyList, useEffect, useRef } from 'react';

/** An effect that skips the first render: it runs when a dependency has changed. */
export function useDidUpdateEffect(effect: () => void, dependencies: DependencyList): void {
  const isFirst = useRef(true);
  useEffect(() => {
    if (isFirst.current) isFirst.current = false;
    else effect();
    // biome-ignore lint/correctness/useExhaustiveDependencies: the caller's list decides
  }, dependencies);
}
