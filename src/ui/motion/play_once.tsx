import { type ReactNode, useEffect, useState } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import { HAS_NATIVE_DRIVER } from '../native_driver';

export interface PlayOnceProps {
  property: 'opacity' | 'scaleX';
  /** Passed through at an even pace, from the first to the last. A constant. */
  values: readonly number[];
  duration: number;
  /** So much of it is over when the view appears. */
  elapsed?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A view that changes once while it is there, off the script thread. */
export function PlayOnce(props: PlayOnceProps) {
  const { property, values, duration, elapsed = 0, style, children } = props;
  const [course] = useState(() => new Animated.Value(elapsed / duration));
  useEffect(() => {
    const animation = Animated.timing(course, {
      toValue: 1,
      duration: Math.max(0, duration - elapsed),
      easing: (time) => time,
      useNativeDriver: HAS_NATIVE_DRIVER,
      isInteraction: false,
    });
    animation.start();
    return () => animation.stop();
  }, [course, duration, elapsed]);

  const value = course.interpolate({
    inputRange: values.map((_, index) => index / (values.length - 1)),
    outputRange: [...values],
  });
  const look = property === 'opacity' ? { opacity: value } : { transform: [{ scaleX: value }] };
  return <Animated.View style={[style, look]}>{children}</Animated.View>;
}
