/*
 * Draws two text-only pressables, an underlined link and a taller centred choice, which share
 * their props and leave the action to the caller.
 */
import { StyleSheet } from 'react-native';
import { Touchable } from '@/ui/buttons';
import { AppText } from '@/ui/text';
import { ColorsV2, Fonts } from '@/ui/theme';

/**
 * Apart from text, these props are spread onto the Touchable, so testID lands on the element that
 * takes the press.
 */
interface TextLinkProps {
  text: string;
  onPress: () => void;
  testID?: string;
}

/** A way off the road, beneath a field. */
export const TextLink = ({ text, ...button }: TextLinkProps) => (
  <Touchable hitSlop={12} style={styles.link} {...button}>
    <AppText style={styles.linkText}>{text}</AppText>
  </Touchable>
);

/** The second choice, beneath a filled button. */
export const SecondChoice = ({ text, ...button }: TextLinkProps) => (
  <Touchable accessibilityLabel={text} style={styles.button} {...button}>
    <AppText style={styles.buttonText}>{text.toUpperCase()}</AppText>
  </Touchable>
);

/**
 * The flex-start keeps the link from stretching across its column, so the empty space beside the
 * words is not part of it.
 */
const styles = StyleSheet.create({
  link: { alignSelf: 'flex-start' },
  linkText: { ...Fonts.Styles.Body1, color: ColorsV2.APP_MINT, textDecorationLine: 'underline' },
  button: { minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  buttonText: { ...Fonts.Styles.ButtonLarge, color: ColorsV2.APP_MINT },
});
