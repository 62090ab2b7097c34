import { memo, type ReactNode } from 'react';
import {
  Animated,
  Pressable,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useDialogFocus } from '../hooks/use_dialog_focus';
import { useDismissRequest } from '../hooks/use_dismiss_request';
import { useSheetMotion } from './use_sheet_motion';

interface SlideSheetProps {
  visible: boolean;
  /** The user wants it gone: by the backdrop, the back button or a pull. The owner hides it. */
  onClose: () => void;
  /** The edge that it slides in from and rests at; a "center" sheet slides up to the middle. */
  position?: 'bottom' | 'center' | 'top';
  animation?: 'slide' | 'fade';
  /** Leaves closing to the content. */
  preventClose?: boolean;
  backdropColor?: string;
  backdropOpacity?: number;
  /** What a screen reader calls it. */
  label?: string;
  /** Of the box around the content, such as its width. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const alignments = { bottom: 'flex-end', center: 'center', top: 'flex-start' } as const;

/** Keeps on showing what was there when it was told to hold. */
const Held = memo(
  ({ children }: { isHolding: boolean; children: ReactNode }) => children,
  (_previous, { isHolding }) => isHolding,
);

/** A layer over the whole window: its content slides in above a dimmed screen. */
export function SlideSheet({
  visible,
  onClose,
  position = 'bottom',
  animation = 'slide',
  preventClose = false,
  backdropColor = '#000000',
  backdropOpacity = 0.4,
  label,
  style,
  children,
}: SlideSheetProps) {
  const requestClose = () => {
    if (!preventClose) onClose();
  };
  const { isDrawn, isOpen, dragHandlers, sheetStyle, backdropStyle, onSheetHeight } =
    useSheetMotion({
      visible,
      onClose,
      direction: animation === 'fade' ? 0 : position === 'top' ? -1 : 1,
      canDrag: !preventClose,
      backdropOpacity,
    });
  useDismissRequest(visible, requestClose);
  const layer = useDialogFocus(visible);

  if (!isDrawn) return null;
  return (
    <View
      ref={layer}
      // A tap while the sheet slides in is the second of two that were meant for the screen.
      pointerEvents={!visible ? 'none' : isOpen ? 'auto' : 'box-only'}
      style={[styles.layer, { justifyContent: alignments[position] }]}
    >
      <Animated.View
        style={[StyleSheet.absoluteFill, { backgroundColor: backdropColor }, backdropStyle]}
      />
      <Pressable
        accessible={false}
        tabIndex={-1}
        onPress={requestClose}
        style={StyleSheet.absoluteFill}
        testID="sheet-backdrop"
      />
      <Animated.View
        {...dragHandlers}
        role="dialog"
        aria-modal
        accessibilityViewIsModal
        accessibilityLabel={label}
        onLayout={({ nativeEvent }) => onSheetHeight(nativeEvent.layout.height)}
        style={[styles.sheet, style, sheetStyle]}
      >
        <Held isHolding={!visible}>
          <View>{children}</View>
        </Held>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', inset: 0, alignItems: 'center', overflow: 'hidden' },
  sheet: { width: '100%', maxHeight: '100%' },
});
