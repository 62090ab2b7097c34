import { Animated, StyleSheet, View } from 'react-native';

export interface RingLook {
  /** The diameter. */
  size: number;
  /** The thickness. */
  width: number;
  tintColor: string;
  backgroundColor?: string;
  lineCap?: 'butt' | 'round';
}

/**
 * An arc from the top, clockwise, for a progress from 0 to 1. Each half of the circle is a window
 * into which a half ring turns: unlike a path's length, turns are animated without the script.
 */
export function ProgressRing({
  size,
  width,
  tintColor,
  backgroundColor = 'transparent',
  lineCap,
  progress,
}: RingLook & { progress: Animated.Value }) {
  const half = size / 2;
  const square = { position: 'absolute', width: size, height: size } as const;
  const ring = { ...square, borderRadius: half, borderWidth: width };
  const cap = { width, height: width, borderRadius: width / 2, backgroundColor: tintColor };
  const turn = (inputRange: number[], from: number, to: number) => ({
    transform: [
      {
        rotate: progress.interpolate({
          inputRange,
          outputRange: [`${from}deg`, `${to}deg`],
          extrapolate: 'clamp',
        }),
      },
    ],
  });

  const halves = [
    { left: half, turn: turn([0, 0.5], 0, 180) },
    { left: 0, turn: turn([0.5, 1], 180, 360) },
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
        [0, 360].map((end) => (
          <Animated.View key={end} style={[square, styles.centered, turn([0, 1], 0, end)]}>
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
