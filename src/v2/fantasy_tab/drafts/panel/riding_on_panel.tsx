import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { interpolate, useAnimatedStyle } from 'react-native-reanimated';
import { BarePressable } from '@/ui/buttons';
import { useAppTheme } from '@/ui/theme';
import { getPanelOffsets } from './panel_sizes';
import { usePanel } from './panel_view';

/** Dims the board under an expanded panel. A press on it lowers the panel. */
export function BoardShade({ onPress }: { onPress: () => void }) {
  const { place, heights, offset } = usePanel();
  const theme = useAppTheme();
  const [, middle] = getPanelOffsets(heights);
  const shade = useAnimatedStyle(() => ({
    opacity: interpolate(offset.get(), [0, middle], [0.4, 0], 'clamp'),
  }));
  return (
    <>
      <Animated.View style={[styles.shade, { backgroundColor: theme.gray600 }, shade]} />
      {place === 'expanded' && (
        <BarePressable
          accessibilityLabel="Minimize"
          accessibilityRole="button"
          onPress={onPress}
          style={StyleSheet.absoluteFill}
        />
      )}
    </>
  );
}

/**
 * How much of the panel's view lies above its visible edge. In browsers a quick pull that has left
 * the view before the next frame would be lost.
 */
export const ROOM_ABOVE = 160;

/** What stands on the panel's upper edge and moves with it. Nothing does while it is expanded. */
export function RidingOnPanel({ children }: { children: ReactNode }) {
  const { heights, offset } = usePanel();
  const [, middle] = getPanelOffsets(heights);
  const fade = useAnimatedStyle(() => ({
    opacity: interpolate(offset.get(), [middle / 2, middle], [0, 1], 'clamp'),
  }));
  return (
    <Animated.View pointerEvents="box-none" style={[styles.rider, fade]}>
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  shade: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  // What stands there may reach down over the panel.
  rider: { height: ROOM_ABOVE, justifyContent: 'flex-end', zIndex: 1 },
});
