import type { ViewProps } from 'react-native';

export interface NavigationGesture {
  origin: 'edge:left' | 'anywhere';
  direction: 'right' | 'left';
}

export interface NavigationGestureViewProps extends ViewProps {
  /** The swipes that the drawer and the stack may still take. All others are the content's. */
  allowed: readonly NavigationGesture[];
}

const EDGE_WIDTH = 32;
/** Less than this has no direction yet. */
const LEAST_DISTANCE = 4;

export function isSwipe(fromX: number, toX: number) {
  'worklet';
  return Math.abs(toX - fromX) >= LEAST_DISTANCE;
}

export function isSwipeAllowed(allowed: readonly NavigationGesture[], fromX: number, toX: number) {
  'worklet';
  if (!isSwipe(fromX, toX)) return false;
  const heading = toX > fromX ? 'right' : 'left';
  return allowed.some(
    ({ origin, direction }) =>
      direction === heading && (origin === 'anywhere' || fromX <= EDGE_WIDTH),
  );
}
