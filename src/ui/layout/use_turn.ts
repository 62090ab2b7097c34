import { useEffect, useLayoutEffect, useState } from 'react';
import { useSyncedRef } from '../hooks/use_synced_ref';

/** So many rows or cards are laid out and painted well within a frame. */
const AT_ONCE = 2;

/** In the order in which they came, which is from the top down. */
const waiting = new Set<() => void>();

/** Not in a transition, which every live score and every frame of a swipe would start anew. */
function callNext() {
  for (const draw of [...waiting].slice(0, AT_ONCE)) draw();
}

/**
 * `draw` sets a state of the view. It is called once the present frame is out and all who queued
 * earlier are drawn, for as long as there is a `reason`; for a new one the view queues anew.
 */
export function useTurn(reason: unknown, draw: () => void): void {
  const latest = useSyncedRef(draw);
  const [take] = useState(() => () => latest.current());

  useEffect(() => {
    if (!reason) return;
    waiting.add(take);
    callNext();
    return () => {
      waiting.delete(take);
      callNext();
    };
  }, [reason, take]);

  // A phone freezes a covered screen, and tells only its layout effects. A view of it could not take
  // its turn, and would hold up every other page: it leaves the queue, and is drawn at the thaw.
  useLayoutEffect(
    () => () => {
      if (!waiting.delete(take)) return;
      take();
      callNext();
    },
    [take],
  );
}
