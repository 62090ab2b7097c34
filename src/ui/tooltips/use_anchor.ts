import { type RefObject, useEffect, useState } from 'react';
import { Dimensions, Platform, type View } from 'react-native';
import type { Anchor } from './placement';

export type AnchorView = Pick<View, 'measure'>;

const LOOK_AGAIN = 500;

/** A header that scrolling has pushed out of the window still has a place, above it. */
function isInSight(view: AnchorView, measured: Anchor): boolean {
  // Browsers measure without what animations have moved, which is right only for the way in.
  const element = view as unknown as { getBoundingClientRect(): Anchor };
  const { x, y, width, height } =
    Platform.OS === 'web' ? element.getBoundingClientRect() : measured;
  const window = Dimensions.get('window');
  return x + width >= 0 && y + height >= 0 && x < window.width && y < window.height;
}

/**
 * Measures a view afresh each time that a tooltip is wanted for it, once it is in sight. The last
 * measurement stays for the tooltip's way out, but `isMeasured` does not.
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
    let timer: ReturnType<typeof setTimeout>;
    const look = () => {
      const target = 'measure' in view ? view : view.current;
      try {
        target?.measure((_x, _y, width, height, x, y) => {
          // A view that has left the screen is answered for without numbers.
          if (!isCurrent || x === undefined) return;
          const place = { x, y, width, height };
          if (!isInSight(target, place)) {
            timer = setTimeout(look, LOOK_AGAIN);
            return;
          }
          setAnchor(place);
          setIsMeasured(true);
        });
      } catch (error) {
        console.log('[AppTooltip] Measure Error:', error);
      }
    };
    timer = setTimeout(look, delay);
    return () => {
      isCurrent = false;
      clearTimeout(timer);
      setIsMeasured(false);
    };
  }, [view, isWanted, delay]);

  return { anchor, isMeasured };
}
