import { LinearGradient as Fill } from 'expo-linear-gradient';
import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import { Defs, LinearGradient, Path, Stop, Svg } from '@/ui/svg';
import { redesignDarkTheme, useAppTheme } from '@/ui/theme';

const WIDTH = 400;
const HEIGHT = 360;

/** Yard lines lie closer together the further away they are. */
const YARD_LINES = [0, 16, 38, 68, 108, 160, 228, 316, 430];

/** How far the field reaches to either side at a height of the picture. */
const reach = (y: number) => 70 + y * 0.75;
const line = (y: number, from: number, to: number) =>
  `M${WIDTH / 2 + from * reach(y)} ${y}H${WIDTH / 2 + to * reach(y)}`;

const LINES = [
  ...YARD_LINES.map((y) => line(y, -1, 1)),
  ...[-1, 1].map(
    (side) => `M${WIDTH / 2 + side * reach(0)} 0L${WIDTH / 2 + side * reach(430)} 430`,
  ),
].join('');

/** Short strokes halfway between the yard lines. */
const HASH_MARKS = YARD_LINES.slice(1)
  .map((y, index) => (y + YARD_LINES[index]) / 2)
  .flatMap((y) => [line(y, -0.28, -0.22), line(y, 0.22, 0.28)])
  .join('');

/** A playing field at night, seen from its end, that fades into the dark. */
export function FieldBackdrop() {
  const { green } = useAppTheme();
  // Each slide has a field of its own.
  const fade = useId();
  return (
    <View pointerEvents="none" style={StyleSheet.absoluteFill}>
      <Fill
        colors={[redesignDarkTheme.backgroundDark, '#11344a']}
        style={StyleSheet.absoluteFill}
      />
      <View style={styles.field}>
        <Svg
          height="100%"
          preserveAspectRatio="xMidYMin slice"
          viewBox={`0 0 ${WIDTH} ${HEIGHT}`}
          width="100%"
        >
          <Defs>
            <LinearGradient
              gradientUnits="userSpaceOnUse"
              id={fade}
              x1="0"
              x2="0"
              y1="0"
              y2={HEIGHT}
            >
              <Stop offset="0" stopColor={green} stopOpacity={0} />
              <Stop offset="1" stopColor={green} stopOpacity={0.35} />
            </LinearGradient>
          </Defs>
          <Path d={LINES + HASH_MARKS} fill="none" stroke={`url(#${fade})`} strokeWidth={1.5} />
        </Svg>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  field: { position: 'absolute', left: 0, right: 0, bottom: 0, height: '45%', overflow: 'hidden' },
});
