import { type RefObject, useEffect, useState } from 'react';
import { Dimensions, Platform, useWindowDimensions, type View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAppWindowDimensions } from '../hooks/window_dimensions';
import { type Anchor, findRoom } from './placement';

export type AnchorView = Pick<View, 'measure'>;

const LOOK_AGAIN = 500;

/** An anchor that never rests, such as a pulsing button, is taken where it is after so many frames. */
const LONGEST_WAY_IN = 60;

/** Browsers measure without what moves a view, such as a panel that has been pulled up. */
function findPlace(view: AnchorView, measured: Anchor): Anchor {
  if (Platform.OS !== 'web') return measured;
  const element = view as unknown as { getBoundingClientRect(): Anchor };
  const { x, y, width, height } = element.getBoundingClientRect();
  return { x, y, width, height };
}

/** A header that scrolling has pushed out of the window still has a place, above it. */
function isInSight({ x, y, width, height }: Anchor): boolean {
  const window = Dimensions.get('window');
  return x + width >= 0 && y + height >= 0 && x < window.width && y < window.height;
}

const hasMoved = (place: Anchor, before?: Anchor) =>
  Math.round(place.x) !== Math.round(before?.x ?? Number.NaN) ||
  Math.round(place.y) !== Math.round(before?.y ?? Number.NaN);

/**
 * Measures a view afresh each time that a tooltip is wanted for it, once it is in sight. The last
 * measurement stays for the tooltip's way out, but `isMeasured` does not. The anchor's place is that in
 * `room`, the part of the window that the tooltip may take.
 */
export function useAnchor(
  view: AnchorView | RefObject<AnchorView | null> | null | undefined,
  isWanted: boolean,
  delay = 0,
) {
  const window = useWindowDimensions();
  const { isPanel } = useAppWindowDimensions();
  const edges = useSafeAreaInsets();
  const [place, setPlace] = useState<Anchor>();
  const [isMeasured, setIsMeasured] = useState(false);

  useEffect(() => {
    if (!isWanted || !view) return;
    let isCurrent = true;
    let timer: ReturnType<typeof setTimeout>;
    let before: Anchor | undefined;
    let frames = 0;
    const look = () => {
      const target = 'measure' in view ? view : view.current;
      if (!target) return;
      try {
        target.measure((_x, _y, width, height, x, y) => {
          // A view that has left the screen is answered for without numbers.
          if (!isCurrent || x === undefined) return;
          const place = findPlace(target, { x, y, width, height });
          if (!isInSight(place)) {
            timer = setTimeout(look, LOOK_AGAIN);
            return;
          }
          // Its screen may still be sliding in; phones know where that will end.
          if (Platform.OS === 'web' && hasMoved(place, before) && frames < LONGEST_WAY_IN) {
            before = place;
            frames += 1;
            requestAnimationFrame(look);
            return;
          }
          setPlace(place);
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

  if (!place) return { isMeasured };
  const room = findRoom(place, window, edges, isPanel);
  return { anchor: { ...place, x: place.x - room.x }, room, isMeasured };
}
