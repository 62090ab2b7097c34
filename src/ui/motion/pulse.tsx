import { type ReactNode, useEffect, useState } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import { HAS_NATIVE_DRIVER } from '../native_driver';

export interface PulseProps {
  /** The opacities between which it swings. */
  from: number;
  to: number;
  /** Of each way. */
  duration: number;
  delay?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A view whose opacity swings there and back without end, off the script thread. */
export function Pulse({ from, to, duration, delay = 0, style, children }: PulseProps) {
  const [value] = useState(() => new Animated.Value(0));

  useEffect(() => {
    // One animation there and back: a loop of two would need the script at every turn.
    const loop = Animated.loop(
      Animated.timing(value, {
        toValue: 1,
        duration: 2 * duration,
        easing: (time) => Math.sin(time * Math.PI) ** 2,
        useNativeDriver: HAS_NATIVE_DRIVER,
        isInteraction: false,
      }),
    );
    const timer = setTimeout(() => loop.start(), delay);
    return () => {
      clearTimeout(timer);
      loop.stop();
    };
  }, [value, duration, delay]);

  const opacity = value.interpolate({ inputRange: [0, 1], outputRange: [from, to] });
  return <Animated.View style={[style, { opacity }]}>{children}</Animated.View>;
}
