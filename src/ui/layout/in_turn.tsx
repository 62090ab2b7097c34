import { type ReactNode, useState } from 'react';
import { useTurn } from './use_turn';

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
  useTurn(!isBuilt && !!children, () => setIsBuilt(true));
  return (isBuilt && children) || placeholder;
}
