import { useState } from 'react';
import { Animated } from 'react-native';
import { HAS_NATIVE_DRIVER } from '../native_driver';

/** How far a view has scrolled, for what follows it without being drawn again. */
export function useScrollOffset(axis: 'x' | 'y') {
  const [scroll] = useState(() => {
    const offset = new Animated.Value(0);
    const mapping = [{ nativeEvent: { contentOffset: { [axis]: offset } } }];
    return { offset, onScroll: Animated.event(mapping, { useNativeDriver: HAS_NATIVE_DRIVER }) };
  });
  return scroll;
}
