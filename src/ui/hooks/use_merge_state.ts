import { useCallback, useState } from 'react';

/** State held as a record, with a setter that changes only the fields it is given. */
export function useMergeState<State extends object>(initial: State) {
  const [state, setState] = useState(initial);
  const mergeState = useCallback(
    (partial: Partial<State>) => setState((current) => ({ ...current, ...partial })),
    [],
  );
  return [state, mergeState] as const;
}
