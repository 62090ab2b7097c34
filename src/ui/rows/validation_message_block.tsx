import { View } from 'react-native';
import { AppText } from '../text';
import { Styles, useAppTheme } from '../theme';

const MessageType = { Error: 1, Confirmation: 2, Warning: 3 } as const;
export const ValidationMessageBlockConstants = { MessageType };

const kinds: Record<number, 'confirmation' | 'warning' | undefined> = {
  [MessageType.Confirmation]: 'confirmation',
  [MessageType.Warning]: 'warning',
};

interface ValidationMessageBlockProps {
  messages?: readonly string[];
  /** One of `MessageType`; any other counts as an error. */
  type: number;
}

/** What the check of a form has to say. */
export function ValidationMessageBlock({ messages, type }: ValidationMessageBlockProps) {
  const backgroundColor = useAppTheme().backgroundCard;
  if (!messages?.length) return null;
  const kind = kinds[type] ?? 'error';
  return (
    <View
      accessibilityRole="alert"
      style={[Styles.validationStyles[`${kind}Container`], { backgroundColor }]}
    >
      {messages.map((message, index) => (
        <AppText key={index} style={Styles.validationStyles[`${kind}Text`]}>
          {message}
        </AppText>
      ))}
    </View>
  );
}
