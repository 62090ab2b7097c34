// A file of its own, so that a control at rest does not load the animation library.
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { useAppTheme } from '../theme';

const LOOP = { duration: 4000, easing: Easing.linear };

/** A disc that spreads and fades, again and again; `start` is where in its loop it begins. */
export function PulseRing({ size, start }: { size: number; start: number }) {
  const { mint } = useAppTheme();
  const time = useSharedValue(0);
  useEffect(() => time.set(withRepeat(withTiming(1, LOOP), -1)), [time]);
  const spread = useAnimatedStyle(() => {
    const age = (time.get() + start) % 1;
    return { opacity: 0.6 * (1 - age), transform: [{ scale: 0.3 + 0.7 * age }] };
  });
  const disc = { width: size, height: size, borderRadius: size / 2, backgroundColor: mint };
  return <Animated.View style={[styles.ring, disc, spread]} />;
}

const styles = StyleSheet.create({ ring: { position: 'absolute', pointerEvents: 'none' } });
