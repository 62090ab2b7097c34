import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FloatieOverlay } from '@/features/floaties';
import type { Topic } from '@/state/topic';
import { BarePressable, CloseIconButton } from '@/ui/buttons';
import { SnapView } from '@/ui/drag';
import { useAppWindowDimensions } from '@/ui/hooks';
import { ViewerFooter } from './viewer_footer';

/** What a photo or a video belongs to. One from a message has neither. */
export interface MediaContext {
  parentData?: Topic;
  /** Opens the topic's chat. */
  onPressChat?: () => void;
}

interface MediaViewerProps extends MediaContext {
  onClose: () => void;
  /** The photo or the video: a tap or a pull on it closes the viewer. */
  children: ReactNode;
  /** Stay in their places during a pull. */
  controls?: ReactNode;
}

const AT_REST = [{ id: 'shown', offset: 0 }];
/** A pull this long takes a quarter off the picture's width. */
const PULL = 100;
const SMALLEST_SCALE = 0.3;

/** The black room in which a photo or a video is seen whole. */
export function MediaViewer({ children, controls, ...viewer }: MediaViewerProps) {
  const { onClose, parentData } = viewer;
  const { top } = useSafeAreaInsets();
  const { height } = useAppWindowDimensions();
  const pull = useSharedValue(0);
  const shrinking = useAnimatedStyle(() => ({
    transform: [{ scale: Math.max(1 - pull.get() / PULL / 4, SMALLEST_SCALE) }],
  }));
  return (
    <View style={styles.room}>
      <SnapView
        bounds={{ max: height }}
        offset={pull}
        onDragEnd={onClose}
        points={AT_REST}
        style={styles.fill}
        testID="media_viewer"
      >
        <Animated.View style={[styles.fill, shrinking]}>
          <BarePressable accessible={false} onPress={onClose} style={styles.medium} tabIndex={-1}>
            {children}
          </BarePressable>
        </Animated.View>
      </SnapView>
      <ViewerFooter {...viewer} />
      {controls}
      <CloseIconButton
        color="#ffffff"
        onPress={onClose}
        size={26}
        style={[styles.close, { top: top + 10 }]}
      />
      {parentData && <FloatieOverlay topicId={parentData.topic_id} />}
    </View>
  );
}

const styles = StyleSheet.create({
  room: { flex: 1, overflow: 'hidden', backgroundColor: '#000000' },
  fill: { flex: 1 },
  medium: { flex: 1, justifyContent: 'center', cursor: 'auto' },
  close: { position: 'absolute', left: 16, backgroundColor: '#00000080' },
});
