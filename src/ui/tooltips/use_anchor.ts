import { type RefObject, useEffect, useState } from 'react';
import type { View } from 'react-native';
import type { Anchor } from './placement';

export type AnchorView = Pick<View, 'measure'>;

/**
 * Measures a view afresh each time that a tooltip is wanted for it. The last measurement stays for
 * the tooltip's way out, but `isMeasured` does not.
 */
export function useAnchor(
  view: AnchorView | RefObject<AnchorView | null> | null | undefined,
  isWanted: boolean,
  delay = 0,
) {
  const [anchor, setAnchor] = useState<Anchor>();
  const [isMeasured, setIsMeasured] = useState(false);

  useEffect(() => {
    if (!isWanted || !view) return;
    let isCurrent = true;
    const timer = setTimeout(() => {
      const target = 'measure' in view ? view : view.current;
      try {
        target?.measure((_x, _y, width, height, x, y) => {
          // A view that has left the screen is answered for without numbers.
          if (!isCurrent || x === undefined) return;
          setAnchor({ x, y, width, height });
          setIsMeasured(true);
        });
      } catch (error) {
        console.log('[AppTooltip] Measure Error:', error);
      }
    }, delay);
    return () => {
      isCurrent = false;
      clearTimeout(timer);
      setIsMeasured(false);
    };
  }, [view, isWanted, delay]);

  return { anchor, isMeasured };
}
