import { type ReactNode, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import {
  Animated,
  Easing,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';
import { HAS_NATIVE_DRIVER } from '@/ui/native_driver';

/** The way of an object, through so many points at an even pace. */
interface Course {
  duration: number;
  /** In points, to the side that the mascot looks to, and down. */
  x: number[];
  y: number[];
  scale: number[];
  opacity: number[];
}

const COURSES = {
  /** An arc towards the opponent. */
  MASCOT_ATTACK: {
    duration: 900,
    x: [0, 60, 130, 200, 260],
    y: [0, -50, -65, -45, 0],
    scale: [0.3, 0.8, 1, 1, 1.2],
    opacity: [0, 1, 1, 1, 0],
  },
  /** Rises from the mascot and hangs over its head for a while. */
  MASCOT_DEFEAT: {
    duration: 1800,
    x: [0, 0, 0, 0, 0],
    y: [30, -10, -14, -10, -30],
    scale: [0.6, 1, 1, 1, 1],
    opacity: [0, 1, 1, 1, 0],
  },
} satisfies Record<string, Course>;

export type FlightKind = keyof typeof COURSES;

export interface AnimatedFlightHandle {
  /** Shows it flying after so many milliseconds, and then no more. */
  addFlyingObject: (kind: FlightKind, element: ReactNode, delay?: number) => void;
  cancel: () => void;
}

interface FlyingObject {
  key: number;
  kind: FlightKind;
  element: ReactNode;
  delay: number;
}

interface AnimatedFlightProps {
  ref?: Ref<AnimatedFlightHandle>;
  /** Flies to the left. */
  isMirrored?: boolean;
  style?: StyleProp<ViewStyle | ImageStyle>;
}

/** Where things fly out of a mascot. None does for whoever has asked the device for less motion. */
export function AnimatedFlight({ ref, isMirrored = false, style }: AnimatedFlightProps) {
  const [objects, setObjects] = useState<readonly FlyingObject[]>([]);
  const isCalm = useReducedMotion();
  const count = useRef(0);
  useImperativeHandle(ref, () => ({
    addFlyingObject(kind, element, delay = 0) {
      if (isCalm) return;
      count.current += 1;
      const key = count.current;
      setObjects((others) => [...others, { key, kind, element, delay }]);
    },
    cancel: () => setObjects([]),
  }));
  return (
    <View aria-hidden style={[style as StyleProp<ViewStyle>, styles.sky]}>
      {objects.map(({ key, ...object }) => (
        <Flight
          {...object}
          isMirrored={isMirrored}
          key={key}
          onEnd={() => setObjects((others) => others.filter((other) => other.key !== key))}
        />
      ))}
    </View>
  );
}

interface FlightProps extends Omit<FlyingObject, 'key'> {
  isMirrored: boolean;
  onEnd: () => void;
}

function Flight({ kind, element, delay, isMirrored, onEnd }: FlightProps) {
  const [progress] = useState(() => new Animated.Value(0));
  const latestEnd = useRef(onEnd);
  const { duration, x, y, scale, opacity } = COURSES[kind];
  useEffect(() => {
    const animation = Animated.timing(progress, {
      toValue: 1,
      delay,
      duration,
      easing: Easing.linear,
      isInteraction: false,
      useNativeDriver: HAS_NATIVE_DRIVER,
    });
    animation.start(({ finished }) => {
      if (finished) latestEnd.current();
    });
    return () => animation.stop();
  }, [progress, delay, duration]);

  const along = (outputRange: number[]) =>
    progress.interpolate({
      inputRange: outputRange.map((_, index) => index / (outputRange.length - 1)),
      outputRange,
    });
  const transform = [
    { translateX: along(isMirrored ? x.map((step) => -step) : x) },
    { translateY: along(y) },
    { scale: along(scale) },
  ];
  return (
    <Animated.View style={[styles.object, { opacity: along(opacity), transform }]}>
      {element}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  sky: { alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  object: { position: 'absolute' },
});
