/*
 * Lays a panel over a pressable backdrop, at the top or bottom edge, and leaves the screen when
 * the user dismisses it. The backdrop, the arrow, a pull that ends at the closed point and a
 * dismiss request share one function that goes back. The panel's measured height sets how far away
 * the closed point lies, and the side gives its direction. The keyboard's height either pads the
 * whole screen or is left for the content to deal with, which it learns through `OnKeyboard`.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { type StyleProp, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { KEYS, localize } from '@/core/localisation';
import { leaveScreen } from '@/utils/leave_screen';
import { BarePressable } from '../buttons';
import { SnapView, type SnapViewHandle } from '../drag';
import { useDismissRequest } from '../hooks/use_dismiss_request';
import { useKeyboardHeight } from '../hooks/use_keyboard_height';
import { OnKeyboard } from '../layout/above_keyboard';
import { createThemedStyleSheet } from '../theme';
import { getEdgePoints, OPEN } from './edge_points';
import { useModalSize } from './modal_size';

export interface OverlayModalProps {
  /** What a screen reader calls it. */
  label: string;
  /** The edge that the panel hangs from. */
  position?: 'bottom' | 'top';
  /**
   * Two bars tilted by 10 degrees against each other, pointing the way that the panel leaves: down
   * at the bottom, up at the top. A press on them goes back.
   */
  indicator?: 'arrow';
  /**
   * Counts only at the bottom; a panel at the top is never lifted.
   */
  enableKeyboardSpacer?: boolean;
  contentContainerStyle?: StyleProp<ViewStyle>;
  /**
   * Goes on the backdrop, not on the panel.
   */
  overlayStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const LEAST_BACKDROP = 32;
const RADIUS = 16;

/** Each side's order of backdrop, handle and content, its way out, and its round corners. */
const sides = {
  bottom: {
    flow: { flexDirection: 'column' },
    sign: 1,
    corners: { borderTopLeftRadius: RADIUS, borderTopRightRadius: RADIUS },
  },
  top: {
    flow: { flexDirection: 'column-reverse' },
    sign: -1,
    corners: { borderBottomLeftRadius: RADIUS, borderBottomRightRadius: RADIUS },
  },
} as const;

/** The frame of a screen that lies as a panel over the one before. It closes by going back. */
export function OverlayModal({
  position = 'bottom',
  enableKeyboardSpacer = true,
  ...props
}: OverlayModalProps) {
  const styles = themed.useThemedStyles();
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const insets = useSafeAreaInsets();
  const { width } = useModalSize();
  const { keyboardHeight } = useKeyboardHeight();
  // Until the panel is laid out the window's height stands in for its own, so that the closed
  // point is out of sight from the first render.
  const [height, setHeight] = useState(useWindowDimensions().height);
  const panel = useRef<SnapViewHandle>(null);
  const { flow, sign, corners } = sides[position];
  const isBottom = position === 'bottom';

  const goBack = () => leaveScreen(navigation);
  // Tied to focus, so that a screen opened above this one gets the dismiss request instead.
  useDismissRequest(isFocused, goBack);
  // biome-ignore lint/correctness/useExhaustiveDependencies: also when it changes sides
  useEffect(() => {
    // Brings back a panel that was pulled away when its screen gains focus again. A change of side
    // also flips the closed point's sign, so the panel is sent to open then too.
    if (isFocused) panel.current?.snapTo(OPEN);
  }, [isFocused, position]);

  // The gap keeps this height while the panel shrinks, so some backdrop stays free to press beyond
  // the inset on the far side. At the bottom, an upper inset of 24 gives 32 + 24 = 56.
  const minHeight = LEAST_BACKDROP + (isBottom ? insets.top : insets.bottom);
  const isLifted = isBottom && enableKeyboardSpacer;
  // Padding here moves the panel up, and `OnKeyboard` then gets a boolean; when not lifted it gets
  // undefined, and an `AboveKeyboard` inside pads itself.
  const paddingBottom = isLifted ? keyboardHeight : 0;
  return (
    <View style={[styles.screen, flow, { paddingBottom }]}>
      <BarePressable
        aria-label={localize(KEYS.common.Close)}
        onPress={goBack}
        role="button"
        style={[styles.backdrop, props.overlayStyle]}
      />
      <View style={[styles.gap, { minHeight }]} />
      <SnapView
        onDragEnd={({ id }) => id === 'closed' && goBack()}
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        points={getEdgePoints(sign * height)}
        ref={panel}
        style={[styles.panel, flow, { width }]}
        testID="overlay"
      >
        {props.indicator === 'arrow' && (
          <BarePressable accessible={false} onPress={goBack} style={styles.arrow} tabIndex={-1}>
            <View style={[styles.bar, { transform: [{ rotate: `${10 * sign}deg` }] }]} />
            <View style={[styles.bar, { transform: [{ rotate: `${-10 * sign}deg` }] }]} />
          </BarePressable>
        )}
        <View
          aria-label={props.label}
          role="dialog"
          style={[styles.content, corners, props.contentContainerStyle]}
        >
          <OnKeyboard value={isLifted ? keyboardHeight > 0 : undefined}>
            {props.children}
          </OnKeyboard>
        </View>
      </SnapView>
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  screen: { position: 'absolute', inset: 0, overflow: 'hidden' },
  backdrop: { position: 'absolute', inset: 0, cursor: 'auto' },
  gap: { flexGrow: 1, pointerEvents: 'none' },
  panel: { flexShrink: 1, alignSelf: 'center' },
  content: { flexShrink: 1, overflow: 'hidden' },
  arrow: { flexDirection: 'row', justifyContent: 'center', paddingVertical: 12 },
  bar: {
    width: 24,
    height: 4,
    marginHorizontal: -1.5,
    borderRadius: 2,
    backgroundColor: theme.gray300,
  },
}));
