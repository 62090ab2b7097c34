import { type ReactNode, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { useTimeout } from '../hooks/use_timeout';
import { useAnimatedTo } from '../motion';

export interface FadingSkeletonProps {
  /** The content is there. */
  triggerFadeOut?: boolean;
  /** How long it waits before it fades. */
  delay?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const FADE_TIME = 200;
const GONE_AFTER = 300;

/** Lies over content that is on its way, lets touches through, and fades away when it has come. */
export function FadingSkeleton({
  triggerFadeOut = false,
  delay = 0,
  style,
  children,
}: FadingSkeletonProps) {
  // Content that is there from the start is never covered; one that loads again is covered again.
  const [isGone, setIsGone] = useState(triggerFadeOut);
  if (isGone && !triggerFadeOut) setIsGone(false);
  useTimeout(() => setIsGone(true), triggerFadeOut && !isGone ? delay + GONE_AFTER : null);
  const opacity = useAnimatedTo(triggerFadeOut ? 0 : 1, FADE_TIME, delay);

  if (isGone) return null;
  return (
    <Animated.View
      accessibilityLabel={localize(KEYS.feedback.loading)}
      accessibilityRole="progressbar"
      accessible
      style={[styles.cover, style, { opacity }]}
    >
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  cover: { position: 'absolute', inset: 0, overflow: 'hidden', pointerEvents: 'none' },
});
