import { type ReactNode, useEffect, useRef, useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { useAppSelector } from '@/core/store';
import { BarePressable } from '../buttons';
import { SnapView, type SnapViewHandle } from '../drag';
import { useDialogFocus } from '../hooks/use_dialog_focus';
import { useDismissRequest } from '../hooks/use_dismiss_request';
import { useKeyboardHeight } from '../hooks/use_keyboard_height';
import { AndroidStatusBarPadding } from '../layout';
import { OnKeyboard } from '../layout/above_keyboard';
import { getEdgePoints, OPEN } from './edge_points';
import { usePresence } from './use_presence';

export interface ModalSurfaceProps {
  visible: boolean;
  /** The user wants it gone: by the backdrop, the back button or a pull. The owner hides it. */
  onClose: () => void;
  /** What a screen reader calls it. */
  label: string;
  /** The edge that it slides in from and rests at; a "center" sheet slides up to the middle. */
  position?: 'bottom' | 'center' | 'top';
  animation?: 'slide' | 'fade' | 'scale' | 'none';
  duration?: number;
  /** What slides in can be pulled away, unless this is false. */
  dragEnabled?: boolean;
  /** Leaves closing to the content. */
  preventClose?: boolean;
  /** Rises with the keyboard, unless this is false. */
  avoidKeyboard?: boolean;
  backdropColor?: string;
  backdropOpacity?: number;
  /** Fills the space behind Android's status bar. */
  statusBarColor?: string;
  /** Of the whole layer: how it places the content, and what it leaves free. */
  style?: StyleProp<ViewStyle>;
  /** Of the box around the content, such as its size. */
  contentContainerStyle?: StyleProp<ViewStyle>;
  /** It has come in. */
  onModalShow?: () => void;
  onModalHide: () => void;
  children?: ReactNode;
}

const alignments = { bottom: 'flex-end', center: 'center', top: 'flex-start' } as const;
const DURATION = 250;
const SMALLEST_SCALE = 0.8;

/** What a `GestureModal` draws, from the start of its way in to the end of its way out. */
export function ModalSurface({
  visible,
  position = 'bottom',
  animation = 'slide',
  duration = DURATION,
  dragEnabled = true,
  preventClose = false,
  avoidKeyboard = true,
  backdropColor = '#000000',
  backdropOpacity = 0.4,
  ...props
}: ModalSurfaceProps) {
  const window = useWindowDimensions();
  const { keyboardHeight } = useKeyboardHeight();
  const lift = avoidKeyboard ? keyboardHeight : 0;
  const [height, setHeight] = useState(0);
  const distance = height && position !== 'center' ? height + lift : window.height;
  const wayOut = position === 'top' ? -distance : distance;

  const sheet = useRef<SnapViewHandle>(null);
  const pull = useSharedValue(0);
  const presence = usePresence(visible, animation === 'none' ? 0 : duration, (isShown) =>
    isShown ? props.onModalShow?.() : props.onModalHide(),
  );
  // It may be called back while a pull is still carrying it out.
  useEffect(() => {
    if (visible && pull.get() !== 0) sheet.current?.snapTo(OPEN);
  }, [visible, pull]);

  const requestClose = () => {
    if (!preventClose) props.onClose();
  };
  useDismissRequest(visible, requestClose);
  const layer = useDialogFocus(visible, props.label);

  const dimming = useAnimatedStyle(() => ({ opacity: presence.get() * (1 - pull.get() / wayOut) }));
  const entrance = useAnimatedStyle(() => {
    const missing = 1 - presence.get();
    return {
      opacity: animation === 'slide' ? 1 : presence.get(),
      transform: [
        { translateY: animation === 'slide' ? missing * wayOut : 0 },
        { scale: animation === 'scale' ? 1 - missing * (1 - SMALLEST_SCALE) : 1 },
      ],
    };
  });

  // What slides up from below ends under the status bar, however high the keyboard lifts it.
  const statusBar = useAppSelector(({ device }) => device.statusBarHeightIncludingNotch);
  const place = {
    justifyContent: alignments[position],
    paddingTop: position === 'bottom' && animation === 'slide' ? statusBar : 0,
    paddingBottom: lift,
  };
  return (
    <View ref={layer} style={[styles.layer, place, props.style, !visible && styles.leaving]}>
      <Animated.View style={[StyleSheet.absoluteFill, dimming]}>
        <BarePressable
          accessible={false}
          onPress={requestClose}
          style={[styles.backdrop, { backgroundColor: backdropColor, opacity: backdropOpacity }]}
          tabIndex={-1}
          testID="sheet-backdrop"
        />
        <AndroidStatusBarPadding backgroundColor={props.statusBarColor} />
      </Animated.View>
      <Animated.View
        accessibilityViewIsModal
        aria-label={props.label}
        aria-modal
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        role="dialog"
        style={[styles.box, props.contentContainerStyle, entrance]}
      >
        <SnapView
          dragEnabled={animation === 'slide' && dragEnabled && !preventClose}
          offset={pull}
          onDragEnd={({ id }) => id === 'closed' && requestClose()}
          // An owner who does not agree to close gets the sheet back.
          onRest={({ id }) => id === 'closed' && visible && sheet.current?.snapTo(OPEN)}
          points={getEdgePoints(wayOut)}
          ref={sheet}
          style={styles.content}
          testID="sheet"
        >
          <OnKeyboard value={avoidKeyboard ? lift > 0 : undefined}>{props.children}</OnKeyboard>
        </SnapView>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', inset: 0, alignItems: 'center', overflow: 'hidden' },
  leaving: { pointerEvents: 'none' },
  backdrop: { position: 'absolute', inset: 0, cursor: 'auto' },
  box: { width: '100%', flexShrink: 1 },
  content: { flexGrow: 1, flexShrink: 1 },
});
