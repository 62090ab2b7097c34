/*
 * Shows options as a sideways row of chips with one chosen at a time. `useOwnChoice` keeps the
 * choice: a press updates it and then tells the owner.
 */
import { ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Chip } from './chip';
import { choiceOf, type OptionValue, type OwnChoiceProps, useOwnChoice } from './choice';

/** Choices as a row of chips that scrolls sideways. */
export function HorizontalOptionPicker<Value extends OptionValue>(
  props: OwnChoiceProps<Value> & {
    /** What is chosen here, for screen readers. */
    label: string;
    contentContainerStyle?: StyleProp<ViewStyle>;
  },
) {
  // `choiceOf` must get this and not the props, which would leave the highlight on the first
  // choice after a press.
  const choice = useOwnChoice(props);
  // Empty parts are dropped before joining, so a missing description leaves no trailing space.
  return (
    <ScrollView
      aria-label={props.label}
      contentContainerStyle={[styles.row, props.contentContainerStyle]}
      horizontal
      keyboardShouldPersistTaps="handled"
      role="radiogroup"
      showsHorizontalScrollIndicator={false}
    >
      {props.items.map((item) => (
        <Chip
          key={item.value}
          onPress={() => choice.onSelected(item.value)}
          selected={choiceOf(item, choice).selected}
          text={[item.name, item.description].filter(Boolean).join(' ')}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ row: { gap: 8 } });
