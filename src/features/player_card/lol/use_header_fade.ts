import { useState } from 'react';
import { Animated, Easing } from 'react-native';
import { HAS_NATIVE_DRIVER } from '@/ui/native_driver';

/** Scrolled so far, the header is as faint as it gets. */
const END = 100;
const START = 10;
const FAINTEST = 0.2;

/** How much of a header is still seen when its card is scrolled so far; further on it stays as it is. */
const getHeaderOpacity = (y: number) =>
  y > END ? undefined : y <= START ? 1 : Math.max((END - y) / END, FAINTEST);

export function useHeaderFade() {
  const [opacity] = useState(() => new Animated.Value(1));
  const follow = (y: number) => {
    const toValue = getHeaderOpacity(y);
    if (toValue === undefined) return;
    Animated.timing(opacity, {
      toValue,
      duration: 100,
      easing: Easing.out(Easing.ease),
      useNativeDriver: HAS_NATIVE_DRIVER,
    }).start();
  };
  return { opacity, follow };
}
