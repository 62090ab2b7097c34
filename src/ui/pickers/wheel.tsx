import { LinearGradient } from 'expo-linear-gradient';
import { useRef } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { clamp } from '@/utils/numbers';
import { BarePressable } from '../buttons';
import { SnapView } from '../drag';
import { useSyncedRef } from '../hooks/use_synced_ref';
import { Center } from '../layout';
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
/** So many rows show on either side of the chosen one. */
const ROWS_BESIDE = 2;
const MARGIN = ROWS_BESIDE * ROW_HEIGHT;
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

  const view = useRef<View>(null);
  // The next tap may come before the last one has been drawn.
  const indexRef = useSyncedRef(index);
  /** All rows are one button, so that quick taps in one place turn it row by row. */
  const turnTo = ({ nativeEvent: { pageY } }: GestureResponderEvent) =>
    view.current?.measure((_x, _y, _width, _height, _pageX, top) => {
      const steps = Math.floor((pageY - top) / ROW_HEIGHT) - ROWS_BESIDE;
      indexRef.current = clamp(indexRef.current + steps, 0, count - 1);
      onChange(indexRef.current);
    });

  return (
    <View {...control} ref={view} style={[styles.wheel, { flex: width }]}>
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
        <BarePressable accessible={false} aria-hidden onPress={turnTo} tabIndex={-1}>
          {drawn.map((item, place) => (
            <Center key={first + place} style={styles.row}>
              <AppText
                color={first + place === index ? theme.primaryTextColor : theme.secondaryTextColor}
                numberOfLines={1}
                style={styles.text}
              >
                {item}
              </AppText>
            </Center>
          ))}
        </BarePressable>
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
  row: { height: ROW_HEIGHT },
  text: { fontSize: 20 },
  veil: { position: 'absolute', inset: 0, justifyContent: 'center', pointerEvents: 'none' },
  lines: {
    height: ROW_HEIGHT,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
});
