import {
  type DimensionValue,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { Pulse } from '../motion';
import { useGetTheme } from '../theme';
import { BREATH } from './shimmer_placeholder';
import { PlainSkeleton, repeat } from './skeleton_parts';

type Bar = readonly [width: DimensionValue, height: number, corners?: number];

/** A circle of that size, a bar, bars one under the other, or room that pushes the rest to the end. */
export type SkeletonShape = number | Bar | { bars: readonly Bar[] } | 'space';

interface SkeletonRowsProps {
  count: number;
  /** A row's lines, from the top, and each line's shapes, from the left. */
  lines: readonly (readonly SkeletonShape[])[];
  color?: string;
  rowStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
}

function Shape({ shape, color }: { shape: SkeletonShape; color: string }) {
  if (shape === 'space') return <View style={styles.space} />;
  if (typeof shape === 'number') {
    return (
      <View
        style={{ width: shape, height: shape, borderRadius: shape / 2, backgroundColor: color }}
      />
    );
  }
  if ('bars' in shape) {
    return (
      <View style={styles.bars}>
        {shape.bars.map((bar, place) => (
          <Shape color={color} key={place} shape={bar} />
        ))}
      </View>
    );
  }
  const [width, height, borderRadius = 9] = shape;
  return <View style={[styles.bar, { width, height, borderRadius, backgroundColor: color }]} />;
}

/** So many equal rows of shapes, where a list is on its way. */
export function SkeletonRows({ count, lines, color, rowStyle, style }: SkeletonRowsProps) {
  const { placeholderColor } = useGetTheme();
  return (
    <PlainSkeleton style={style}>
      {repeat(count, () => (
        <View style={[styles.row, rowStyle]}>
          {lines.map((shapes, line) => (
            <Pulse {...BREATH} key={line} style={styles.line}>
              {shapes.map((shape, place) => (
                <Shape color={color ?? placeholderColor} key={place} shape={shape} />
              ))}
            </Pulse>
          ))}
        </View>
      ))}
    </PlainSkeleton>
  );
}

const styles = StyleSheet.create({
  row: { justifyContent: 'center', gap: 8, paddingHorizontal: 16 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  bar: { flexShrink: 1 },
  bars: { gap: 6 },
  space: { flexGrow: 1 },
});
