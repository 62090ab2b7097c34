import { ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { AppText } from '../text';
import { ColorsV2, Fonts, useGetTheme } from '../theme';
import {
  type ChoiceItemProps,
  choiceOf,
  type OptionValue,
  type OwnChoiceProps,
  useOwnChoice,
} from './choice';
import { OptionPressable } from './option_pressable';

/** Choices as a row of cards that scrolls sideways. */
export function HorizontalOptionPicker<Value extends OptionValue>(
  props: OwnChoiceProps<Value> & { contentContainerStyle?: StyleProp<ViewStyle> },
) {
  const choice = useOwnChoice(props);
  return (
    <ScrollView
      contentContainerStyle={[styles.row, props.contentContainerStyle]}
      horizontal
      role="radiogroup"
      showsHorizontalScrollIndicator={false}
    >
      {props.items.map((item) => (
        <Item key={item.value} {...choiceOf(item, choice)} />
      ))}
    </ScrollView>
  );
}

function Item<Value extends OptionValue>({ item, selected, onSelected }: ChoiceItemProps<Value>) {
  const theme = useGetTheme();
  const [backgroundColor, nameColor, descriptionColor] = selected
    ? [ColorsV2.APP_MINT, ColorsV2.APP_NAVY, ColorsV2.APP_NAVY]
    : [theme.secondaryBackgroundColor, theme.primaryTextColor, theme.secondaryTextColor];
  return (
    <OptionPressable
      onPress={() => onSelected?.(item.value)}
      selected={selected}
      style={[styles.card, { backgroundColor, paddingVertical: item.description ? 10 : 18 }]}
    >
      <AppText color={nameColor} style={styles.name}>
        {item.name}
      </AppText>
      {!!item.description && (
        <AppText color={descriptionColor} style={styles.description}>
          {item.description}
        </AppText>
      )}
    </OptionPressable>
  );
}

HorizontalOptionPicker.Item = Item;

const styles = StyleSheet.create({
  row: { gap: 8 },
  card: {
    minWidth: 58,
    paddingHorizontal: 14,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
  },
  name: { fontFamily: Fonts.INTER_BOLD, fontSize: 15 },
  description: { fontSize: 12, lineHeight: 16 },
});
