import { type ReactNode, useEffect, useLayoutEffect, useState } from 'react';

/** So many rows or cards are laid out and painted well within a frame. */
const AT_ONCE = 2;

/** In the order in which they appeared, which is from the top down. */
const waiting = new Set<(isBuilt: true) => void>();

/** Not in a transition, which every live score and every frame of a swipe would start anew. */
function buildNext() {
  for (const setIsBuilt of [...waiting].slice(0, AT_ONCE)) setIsBuilt(true);
}

interface InTurnProps {
  /** Somebody is waiting for just this: it doesn't queue. */
  isUrgent?: boolean;
  /** Keeps its room until its turn, and for as long as it has nothing to show. */
  placeholder?: ReactNode;
  children: ReactNode;
}

/**
 * One piece of a long page. It is built after the page's frame and the pieces before it, so that
 * no frame is long. Without a placeholder it pushes down what is below: make that a piece too.
 * In a list its key is its place, or a row that takes over from another would leave a gap.
 */
export function InTurn({ isUrgent = false, placeholder, children }: InTurnProps) {
  const [isBuilt, setIsBuilt] = useState(isUrgent);
  if (isUrgent && !isBuilt) setIsBuilt(true);
  const isWaiting = !isBuilt && !!children;

  useEffect(() => {
    if (!isWaiting) return;
    waiting.add(setIsBuilt);
    buildNext();
    return () => {
      waiting.delete(setIsBuilt);
      buildNext();
    };
  }, [isWaiting]);

  // A phone freezes a covered screen, and tells only its layout effects. A piece of it could not
  // take its turn, and would hold up every other page: it leaves the queue, and is built at the thaw.
  useLayoutEffect(
    () => () => {
      if (!waiting.delete(setIsBuilt)) return;
      setIsBuilt(true);
      buildNext();
    },
    [],
  );

  return (isBuilt && children) || placeholder;
}
