/*
 * Lays out options as rows with a radio mark, in one column or two. The group turns its props into
 * those of each row by `choiceOf`, and a row reports a press by `onSelected` with its value.
 * Neither keeps state, so the mark moves only when the owner passes another choice.
 */
import { type DimensionValue, StyleSheet, View } from 'react-native';
import { Icon } from '../icons';
import { AppText } from '../text';
import { ColorsV2, useGetTheme } from '../theme';
import { type ChoiceItemProps, type ChoiceProps, choiceOf, type OptionValue } from './choice';
import { OptionPressable } from './option_pressable';

interface RowLook {
  tintColor?: string;
  paddingHorizontal?: number;
  disabled?: boolean;
}

interface GroupProps<Value extends OptionValue> extends ChoiceProps<Value>, RowLook {
  /** Two columns. */
  wrap?: boolean;
}

/** Options as rows with a radio mark, for a single or a multiple choice. */
export function RadioSelectGroup<Value extends OptionValue>(props: GroupProps<Value>) {
  // With `selectedValues` the rows are checkboxes, so the group must not call itself a radio
  // group. `choiceOf` is spread after the props so that what it works out for the item wins over
  // the group's own.
  return (
    <View
      accessibilityRole={props.selectedValues ? undefined : 'radiogroup'}
      style={props.wrap && styles.columns}
    >
      {props.items.map((item) => (
        <RadioSelectGroupItem
          key={item.value}
          {...props}
          {...choiceOf(item, props)}
          width={props.wrap ? '50%' : undefined}
        />
      ))}
    </View>
  );
}

interface ItemProps<Value extends OptionValue> extends ChoiceItemProps<Value>, RowLook {
  width?: DimensionValue;
}

/**
 * `tintColor` colours the mark whether chosen or not; without it only the chosen one gets the
 * mint.
 */
export function RadioSelectGroupItem<Value extends OptionValue>({
  item,
  selected,
  paddingHorizontal = 16,
  disabled,
  width,
  ...props
}: ItemProps<Value>) {
  const theme = useGetTheme();
  return (
    <OptionPressable
      disabled={disabled}
      kind={props.kind}
      onPress={() => props.onSelected?.(item.value)}
      selected={selected}
      style={[styles.row, { paddingHorizontal, width }, disabled && styles.disabled]}
    >
      <Icon
        color={props.tintColor ?? (selected ? ColorsV2.APP_MINT : theme.secondaryTextColor)}
        name={selected ? 'radio-button-on' : 'radio-button-off'}
      />
      <AppText color={theme.primaryTextColor} style={styles.name}>
        {item.name}
      </AppText>
    </OptionPressable>
  );
}

/**
 * The columns have no gap: two rows of 50% with one between them would no longer fit on a line.
 */
const styles = StyleSheet.create({
  columns: { flexDirection: 'row', flexWrap: 'wrap' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 10 },
  disabled: { opacity: 0.5 },
  name: { flex: 1, fontSize: 14 },
});
