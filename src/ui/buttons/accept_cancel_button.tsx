/*
 * Draws a `Pill` in one of two looks, picked by `isCancel`, which sets the box, the text and the
 * spinner together. The remaining props, `loading` and `onPress` among them, pass through to the
 * `Pill`.
 */
import { ActivityIndicator, type StyleProp, type TextStyle } from 'react-native';
import { AppText } from '../text';
import { Styles } from '../theme';
import { Pill } from './pill';
import type { TouchableProps } from './touchable';

interface AcceptCancelButtonProps extends Omit<TouchableProps, 'children'> {
  text: string;
  textStyle?: StyleProp<TextStyle>;
  /** Does not hold back presses: who must not send twice also passes `disabled`. */
  loading?: boolean;
  isCancel?: boolean;
}

/**
 * The spinner has a colour of its own because `ActivityIndicator` takes a `color`, not a text
 * style.
 */
const looks = {
  accept: {
    button: Styles.acceptButton,
    text: Styles.acceptButtonText,
    spinner: Styles.acceptButtonText.color,
  },
  cancel: { button: Styles.cancelButton, text: Styles.cancelButtonText, spinner: '#bbbbbb' },
};

/** One of the two answers to an invitation. */
export function AcceptCancelButton({
  text,
  textStyle,
  isCancel,
  style,
  ...props
}: AcceptCancelButtonProps) {
  // Without `isCancel` it accepts.
  const look = looks[isCancel ? 'cancel' : 'accept'];
  return (
    <Pill
      accessibilityLabel={text}
      loader={<ActivityIndicator aria-hidden color={look.spinner} />}
      style={[look.button, style]}
      {...props}
    >
      <AppText style={[look.text, textStyle]}>{text}</AppText>
    </Pill>
  );
}
