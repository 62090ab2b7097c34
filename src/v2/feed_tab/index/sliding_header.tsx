import { type ReactNode, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { createThemedStyleSheet } from '@/ui/theme';
import { clamp } from '@/utils/numbers';

/** What it leaves free at the list's top, and how far it slides at most. */
export const HEADER_ROOM = 84;

/** The offset from which the slide is measured, after the list has been scrolled to `offset`. */
export function moveReference(reference: number, offset: number): number {
  if (Math.abs(reference - offset) < HEADER_ROOM) return reference;
  return Math.max(offset >= reference ? offset - HEADER_ROOM : offset, 0);
}

/** How far the header is away: it goes with the content, and comes back with the first scroll up. */
export function useHeaderSlide() {
  const reference = useRef(0);
  const slide = useSharedValue(0);
  function onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { y } = nativeEvent.contentOffset;
    reference.current = moveReference(reference.current, y);
    slide.set(clamp(y - reference.current, 0, HEADER_ROOM));
  }
  /** For another list, which starts at its top. */
  function bringBack() {
    reference.current = 0;
    slide.set(0);
  }
  return { slide, onScroll, bringBack };
}

interface SlidingHeaderProps {
  slide: SharedValue<number>;
  children: ReactNode;
}

/** Lies over the top of a list. */
export function SlidingHeader({ slide, children }: SlidingHeaderProps) {
  const styles = themed.useThemedStyles();
  const position = useAnimatedStyle(() => ({ transform: [{ translateY: -slide.get() }] }));
  return <Animated.View style={[styles.header, position]}>{children}</Animated.View>;
}

const themed = createThemedStyleSheet((theme) => ({
  header: {
    position: 'absolute',
    top: 0,
    right: 0,
    left: 0,
    height: 80,
    backgroundColor: theme.backgroundBase,
  },
}));
