import { useAppWindowDimensions } from '@/ui/hooks';

const SHARE_OF_HEIGHT = 0.6;

/** The largest card of the given shape that the window has room for. */
export function useTabVideoDimensions(maxWidth: number, maxHeight: number) {
  const { width, height } = useAppWindowDimensions();
  const scale = Math.min(1, width / maxWidth, (height * SHARE_OF_HEIGHT) / maxHeight);
  return { adjustedWidth: maxWidth * scale, adjustedHeight: maxHeight * scale, gutterSize: 24 };
}
