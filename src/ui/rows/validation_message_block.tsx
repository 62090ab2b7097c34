/*
 * Shows the messages of a form check in two looks: one box around them all, or a line with an icon
 * for each. Both turn the numeric type into a kind and build the name of a shared style from it,
 * so type 3 becomes `warning` and then `warningText`. With no messages, or an empty array, both
 * draw nothing.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '../icons';
import { AppText } from '../text';
import { Styles, useAppTheme } from '../theme';

const MessageType = { Error: 1, Confirmation: 2, Warning: 3 } as const;
export const ValidationMessageBlockConstants = { MessageType };

/**
 * Errors have no entry: looking up 1, or an unknown number such as 7, gives undefined, and the
 * `??` at each use turns that into `error`.
 */
const kinds: Record<number, 'confirmation' | 'warning' | undefined> = {
  [MessageType.Confirmation]: 'confirmation',
  [MessageType.Warning]: 'warning',
};

interface ValidationMessageBlockProps {
  messages?: readonly string[];
  /** One of `MessageType`; any other counts as an error. */
  type: number;
  /** For a place without margins of its own. */
  isInset?: boolean;
}

/** What the check of a form has to say. */
export function ValidationMessageBlock({ messages, type, isInset }: ValidationMessageBlockProps) {
  // Read ahead of the early return, because a hook has to run on every render. The colour is
  // applied after the shared container style and so replaces any background set there.
  const backgroundColor = useAppTheme().backgroundCard;
  if (!messages?.length) return null;
  const kind = kinds[type] ?? 'error';
  return (
    <View
      accessibilityRole="alert"
      style={[
        Styles.validationStyles[`${kind}Container`],
        { backgroundColor },
        isInset && styles.inset,
      ]}
    >
      {messages.map((message, index) => (
        <AppText key={index} style={Styles.validationStyles[`${kind}Text`]}>
          {message}
        </AppText>
      ))}
    </View>
  );
}

/**
 * Uses the same words as `kinds`. A new kind needs an entry here and there, and a matching pair of
 * shared styles.
 */
const icons = {
  error: 'alert-circle',
  confirmation: 'checkmark-circle',
  warning: 'warning',
} as const;

/** The same without a box: an icon before each message. */
export function ValidationMessageBlockV2({
  messages,
  type = MessageType.Error,
}: Partial<ValidationMessageBlockProps>) {
  if (!messages?.length) return null;
  const kind = kinds[type] ?? 'error';
  // Kept in a variable because the icon borrows its colour from the text style.
  const look = Styles.validationStyles[`${kind}Text`];
  return (
    <View accessibilityRole="alert" style={styles.list}>
      {messages.map((message, index) => (
        <View key={index} style={styles.line}>
          <Icon color={look.color} name={icons[kind]} size={16} style={styles.icon} />
          <AppText numberOfLines={2} style={[look, styles.message]}>
            {message}
          </AppText>
        </View>
      ))}
    </View>
  );
}

/**
 * `flexShrink` makes a long message wrap within its line instead of running past the edge; the
 * icon's top margin brings it down towards the first line of text.
 */
const styles = StyleSheet.create({
  inset: { marginHorizontal: 16, marginVertical: 4 },
  list: { gap: 5 },
  line: { flexDirection: 'row', gap: 6 },
  icon: { marginTop: 2 },
  message: { flexShrink: 1 },
});
