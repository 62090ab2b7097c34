import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { BarePressable } from '../buttons';
import { SnapView } from '../drag';
import { AppText } from '../text';
import { useAppTheme, useGetTheme } from '../theme';
import { useSteps } from './use_steps';

interface WheelProps {
  label: string;
  items: readonly string[];
  /** Its share of the row, 1 unless given. */
  width?: number;
  index: number;
  onChange: (index: number) => void;
}

const ROW_HEIGHT = 40;
/** Two rows show on either side of the chosen one. */
const MARGIN = 2 * ROW_HEIGHT;
/** Of a long column, only the rows that a flick can reach are drawn. */
const REACH = 24;

/** A column of values that is turned until the wanted one stands between the lines. */
export function Wheel({ label, items, width = 1, index, onChange }: WheelProps) {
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
  const ground = useAppTheme().backgroundDark;
  const first = Math.max(0, index - REACH);
  const drawn = items.slice(first, index + REACH + 1);
  const below = count - first - drawn.length;

  return (
    <View {...control} style={[styles.wheel, { flex: width }]}>
      {/* It gives a little at its ends, so that a pull there is not the sheet's. */}
      <SnapView
        {...motion}
        bounds={{ min: -count * ROW_HEIGHT, max: ROW_HEIGHT }}
        style={{
          paddingTop: MARGIN + first * ROW_HEIGHT,
          paddingBottom: MARGIN + below * ROW_HEIGHT,
        }}
        testID={label}
      >
        {drawn.map((item, place) => {
          const row = first + place;
          return (
            <BarePressable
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
            </BarePressable>
          );
        })}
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
  wheel: { height: ROW_HEIGHT + 2 * MARGIN, overflow: 'hidden' },
  row: { height: ROW_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: 20 },
  veil: { position: 'absolute', inset: 0, justifyContent: 'center', pointerEvents: 'none' },
  lines: {
    height: ROW_HEIGHT,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
});
