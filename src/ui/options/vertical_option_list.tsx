/*
 * Lists options as full rows with a name, an optional description and a check mark. The list takes
 * its current choice from `useOwnChoice`, and `choiceOf` derives the props of each row from that.
 * Rows keep no state and hand their value to `onSelected`.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '../icons';
import { AppText } from '../text';
import { Colors, Fonts, useGetTheme } from '../theme';
import {
  type ChoiceItemProps,
  choiceOf,
  type OptionValue,
  type OwnChoiceProps,
  useOwnChoice,
} from './choice';
import { OptionPressable } from './option_pressable';

/** Choices as rows, with a check mark on the chosen one. */
export function VerticalOptionList<Value extends OptionValue>(props: OwnChoiceProps<Value>) {
  const choice = useOwnChoice(props);
  // `choiceOf` gets `choice`, not `props`: the rows must follow the choice the hook keeps.
  return (
    <View role="radiogroup">
      {props.items.map((item) => (
        <Item key={item.value} {...choiceOf(item, choice)} />
      ))}
    </View>
  );
}

function Item<Value extends OptionValue>({ item, selected, onSelected }: ChoiceItemProps<Value>) {
  const theme = useGetTheme();
  // A disabled option can't be pressed and its texts are dimmed, but a check mark on it keeps its
  // full colour. The box of the mark is there even when empty, so the texts keep their width when
  // the choice moves.
  return (
    <OptionPressable
      disabled={item.disable}
      onPress={() => onSelected?.(item.value)}
      selected={selected}
      style={[styles.row, { borderColor: theme.borderColor }]}
    >
      <View style={[styles.texts, item.disable && styles.disabled]}>
        <AppText color={theme.primaryTextColor} style={styles.name}>
          {item.name}
        </AppText>
        {!!item.description && (
          <AppText color={theme.secondaryTextColor} style={styles.description}>
            {item.description}
          </AppText>
        )}
      </View>
      <View style={styles.mark}>
        {selected && <Icon color={Colors.FLAT_GREEN} name="checkmark-circle" />}
      </View>
    </OptionPressable>
  );
}

// Lets a row be used without the list; whoever does so must pass `selected` and handle
// `onSelected`.
VerticalOptionList.Item = Item;

/**
 * A row is at least 16 + 24 + 16 + 1 = 57 high, and grows with its texts.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16, borderBottomWidth: 1 },
  texts: { flex: 1, minHeight: 24, justifyContent: 'center', gap: 4 },
  disabled: { opacity: 0.5 },
  name: { fontFamily: Fonts.INTER_BOLD, fontSize: 15 },
  description: { fontSize: 12, lineHeight: 16 },
  mark: { width: 24 },
});
