import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useTimeout } from '@/ui/hooks';

const DURATION = 250;

/** Fades its content out once it is gone, while what is below moves up into its room. */
export function Leaving({ isGone, children }: { isGone: boolean; children: ReactNode }) {
  const [height, setHeight] = useState(0);
  const [isOver, setIsOver] = useState(false);
  const share = useSharedValue(1);
  useEffect(() => {
    if (isGone) share.set(withTiming(0, { duration: DURATION }));
  }, [isGone, share]);
  useTimeout(() => setIsOver(true), isGone ? DURATION : null);

  const leaving = useAnimatedStyle(() => ({ height: share.get() * height, opacity: share.get() }));
  if (isOver) return null;
  return (
    <Animated.View style={isGone && [styles.leaving, leaving]}>
      <View
        onLayout={({ nativeEvent }) => !isGone && setHeight(nativeEvent.layout.height)}
        style={isGone && { height }}
      >
        {children}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({ leaving: { overflow: 'hidden', pointerEvents: 'none' } });
