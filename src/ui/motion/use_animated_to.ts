import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { HAS_NATIVE_DRIVER } from '../native_driver';

/** A value that starts at its target and glides to each new one: for opacities and transforms. */
export function useAnimatedTo(toValue: number, duration: number, delay = 0): Animated.Value {
  const [value] = useState(() => new Animated.Value(toValue));
  const [first] = useState(toValue);
  const [hasMoved, setHasMoved] = useState(false);
  if (!hasMoved && toValue !== first) setHasMoved(true);

  useEffect(() => {
    if (!hasMoved) return;
    const glide = Animated.timing(value, {
      toValue,
      duration,
      delay,
      useNativeDriver: HAS_NATIVE_DRIVER,
    });
    glide.start();
    return () => glide.stop();
  }, [value, toValue, duration, delay, hasMoved]);

  return value;
}
