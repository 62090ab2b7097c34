/*
 * Puts the GIF picker into a bottom sheet and passes its props through, with a height taken from
 * the window.
 */
import type { ComponentProps } from 'react';
import { useAppFullWindowDimensions } from '@/ui/hooks';
import { BottomSheetModal } from '@/ui/sheets';
import { GiphyPicker } from './giphy_picker';

type GifSheetProps = Omit<ComponentProps<typeof GiphyPicker>, 'modalHeight'> & {
  isVisible: boolean;
};

/**
 * The picker gets a fixed height from this: a window of 800 gives 576.
 */
const SHARE_OF_WINDOW = 0.72;

export function GifSheet({ isVisible, ...picker }: GifSheetProps) {
  const { height } = useAppFullWindowDimensions();
  return (
    <BottomSheetModal
      isVisible={isVisible}
      label="GIFs"
      onClose={picker.onClose}
      padding={0}
      paddingBottom={0}
      paddingTop={8}
      showIndicator
    >
      <GiphyPicker {...picker} modalHeight={height * SHARE_OF_WINDOW} />
    </BottomSheetModal>
  );
}
