import { type ReactNode, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { Center } from '../layout';
import { useAppTheme } from '../theme';

const LOOP_DURATION = 4000;
/** Where in the loop each ring begins. */
const RING_STARTS = [0, 1 / 3, 2 / 3];

interface PulsingWrapperProps {
  size: number;
  show: boolean;
  children?: ReactNode;
}

/** Draws the eye to a control, with rings that spread behind it. */
export function PulsingWrapper({ size, show, children }: PulsingWrapperProps) {
  return (
    <Center>
      {show && RING_STARTS.map((start) => <Ring key={start} size={size} start={start} />)}
      {children}
    </Center>
  );
}

function Ring({ size, start }: { size: number; start: number }) {
  const { mint } = useAppTheme();
  const time = useSharedValue(0);
  useEffect(() => {
    time.set(withRepeat(withTiming(1, { duration: LOOP_DURATION, easing: Easing.linear }), -1));
  }, [time]);
  const spread = useAnimatedStyle(() => {
    const age = (time.get() + start) % 1;
    return { opacity: 0.6 * (1 - age), transform: [{ scale: 0.3 + 0.7 * age }] };
  });
  const disc = { width: size, height: size, borderRadius: size / 2, backgroundColor: mint };
  return <Animated.View style={[styles.ring, disc, spread]} />;
}

const styles = StyleSheet.create({ ring: { position: 'absolute', pointerEvents: 'none' } });
