/*
 * Shows one sticker, moving and enlarged, on a sheet where a press sends it and closes the sheet.
 * Whoever opens it supplies the mood, the picture's address and the way to send.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/ui/buttons';
import { SheetCard } from '@/ui/sheets';
import { MascotImage } from '../picture/mascot_image';

interface MascotStickerPreviewProps {
  mood: string;
  assetsUrl?: string;
  /** Sends it. */
  onPressMascot: () => void;
  onClose: () => void;
}

/** A sticker as it will move in the chat. */
export function MascotStickerPreview(props: MascotStickerPreviewProps) {
  const { mood, assetsUrl, onPressMascot, onClose } = props;
  return (
    <SheetCard>
      <View style={styles.content}>
        <Touchable
          aria-label="Send sticker"
          onPress={() => {
            // Sending comes first, while the sheet is still open; a throw here would leave it
            // open.
            onPressMascot();
            onClose();
          }}
        >
          <MascotImage config={{ assets_url: assetsUrl }} isSticker mood={mood} size={130} />
        </Touchable>
      </View>
    </SheetCard>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', paddingTop: 32, paddingBottom: 24 },
});
