import { StyleSheet, View, type ViewStyle } from 'react-native';
import type { PulseProps } from './pulse';

/** The browser plays it by itself, whereas `Animated` would draw the view again in every frame. */
export function Pulse({ swing, duration, delay = 0, style }: PulseProps) {
  const timing = { animationDuration: `${duration}ms`, animationDelay: `${delay}ms` };
  return <View style={[style, swings[swing], timing as ViewStyle]} />;
}

const swingBetween = (from: number, to: number) =>
  ({
    opacity: from,
    animationKeyframes: [{ from: { opacity: from }, to: { opacity: to } }],
    animationDirection: 'alternate',
    animationIterationCount: 'infinite',
    animationTimingFunction: 'ease-in-out',
  }) as ViewStyle;

const swings = StyleSheet.create({ appear: swingBetween(0, 1), dim: swingBetween(1, 0.5) });
