/*
 * Runs a single looping value from 0 to 1 and lets each dot derive its opacity from it, so the
 * dots cannot drift apart. The effect restarts the loop when the looks change and stops it on
 * unmount.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { HAS_NATIVE_DRIVER } from '../native_driver';

interface LoadingDotsProps {
  /** At least 2. */
  numDots?: number;
  dotSize?: number;
  color?: string;
}

const TIME_PER_DOT = 350;
const DIM = 0.4;

/** A row of dots of which one is bright at a time, from left to right. */
export function LoadingDots({ numDots = 3, dotSize = 7, color = '#ffffff' }: LoadingDotsProps) {
  const [progress] = useState(() => new Animated.Value(0));

  // biome-ignore lint/correctness/useExhaustiveDependencies: new looks start the round afresh
  useEffect(() => {
    progress.setValue(0);
    // One round of three dots takes 1050 ms. `isInteraction` is off because an endless animation
    // would otherwise hold up work that waits for interactions to finish.
    const loop = Animated.loop(
      Animated.timing(progress, {
        toValue: 1,
        duration: TIME_PER_DOT * numDots,
        easing: Easing.linear,
        useNativeDriver: HAS_NATIVE_DRIVER,
        isInteraction: false,
      }),
    );
    loop.start();
    return () => loop.stop();
  }, [progress, numDots, dotSize, color]);

  // Three dots peak at 0, 0.5 and 1. At 0.25 the first two are both at 0.7, halfway between bright
  // and dim. A single dot would divide 0 by 0.
  const positions = Array.from({ length: numDots }, (_, index) => index / (numDots - 1));
  return (
    <View
      style={styles.row}
      accessibilityRole="progressbar"
      accessibilityLabel={localize(KEYS.feedback.loading)}
    >
      {positions.map((position) => (
        <Animated.View
          key={position}
          style={{
            width: dotSize,
            height: dotSize,
            borderRadius: dotSize / 2,
            backgroundColor: color,
            opacity: progress.interpolate({
              inputRange: positions,
              outputRange: positions.map((point) => (point === position ? 1 : DIM)),
            }),
          }}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 2 } });
