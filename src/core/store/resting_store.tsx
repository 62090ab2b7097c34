import { type ReactNode, useEffect, useState } from 'react';
import { Provider, useStore } from 'react-redux';
import type { Store } from 'redux';

/** The same store, whose news can be held back. Whoever reads it always gets the present state. */
function createRestingStore(store: Store) {
  const listeners = new Set<() => void>();
  let isResting = false;
  const view: Store = {
    ...store,
    subscribe(listener) {
      listeners.add(listener);
      const unsubscribe = store.subscribe(() => isResting || listener());
      return () => {
        listeners.delete(listener);
        unsubscribe();
      };
    },
  };
  function setResting(shouldRest: boolean) {
    const wakes = isResting && !shouldRest;
    isResting = shouldRest;
    if (wakes) for (const listener of [...listeners]) listener();
  }
  return { view, setResting };
}

/** While it rests, no change of the store redraws what is inside; then all of it catches up. */
export function RestingStore({ isResting, children }: { isResting: boolean; children: ReactNode }) {
  const outer = useStore();
  const [{ view, setResting }] = useState(() => createRestingStore(outer));
  useEffect(() => setResting(isResting), [isResting, setResting]);
  return <Provider store={view}>{children}</Provider>;
}
