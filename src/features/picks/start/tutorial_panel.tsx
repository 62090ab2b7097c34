import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAppWindowDimensions } from '@/ui/hooks';
import { OverlayModal } from '@/ui/sheets';

const MOST = 550;
const SHARE_OF_WINDOW = 0.75;
/** Its words and buttons, and a picture that tells something. A lower window is nearly filled. */
const LEAST = 400;
const SPACE_BELOW = 48;

/** Hangs from the top, around the pages of the tutorial, which begin below the status bar. */
export function TutorialPanel({ children }: { children?: ReactNode }) {
  const { top } = useSafeAreaInsets();
  const window = useAppWindowDimensions().height;
  const share = Math.max(SHARE_OF_WINDOW * window, Math.min(LEAST, window - top - SPACE_BELOW));
  const height = top + Math.min(MOST, share);
  return (
    <OverlayModal indicator="arrow" label="How VUZER works" position="top">
      <View style={{ height }}>{children}</View>
    </OverlayModal>
  );
}
