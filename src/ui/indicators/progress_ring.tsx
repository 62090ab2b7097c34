import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { clamp } from '@/utils/numbers';

export interface RingLook {
  /** The diameter. */
  size: number;
  /** The thickness. */
  width: number;
  tintColor: string;
  backgroundColor?: string;
  lineCap?: 'butt' | 'round';
}

/** Keyframes: a part of the ring turns while its half of the time runs, and else rests. */
const turns = (from: number, to: number, start: string, end: string) => {
  const at = (angle: number) => ({ transform: [{ rotate: `${angle}deg` }] });
  return { '0%': at(from), [start]: at(from), [end]: at(to), '100%': at(to) };
};

const FIRST_HALF = turns(0, 180, '0%', '50%');
const SECOND_HALF = turns(180, 360, '50%', '100%');
const WHOLE_TURN = turns(0, 360, '0%', '100%');

/** Of an arc that is given another length. */
const GROWTH = 250;

interface ProgressRingProps extends RingLook {
  duration?: number;
  /** From 0 to 1: how much of it there is, for an arc that stands still. */
  progress?: number;
}

/**
 * An arc from the top, clockwise, that grows to a full ring in `duration` milliseconds; without one
 * it is as long as its `progress`. Each half of the circle is a window into which a half ring turns: unlike a path's
 * length, turns are animated without the script, in browsers too.
 */
export function ProgressRing({
  size,
  width,
  tintColor,
  backgroundColor = 'transparent',
  lineCap,
  duration,
  progress = 1,
}: ProgressRingProps) {
  const half = size / 2;
  const square = { position: 'absolute', width: size, height: size } as const;
  const ring = { ...square, borderRadius: half, borderWidth: width };
  const cap = { width, height: width, borderRadius: width / 2, backgroundColor: tintColor };
  const standAt = (from: number, to: number) =>
    ({
      transform: [{ rotate: `${clamp(360 * progress, from, to)}deg` }],
      transitionProperty: 'transform',
      transitionDuration: GROWTH,
    }) as const;
  const follow = (animationName: ReturnType<typeof turns>, ...angles: [number, number]) =>
    duration
      ? ({
          animationName,
          animationDuration: duration,
          animationTimingFunction: 'linear',
          animationFillMode: 'forwards',
        } as const)
      : standAt(...angles);

  const halves = [
    { left: half, turn: follow(FIRST_HALF, 0, 180) },
    { left: 0, turn: follow(SECOND_HALF, 180, 360) },
  ];
  return (
    <View style={{ width: size, height: size }}>
      <View style={[ring, { borderColor: backgroundColor }]} />
      {halves.map(({ left, turn }) => (
        <View key={left} style={[styles.window, { left, width: half, height: size }]}>
          <Animated.View style={[square, { left: -left }, turn]}>
            <View style={[styles.window, { width: half, height: size }]}>
              <View style={[ring, { borderColor: tintColor }]} />
            </View>
          </Animated.View>
        </View>
      ))}
      {lineCap === 'round' &&
        [undefined, follow(WHOLE_TURN, 0, 360)].map((turn, index) => (
          <Animated.View key={index} style={[square, styles.centered, turn]}>
            <View style={cap} />
          </Animated.View>
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  window: { position: 'absolute', overflow: 'hidden' },
  centered: { alignItems: 'center' },
});
