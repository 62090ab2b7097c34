import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAppWindowDimensions } from '@/ui/hooks';
import { OverlayModal } from '@/ui/sheets';

const MOST = 550;
const SHARE_OF_WINDOW = 0.75;

/** Hangs from the top, around the pages of the tutorial, which begin below the status bar. */
export function TutorialPanel({ children }: { children?: ReactNode }) {
  const { top } = useSafeAreaInsets();
  const height = top + Math.min(MOST, SHARE_OF_WINDOW * useAppWindowDimensions().height);
  return (
    <OverlayModal indicator="arrow" label="How VUZER works" position="top">
      <View style={{ height }}>{children}</View>
    </OverlayModal>
  );
}
