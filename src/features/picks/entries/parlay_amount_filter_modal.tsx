import { type ReactNode, useRef, useState } from 'react';
import { type TextInput, View } from 'react-native';
import { useAppSelectorShallowEqual } from '@/core/store';
import { BarePressable, Touchable } from '@/ui/buttons';
import { useAppWindowDimensions } from '@/ui/hooks';
import { AppTextInput } from '@/ui/inputs';
import { Row } from '@/ui/layout';
import { RangeSlider, useRangeMarkers } from '@/ui/pickers';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, toLegible, useAppTheme } from '@/ui/theme';
import { clamp } from '@/utils/numbers';
import {
  type AmountInputs,
  type AmountSpan,
  getEffectiveBounds,
  toInputs,
  typeAmount,
  writeAmount,
} from './amount_bounds';
import { FilterSheet } from './filter_sheet';

interface ParlayAmountFilterModalProps {
  min?: number;
  max?: number;
  /** A bound that leaves nothing out is not given. */
  onUpdateFilters: (min?: number, max?: number) => void;
  onClose: () => void;
}

/** A range of amounts, out of those that the user has played for. */
export function ParlayAmountFilterModal(props: ParlayAmountFilterModalProps) {
  const amounts = useAppSelectorShallowEqual(({ dfs }) =>
    dfs.myParlayIds.flatMap((id) => dfs.parlaysMap[id]?.currency_amount ?? []),
  );
  if (amounts.length === 0) return <NoAmounts {...props} />;
  return (
    <AmountFilter {...props} amountMax={Math.max(...amounts)} amountMin={Math.min(...amounts)} />
  );
}

const TITLE = 'Filter Entry Amt.';

function NoAmounts({ onUpdateFilters, onClose }: ParlayAmountFilterModalProps) {
  const styles = themed.useThemedStyles();
  return (
    <FilterSheet onApply={() => onUpdateFilters()} onClose={onClose} title={TITLE}>
      <AppText style={styles.nothing}>You have not created any contests yet.</AppText>
    </FilterSheet>
  );
}

const SIDES = 64;

function AmountFilter(props: ParlayAmountFilterModalProps & AmountSpan) {
  const { min, max, amountMin, amountMax, onUpdateFilters, onClose } = props;
  const styles = themed.useThemedStyles();
  const { lilac, backgroundDark } = useAppTheme();
  const { width } = useAppWindowDimensions();
  const [inputs, setInputs] = useState<AmountInputs>(() =>
    toInputs({ amountMin: min ?? amountMin, amountMax: max ?? amountMax }),
  );
  const [lower, upper] = getEffectiveBounds(inputs, props);
  const start = Math.floor(amountMin);
  const span = Math.ceil(amountMax) - start;
  const markers = useRangeMarkers(
    // What was typed may lie beyond all amounts.
    [clamp(lower - start, 0, span), clamp(upper - start, 0, span)],
    ([from, to]) =>
      setInputs({ minInput: writeAmount(start + from), maxInput: writeAmount(start + to) }),
  );

  const renderBox = (field: keyof AmountInputs, label: string) => (
    <AmountBox
      label={label}
      onChangeText={(text) => setInputs(typeAmount(inputs, field, text))}
      value={inputs[field]}
    />
  );
  return (
    <FilterSheet
      onApply={() =>
        onUpdateFilters(
          lower === amountMin ? undefined : lower,
          upper === amountMax ? undefined : upper,
        )
      }
      onClose={onClose}
      title={TITLE}
    >
      <View style={styles.content}>
        <Row style={styles.boxes}>
          {renderBox('minInput', 'Lowest amount')}
          <AppText style={styles.dash}>-</AppText>
          {renderBox('maxInput', 'Highest amount')}
        </Row>
        {span > 0 && (
          <RangeSlider
            color={lilac}
            describe={(value) => `$${start + value}`}
            length={Math.min(width, 480) - SIDES}
            max={span}
            step={1}
            {...markers}
          />
        )}
        <Touchable hitSlop={12} onPress={() => setInputs(toInputs(props))} style={styles.reset}>
          <AppText style={[styles.resetText, { color: toLegible(lilac, backgroundDark) }]}>
            Reset
          </AppText>
        </Touchable>
      </View>
    </FilterSheet>
  );
}

interface AmountBoxProps {
  label: string;
  value: string;
  onChangeText: (text: string) => void;
}

function AmountBox({ label, value, onChangeText }: AmountBoxProps): ReactNode {
  const styles = themed.useThemedStyles();
  const { lilac } = useAppTheme();
  const field = useRef<TextInput>(null);
  const [isFocused, setIsFocused] = useState(false);
  return (
    <BarePressable
      accessible={false}
      onPress={() => field.current?.focus()}
      style={[styles.box, isFocused && { borderColor: lilac }]}
      tabIndex={-1}
    >
      <AppText style={styles.sign}>$</AppText>
      <AppTextInput
        accessibilityLabel={label}
        autoCapitalize="none"
        autoCorrect={false}
        keyboardType="decimal-pad"
        maxLength={6}
        onBlur={() => setIsFocused(false)}
        onChangeText={onChangeText}
        onFocus={() => setIsFocused(true)}
        ref={field}
        selectTextOnFocus
        style={styles.input}
        value={value}
      />
    </BarePressable>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  nothing: { ...Fonts.Styles.Body2, padding: 24, textAlign: 'center', color: theme.secondaryText },
  content: { gap: 16, paddingHorizontal: 16, paddingVertical: 8 },
  boxes: { gap: 12 },
  dash: { ...Fonts.Styles.Body1, color: theme.secondaryText },
  box: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 50,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: theme.backgroundCard,
    backgroundColor: theme.backgroundCard,
  },
  sign: { ...Fonts.Styles.Body1, color: theme.secondaryText },
  input: {
    flex: 1,
    minWidth: 0,
    fontFamily: Fonts.INTER_SEMIBOLD,
    fontSize: 16,
    color: theme.primaryText,
  },
  reset: { alignSelf: 'center', paddingVertical: 4 },
  resetText: { ...Fonts.Styles.TextCtaLarge },
}));
