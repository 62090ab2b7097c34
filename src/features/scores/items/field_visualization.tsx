import { StyleSheet, View } from 'react-native';
import { useAppTheme } from '@/ui/theme';

interface FieldVisualizationProps {
  /** The bases with a runner, by their numbers. */
  bases: readonly number[];
  size?: number;
}

/** A square of four, which stands on its corner: home, which isn't drawn, is at the foot. */
const PLACES = [
  { base: 3, left: 0, top: 0 },
  { base: 2, left: 1, top: 0 },
  { base: 1, left: 1, top: 1 },
];

/** The bases of a baseball field; the occupied ones are lit. */
export function FieldVisualization({ bases, size = 24 }: FieldVisualizationProps) {
  const { salmon, gray500 } = useAppTheme();
  const occupied = PLACES.filter(({ base }) => bases.includes(base));
  const label = occupied.map(({ base }) => NAMES[base]).join(', ');
  return (
    <View
      aria-label={label ? `Runners: ${label}` : 'No runners'}
      role="img"
      style={[
        { width: size, height: size },
        { transform: [{ rotate: '-45deg' }, { translateY: size / 3 }] },
      ]}
    >
      {PLACES.map(({ base, left, top }) => (
        <View
          key={base}
          style={[
            styles.base,
            {
              left: (left / 2 + 1 / 16) * size,
              top: (top / 2 + 1 / 16) * size,
              width: (3 / 8) * size,
              height: (3 / 8) * size,
              backgroundColor: bases.includes(base) ? salmon : gray500,
            },
          ]}
        />
      ))}
    </View>
  );
}

const NAMES: Record<number, string> = { 1: 'first base', 2: 'second base', 3: 'third base' };

const styles = StyleSheet.create({ base: { position: 'absolute' } });
