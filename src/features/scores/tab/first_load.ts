import { useState } from 'react';
import { useTimeout } from '@/ui/hooks';

const PATIENCE = 3000;

/**
 * Whether a page still waits for its first answers: until all have come or failed, but no longer
 * than one slow sport is worth. What the page then shows asks again for those that failed, and this
 * must not take the page away.
 */
export function useIsFirstLoad(isPending: boolean, { enabled }: { enabled: boolean }): boolean {
  const [isOver, setIsOver] = useState(false);
  if (!isPending && !isOver) setIsOver(true);
  useTimeout(() => setIsOver(true), enabled && !isOver ? PATIENCE : undefined);
  return !isOver;
}
