import isEqual from 'fast-deep-equal';
import { useState } from 'react';

/** A choice that is not confirmed yet. It starts anew whenever its owner names another start. */
export function usePendingChoice<Value>(initial: Value) {
  const [choice, setChoice] = useState(initial);
  const [start, setStart] = useState(initial);
  if (!isEqual(initial, start)) {
    setStart(initial);
    setChoice(initial);
  }
  return [choice, setChoice] as const;
}
