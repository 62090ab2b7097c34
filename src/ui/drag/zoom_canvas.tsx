import { type ReactNode, type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import {
  type LayoutChangeEvent,
  Platform,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { CLIPPED } from '../layout/layout_views';
import { useCanvasControls } from './canvas_controls';
import type { CanvasPlace, CanvasSize } from './canvas_motion';
import { NavigationGestureView } from './navigation_gesture_view';
import { useCanvasMotion } from './use_canvas_motion';

export interface ZoomCanvasHandle {
  /** Goes the shortest way that brings the place into sight; with a scale, also to that. */
  moveTo: (place: CanvasPlace, scale?: number) => void;
}

interface ZoomCanvasProps {
  ref?: Ref<ZoomCanvasHandle>;
  size: CanvasSize;
  /** As wide as the canvas: it lies above it and follows it sideways only. */
  header?: ReactNode;
  /** Is kept at the point of the canvas that stands in the middle of the window. */
  centre?: SharedValue<{ x: number; y: number }>;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * A drawing larger than the window onto it. It follows the finger, the pinch, the mouse and its wheel,
 * the arrow keys with "+" and "-", and whatever gets the focus inside it.
 */
export function ZoomCanvas({ ref, size, header, centre, style, children }: ZoomCanvasProps) {
  const frame = useRef<View>(null);
  const { x, y, scale, gesture, setFrame, controls } = useCanvasMotion(size, centre);
  useImperativeHandle(ref, () => ({ moveTo: controls.moveTo }));
  useCanvasControls(frame, controls, { x, y, scale });

  useEffect(() => controls.settle(), [controls]);

  const place = useAnimatedStyle(() => ({
    transform: [{ translateX: x.get() }, { translateY: y.get() }, { scale: scale.get() }],
  }));
  const headerPlace = useAnimatedStyle(() => ({
    transform: [
      { translateX: x.get() },
      { translateY: Math.max(0, y.get()) },
      { scale: scale.get() },
    ],
  }));

  return (
    <NavigationGestureView allowed={[]} style={styles.fill}>
      <GestureDetector gesture={gesture} touchAction="none">
        <View
          collapsable={false}
          onLayout={({ nativeEvent }: LayoutChangeEvent) => setFrame(nativeEvent.layout)}
          ref={frame}
          style={[styles.frame, style]}
        >
          <Animated.View style={[styles.plane, size, place]}>{children}</Animated.View>
          {header && (
            <Animated.View style={[styles.plane, { width: size.width }, headerPlace]}>
              {header}
            </Animated.View>
          )}
        </View>
      </GestureDetector>
    </NavigationGestureView>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  frame: { flex: 1, overflow: CLIPPED },
  plane: {
    position: 'absolute',
    top: 0,
    left: 0,
    transformOrigin: 'top left',
    // Browsers would paint all of it anew at each step.
    ...(Platform.OS === 'web' && ({ willChange: 'transform' } as object)),
  },
});
