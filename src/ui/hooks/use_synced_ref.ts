import { useLayoutEffect, useRef } from 'react';

/** A reference that always holds the value of the latest render. */
export function useSyncedRef<Value>(value: Value) {
  const reference = useRef(value);
  useLayoutEffect(() => {
    reference.current = value;
  });
  return reference;
}
