/*
 * Fills its space with one photo, scaled to fit without cropping. Both a press on the photo and
 * the button in the corner call onClose, and a message stands in for a photo that can't be shown.
 */
import { Pressable, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { KEYS, localize } from '@/core/localisation';
import { IconButton } from '@/ui/buttons';
import { EmptyView } from '@/ui/feedback';
import { Picture } from '@/ui/images';
import { FlexFill } from '@/ui/layout';

/** A photo, whole and as large as the window allows. */
export function PhotoModal({ url, onClose }: { url: string; onClose: () => void }) {
  const { top } = useSafeAreaInsets();
  // The pressable around the photo is kept from screen readers and the tab order, which leave by
  // the labelled button. That button comes later, so it lies on top.
  return (
    <FlexFill>
      <Pressable accessible={false} onPress={onClose} style={styles.fill} tabIndex={-1}>
        <Picture
          contentFit="contain"
          fallback={<EmptyView icon="image-outline" title="This photo can’t be shown" />}
          source={url}
          style={styles.fill}
        />
      </Pressable>
      <IconButton
        color="#ffffff"
        label={localize(KEYS.common.Close)}
        name="close"
        onPress={onClose}
        size={26}
        style={[styles.close, { top: top + 12 }]}
      />
    </FlexFill>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  close: { position: 'absolute', right: 12, backgroundColor: '#00000088' },
});
