/*
 * Lays a vertical colour gradient behind its children and ties its opacity to a scroll offset. The
 * frame and the gradient let touches through to what lies beneath, while the children can still be
 * pressed.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { hexToRbgWithOpacity } from '@/utils/colors';

interface FadingHeaderBackdropProps {
  color?: string;
  scrollOffset: Animated.Value;
  children?: ReactNode;
}

const FULL_AT = 50;

/** Comes in behind a header as content scrolls under it: solid at the top, clear at the bottom. */
export function FadingHeaderBackdrop({
  color = '#ffffff',
  scrollOffset,
  children,
}: FadingHeaderBackdropProps) {
  // An offset of 25 gives opacity 0.5. Clamping holds it at 0 when the content is pulled below its
  // top, and at 1 beyond 50.
  const opacity = scrollOffset.interpolate({
    inputRange: [0, FULL_AT],
    outputRange: [0, 1],
    extrapolate: 'clamp',
  });
  return (
    <View style={styles.frame}>
      <Animated.View style={[styles.layer, { opacity }]}>
        <LinearGradient
          colors={[color, hexToRbgWithOpacity(color, 0.6), hexToRbgWithOpacity(color, 0)]}
          style={StyleSheet.absoluteFill}
        />
      </Animated.View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { pointerEvents: 'box-none' },
  layer: { position: 'absolute', inset: 0, pointerEvents: 'none' },
});
