import { useSyncExternalStore } from 'react';
import { useWindowDimensions } from 'react-native';

const readPageHeight = () => document.documentElement.clientHeight;

/**
 * What is in sight and the page below it take their new sizes one after the other when a device is turned,
 * and each tells only of its own.
 */
function followPageHeight(onChange: () => void) {
  const sizes = new ResizeObserver(onChange);
  sizes.observe(document.documentElement);
  return () => sizes.disconnect();
}

/** The window's height with what a keyboard covers. Browsers tell only how much is left in sight. */
export const toFullHeight = (height: number): number => Math.max(height, readPageHeight());

/** The same, for as long as the view is there. */
export function useFullHeight(): number {
  const { height } = useWindowDimensions();
  return Math.max(height, useSyncExternalStore(followPageHeight, readPageHeight));
}
