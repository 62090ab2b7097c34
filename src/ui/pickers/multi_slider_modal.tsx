import { StyleSheet, View } from 'react-native';
import { clamp } from '@/utils/numbers';
import { useLocalCopy } from '../hooks/use_local_copy';
import { useModalSize } from '../sheets';
import { AppText } from '../text';
import { ColorsV2, Fonts, getMainColorForSport, useGetTheme } from '../theme';
import { type Range, RangeSlider, sortRange } from './range_slider';
import { SelectionSheet, type SelectionSheetProps } from './selection_sheet';

interface MultiSliderModalProps extends SelectionSheetProps {
  initValues: Range;
  maxValue: number;
  sport?: string;
  onConfirm?: (range: Range) => void;
}

const STEP = 5;
const LABEL_WIDTH = 110;
/** From the sheet's edges to the ends of the track. */
const SIDE = 40;
const SHEET_PADDING = 24;
const EDGE_GAP = 8;

/** Asks for a range of dollar amounts. */
export function MultiSliderModal({
  initValues,
  maxValue,
  sport,
  onConfirm,
  ...sheet
}: MultiSliderModalProps) {
  const [markers, setMarkers] = useLocalCopy(initValues, initValues.join());
  const [low, high] = sortRange(markers);
  const color = getMainColorForSport(sport);
  const length = useModalSize().width - 2 * SIDE;

  const middle = ((low + high) / 2 / maxValue) * length;
  const reach = SIDE - EDGE_GAP;
  const left = clamp(middle - LABEL_WIDTH / 2, -reach, length + reach - LABEL_WIDTH);

  return (
    <SelectionSheet {...sheet} onConfirm={() => onConfirm?.([low, high])}>
      <View style={styles.slider}>
        <RangeLabel color={`${color}4d`} high={high} left={left} low={low} />
        <RangeSlider
          color={color}
          describe={(amount) => `$${amount}`}
          length={length}
          max={maxValue}
          onChange={setMarkers}
          step={STEP}
          values={markers}
        />
      </View>
    </SelectionSheet>
  );
}

function RangeLabel(props: { low: number; high: number; left: number; color: string }) {
  const theme = useGetTheme();
  const amount = (value: number) => (
    <AppText color={theme.secondaryTextColor} style={styles.currency}>
      $
      <AppText color={theme.primaryTextColor} style={styles.amount}>
        {value}
      </AppText>
    </AppText>
  );
  return (
    <View style={[styles.label, { left: props.left }]}>
      <View style={[styles.pill, { backgroundColor: props.color }]}>
        {amount(props.low)}
        <AppText color={ColorsV2.APP_GREY_200} style={styles.to}>
          to
        </AppText>
        {amount(props.high)}
      </View>
      <View style={[styles.pointer, { borderTopColor: props.color }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  slider: { marginHorizontal: SIDE - SHEET_PADDING, marginTop: 30, marginBottom: 36 },
  label: { width: LABEL_WIDTH, alignItems: 'center' },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    minWidth: LABEL_WIDTH,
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
