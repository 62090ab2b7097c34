/*
 * Provides the full-window layer that an open tooltip lives in, and the small triangle that points
 * to its anchor. The layer turns presses outside the content into a call of the owner's close
 * handler. It does no placing itself: children arrive with positions counted from the corner of
 * the room.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { Touchable } from '../buttons';
import { GestureModal } from '../sheets';
import { Path, Svg } from '../svg';
import type { Anchor, Size } from './placement';

interface TooltipLayerProps {
  visible: boolean;
  /** The part of the window whose corner the children are placed from. */
  room: Anchor;
  /**
   * Reaches the modal as well as both touchables, through the spread props.
   */
  onClose: () => void;
  backdropOpacity?: number;
  label?: string;
  duration?: number;
  children?: ReactNode;
}

/** Covers the window. A press anywhere closes it. */
export function TooltipLayer({
  backdropOpacity = 0,
  label = 'Tip',
  room,
  children,
  ...props
}: TooltipLayerProps) {
  // The order matters: the labelled Close button fills the layer, and the room comes after it so
  // that the content lies on top and gets its presses first.
  return (
    <GestureModal
      animation="fade"
      avoidKeyboard={false}
      backdropOpacity={backdropOpacity}
      contentContainerStyle={styles.fill}
      label={label}
      {...props}
    >
      <Touchable
        accessible={false}
        accessibilityRole="none"
        activeOpacity={1}
        onPress={props.onClose}
        style={styles.fill}
        tabIndex={-1}
      >
        {/* For screen readers and keyboards, which have no "anywhere" to press. */}
        <Touchable
          accessibilityLabel={localize(KEYS.common.Close)}
          onPress={props.onClose}
          style={StyleSheet.absoluteFill}
        />
        <View style={[styles.room, { left: room.x, width: room.width }]}>{children}</View>
      </Touchable>
    </GestureModal>
  );
}

interface PointerProps extends Size {
  pointsDown: boolean;
  color?: string;
  style: StyleProp<ViewStyle>;
}

export function Pointer({ width, height, pointsDown, color = 'transparent', style }: PointerProps) {
  // Heights within the drawing, counted from its top. For 16 by 8 pointing down, the base runs
  // along 0 and the tip is at (8, 8).
  const [base, tip] = pointsDown ? [0, height] : [height, 0];
  return (
    <View style={[styles.pointer, style]}>
      <Svg height={height} width={width}>
        <Path d={`M0 ${base}H${width}L${width / 2} ${tip}Z`} fill={color} />
      </Svg>
    </View>
  );
}

/**
 * With `box-none` the room itself takes no presses, so those beside its children reach the Close
 * button beneath.
 */
const styles = StyleSheet.create({
  fill: { flex: 1, cursor: 'auto' },
  room: { position: 'absolute', top: 0, bottom: 0, pointerEvents: 'box-none' },
  pointer: { position: 'absolute', pointerEvents: 'none' },
});
