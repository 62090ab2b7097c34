import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAppWindowDimensions } from '@/ui/hooks';

/** What stands above and below the card: the buttons, the words and the tabs' icons. */
const HEIGHT_AROUND = 208;

/** The largest card of the given shape that the window has room for. */
export function useTabVideoDimensions(maxWidth: number, maxHeight: number) {
  const { width, height } = useAppWindowDimensions();
  const { top, bottom } = useSafeAreaInsets();
  const room = height - top - bottom - HEIGHT_AROUND;
  const scale = Math.min(1, width / maxWidth, room / maxHeight);
  return { adjustedWidth: maxWidth * scale, adjustedHeight: maxHeight * scale, gutterSize: 24 };
}
