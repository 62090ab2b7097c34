import { useWindowDimensions } from 'react-native';
import { useAppSelector } from '@/core/store';

/** The widest that a modal is drawn on a tablet in landscape. */
export const MaxModalWidth = 560;

/** What a sheet always leaves visible of the screen behind it. */
export const SPACE_ABOVE_SHEET = 40;

/** The window's size, as wide as a modal may be. */
export function useModalSize(): { width: number; height: number } {
  const { width, height } = useWindowDimensions();
  const isLandscape = useAppSelector((state) => state.device.isLandscape);
  return { width: isLandscape ? Math.min(width, MaxModalWidth) : width, height };
}
