import { type ReactNode, use } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, { clamp, useAnimatedStyle } from 'react-native-reanimated';
import { ClipProgress } from './drawn_clip';

const ENTRANCES = {
  fade: { x: 0, y: 0, scale: 1 },
  below: { x: 0, y: 24, scale: 1 },
  above: { x: 0, y: -24, scale: 1 },
  left: { x: -40, y: 0, scale: 1 },
  right: { x: 40, y: 0, scale: 1 },
  pop: { x: 0, y: 0, scale: 0.3 },
};

/** Shares of the clip. */
const COMING = 0.08;
const GOING = 0.03;

export interface CueProps {
  /** When it comes and when it is gone, as shares of the clip from 0 to 1. */
  at: number;
  until?: number;
  from?: keyof typeof ENTRANCES;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A piece of a `DrawnClip` that enters at its time. It takes up its room all along. */
export function Cue({ at, until = 1, from = 'below', style, children }: CueProps) {
  const progress = use(ClipProgress);
  const { x, y, scale } = ENTRANCES[from];
  const motion = useAnimatedStyle(() => {
    const now = progress?.get() ?? 0;
    const away = (1 - clamp((now - at) / COMING, 0, 1)) ** 3;
    return {
      opacity: Math.min(1 - away, clamp((until - now) / GOING, 0, 1)),
      transform: [
        { translateX: x * away },
        { translateY: y * away },
        { scale: 1 + (scale - 1) * away },
      ],
    };
  });
  return <Animated.View style={[style, motion]}>{children}</Animated.View>;
}
