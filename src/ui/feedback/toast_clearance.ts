import { useEffect, useSyncExternalStore } from 'react';

/** A button across the foot of a page or sheet, with its margins. */
export const FOOT_BUTTON_HEIGHT = 64;

const claims = new Set<{ height: number }>();
const listeners = new Set<() => void>();

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

function announce() {
  for (const listener of listeners) listener();
}

const getHighest = () => Math.max(0, ...[...claims].map(({ height }) => height));

/** Keeps toasts off what the caller has at the foot of the screen, so high above the safe area. */
export function useToastClearance(height: number) {
  useEffect(() => {
    const claim = { height };
    claims.add(claim);
    announce();
    return () => {
      claims.delete(claim);
      announce();
    };
  }, [height]);
}

export const useHighestClearance = () => useSyncExternalStore(subscribe, getHighest);
