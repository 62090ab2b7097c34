/*
 * Draws a slider for one dollar amount or for a range of two, with a label above the track that
 * follows the thumbs. The length of the values decides which slider is used, and changes come back
 * in the same shape. The component keeps no state: a drag goes to the owner through onChange, and
 * thumbs and label move when new values come in. The label is centred over the amounts but held
 * back near the ends of the track so that it stays within the window.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { clamp } from '@/utils/numbers';
import { AppText } from '../text';
import { ColorsV2, Fonts, getMainColorForSport, useGetTheme } from '../theme';
import { type Range, RangeSlider, Slider, sortRange, THUMB_SIZE } from './range_slider';

interface DollarSliderProps<Values extends [number] | Range> {
  /** One amount, or the two ends of a range in either order. */
  values: Values;
  onChange: (values: Values) => void;
  /**
   * The amount at the far end of the track. The label's position is divided by it, so it has to be
   * above 0.
   */
  max: number;
  /** Of the track. */
  length: number;
  sport?: string;
  /** Names the one amount for screen readers. */
  label?: string;
  style?: StyleProp<ViewStyle>;
}

const STEP = 5;
const AMOUNT_WIDTH = 60;
const RANGE_WIDTH = 110;
/** What the window leaves free at either end of the track. */
export const DOLLAR_SLIDER_SIDE = 40;
/**
 * What stays free between the label and the edge of the window.
 */
const EDGE_GAP = 8;

/**
 * Tells the compiler what the length means, so that each slider below gets values of its own type.
 */
const isRange = (values: readonly number[]): values is Range => values.length === 2;

/** Sets an amount, or a range of them, under a label that says it. */
export function DollarSlider<Values extends [number] | Range>({
  values,
  onChange,
  max,
  length,
  sport,
  label = '',
  style,
}: DollarSliderProps<Values>) {
  // The label appends two hex digits of opacity to this, which works only for a colour written as
  // # and six digits.
  const color = getMainColorForSport(sport);
  // Sorted for the label alone, so that it reads from low to high. The slider gets the values as
  // they came, because its thumbs may have passed each other.
  const amounts: readonly number[] = isRange(values) ? sortRange(values) : values;
  const width = isRange(values) ? RANGE_WIDTH : AMOUNT_WIDTH;
  // The middle of the amounts in track units. For 0 and 150 with a max of 500 and a length of 300
  // it is 75 / 500 * 300 = 45.
  const middle = ((amounts[0] + amounts[amounts.length - 1]) / 2 / max) * length;
  const reach = DOLLAR_SLIDER_SIDE - EDGE_GAP;
  // Half a thumb is added because the track begins that far inside the slider's box. A range label
  // at middle 45 starts at 45 - 55 = -10; at middle 0 it would start at -55 and is held at -32.
  const left = THUMB_SIZE / 2 + clamp(middle - width / 2, -reach, length + reach - width);
  const track = {
    color,
    length,
    max,
    step: STEP,
    describe: (amount: number) => `$${amount}`,
  };
  // The compiler can't link the branch taken below to the type parameter. The cast holds as long
  // as each branch reports as many amounts as it was given.
  const change = onChange as (values: readonly number[]) => void;

  return (
    <View style={[styles.slider, { width: length + THUMB_SIZE }, style]}>
      <AmountLabel amounts={amounts} color={`${color}4d`} left={left} width={width} />
      {isRange(values) ? (
        <RangeSlider {...track} onChange={change} values={values} />
      ) : (
        <Slider {...track} label={label} onChange={(value) => change([value])} value={values[0]} />
      )}
    </View>
  );
}

interface AmountLabelProps {
  amounts: readonly number[];
  left: number;
  width: number;
  color: string;
}

/**
 * The label isn't taken out of the layout: left merely shifts it sideways, so it keeps its height
 * above the track. Pill and pointer share a colour and are centred on each other, which keeps the
 * tip over the middle unless the label is held at an edge.
 */
function AmountLabel({ amounts, left, width, color }: AmountLabelProps) {
  const theme = useGetTheme();
  return (
    <View style={[styles.label, { left, width }]}>
      <View style={[styles.pill, { minWidth: width, backgroundColor: color }]}>
        {amounts.map((amount, index) => [
          index > 0 && (
            <AppText color={ColorsV2.APP_GREY_200} key="to" style={styles.to}>
              to
            </AppText>
          ),
          <AppText color={theme.secondaryTextColor} key={index} style={styles.currency}>
            $
            <AppText color={theme.primaryTextColor} style={styles.amount}>
              {amount}
            </AppText>
          </AppText>,
        ])}
      </View>
      <View style={[styles.pointer, { borderTopColor: color }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  slider: { alignSelf: 'center' },
  label: { alignItems: 'center' },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    height: 42,
    paddingHorizontal: 6,
    borderRadius: 12,
  },
  currency: { fontFamily: Fonts.POPPINS_EXTRABOLD, fontSize: 16 },
  amount: { fontFamily: Fonts.POPPINS_EXTRABOLD, fontSize: 18 },
  to: { fontFamily: Fonts.POPPINS_MEDIUM, fontSize: 10 },
  pointer: {
    borderTopWidth: 8,
    borderLeftWidth: 7,
    borderRightWidth: 7,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
  },
});
