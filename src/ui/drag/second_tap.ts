import type { GestureResponderEvent } from 'react-native';

type Touch = Pick<GestureResponderEvent['nativeEvent'], 'pageX' | 'pageY' | 'timestamp'>;

const DOUBLE_TAP = 500;
const THUMB_SIZE = 44;

/** The latest of the window, and the one before it. */
let touches: Touch[] = [];

/** For the root of all views. It leaves the touch to whatever it hits. */
export function noteTouch({ nativeEvent }: GestureResponderEvent): false {
  const { pageX, pageY, timestamp } = nativeEvent;
  touches = [{ pageX, pageY, timestamp }, ...touches.slice(0, 1)];
  return false;
}

const isNear = (one: Touch, other: Touch) =>
  Math.hypot(one.pageX - other.pageX, one.pageY - other.pageY) < THUMB_SIZE / 2;

/**
 * Whether a press is the second of two in one place. It is meant for what the first one hit, which
 * may be gone by now. One by the keyboard has no place, and never is.
 */
export function isSecondTap({ nativeEvent: press }: GestureResponderEvent): boolean {
  const [latest, before] = touches;
  if (!before || latest.timestamp - before.timestamp > DOUBLE_TAP) return false;
  return isNear(press, latest) && isNear(latest, before);
}
