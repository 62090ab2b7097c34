import { useEffect, useState } from 'react';

const TIME_TO_SEE = 500;

interface SeenOptions {
  timeToSee?: number;
  /** False for a view that itself comes up under the finger, such as a receipt's button. */
  isSeenAtFirst?: boolean;
}

/**
 * Whether `face`, which tells what a press does here, has stood long enough to be seen: before that,
 * a press isn't meant for it, but is the second half of a double one. The first face usually counts.
 */
export function useIsSeen(
  face: unknown,
  { timeToSee = TIME_TO_SEE, isSeenAtFirst = true }: SeenOptions = {},
): boolean {
  const [shown, setShown] = useState({ face, isSeen: isSeenAtFirst });
  if (shown.face !== face) setShown({ face, isSeen: false });
  useEffect(() => {
    if (shown.isSeen) return;
    const timer = setTimeout(() => setShown({ face: shown.face, isSeen: true }), timeToSee);
    return () => clearTimeout(timer);
  }, [shown, timeToSee]);
  return shown.isSeen;
}
