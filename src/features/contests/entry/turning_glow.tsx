/*
 * Draws a gradient over the whole of its parent and animates it with one shared value, from which
 * opacity, rotation and scale are all derived, so they stay in step.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

const COLORS = ['#bd66ff', '#ffffff'] as const;
const WAY = { duration: 3000 };

/** Light that turns and grows behind a button, there and back. */
export function TurningGlow() {
  const time = useSharedValue(0);
  useEffect(() => time.set(withRepeat(withTiming(1, WAY), -1, true)), [time]);
  // Halfway, at 0.5, the opacity is 0.875, the turn 180 degrees and the scale 5.
  const turn = useAnimatedStyle(() => ({
    opacity: 0.75 + 0.25 * time.get(),
    transform: [{ rotate: `${360 * time.get()}deg` }, { scale: 1 + 8 * time.get() }],
  }));
  return (
    <Animated.View style={[StyleSheet.absoluteFill, turn]}>
      <LinearGradient colors={COLORS} end={{ x: 1, y: 0 }} style={StyleSheet.absoluteFill} />
    </Animated.View>
  );
}
