import { createContext, use, useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { HAS_NATIVE_DRIVER } from '../native_driver';

/** True around what is out of sight: in a browser every pulse costs a redraw a frame. */
export const PulsesRest = createContext(false);

/** A value that swings from 0 to 1 and back without end, taking `duration` each way. */
export function usePulse(duration: number, delay = 0): Animated.Value {
  const [value] = useState(() => new Animated.Value(0));
  const isResting = use(PulsesRest);

  useEffect(() => {
    if (isResting) return;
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
  }, [value, duration, delay, isResting]);

  return value;
}
