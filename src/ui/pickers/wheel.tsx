import { LinearGradient } from 'expo-linear-gradient';
import { Pressable, StyleSheet, View } from 'react-native';
import { SnapView } from '../drag';
import { AppText } from '../text';
import { useGetTheme } from '../theme';
import { useSteps } from './use_steps';

interface WheelProps {
  label: string;
  items: readonly string[];
  index: number;
  onChange: (index: number) => void;
}

const ROW_HEIGHT = 40;
/** Two rows show on either side of the chosen one. */
const MARGIN = 2 * ROW_HEIGHT;

/** A column of values that is turned until the wanted one stands between the lines. */
export function Wheel({ label, items, index, onChange }: WheelProps) {
  const theme = useGetTheme();
  const count = items.length;
  const valueText = items[index];
  const { motion, control } = useSteps({
    count,
    distance: -ROW_HEIGHT,
    index,
    onChange,
    label,
    valueText,
  });
  const ground = theme.primaryBackgroundColor;

  return (
    <View {...control} style={styles.wheel}>
      {/* It gives a little at its ends, so that a pull there is not the sheet's. */}
      <SnapView
        {...motion}
        bounds={{ min: -count * ROW_HEIGHT, max: ROW_HEIGHT }}
        style={styles.column}
        testID={label}
      >
        {items.map((item, row) => (
          <Pressable
            accessible={false}
            aria-hidden
            key={row}
            onPress={() => onChange(row)}
            style={styles.row}
            tabIndex={-1}
          >
            <AppText
              color={row === index ? theme.primaryTextColor : theme.secondaryTextColor}
              numberOfLines={1}
              style={styles.text}
            >
              {item}
            </AppText>
          </Pressable>
        ))}
      </SnapView>
      <LinearGradient
        colors={[ground, `${ground}00`, `${ground}00`, ground]}
        locations={[0, 0.4, 0.6, 1]}
        style={styles.veil}
      >
        <View style={[styles.lines, { borderColor: theme.formButtonBorderColor }]} />
      </LinearGradient>
    </View>
  );
}

const styles = StyleSheet.create({
  wheel: { flex: 1, height: ROW_HEIGHT + 2 * MARGIN, overflow: 'hidden' },
  column: { paddingVertical: MARGIN },
  row: { height: ROW_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: 20 },
  veil: { position: 'absolute', inset: 0, justifyContent: 'center', pointerEvents: 'none' },
  lines: {
    height: ROW_HEIGHT,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
});
