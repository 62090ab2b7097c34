/*
 * Lays out a form section: a title, a rounded card holding the children, and a hint below it.
 * Field is a RowTextInput with settings that suit such a card, and for passwords it adds an eye
 * button and keeps track of whether the text is hidden. FieldGroup knows nothing of its children,
 * so other rows can stand in the card as well.
 */
import { type ComponentProps, type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { SectionHeaderRow } from '../rows';
import { AppText } from '../text';
import { Fonts, useAppTheme } from '../theme';
import { RowTextInput } from './row_text_input';

interface FieldGroupProps {
  title: string;
  /** One quiet line below the fields. */
  hint?: string;
  children: ReactNode;
}

/** Fields on one card, under their title. */
export function FieldGroup({ title, hint, children }: FieldGroupProps) {
  const { secondaryText } = useAppTheme();
  return (
    <View>
      <SectionHeaderRow containerStyle={styles.label} title={title} />
      <View style={styles.card}>{children}</View>
      {!!hint && (
        <AppText color={secondaryText} style={styles.hint}>
          {hint}
        </AppText>
      )}
    </View>
  );
}

interface FieldProps extends ComponentProps<typeof RowTextInput> {
  /** Starts hidden, and can be shown. */
  isPasswordType?: boolean;
}

export function Field({ isPasswordType, ...props }: FieldProps) {
  const { backgroundCard, secondaryText } = useAppTheme();
  const [isHidden, setIsHidden] = useState(true);
  const { showPassword, hidePassword } = KEYS.feedback;
  // Without isPasswordType this is undefined or false, and spreading it adds no props. The
  // caller's props are spread after it, so a rightIcon or secureTextEntry given by the caller
  // replaces the one set here.
  const eye = isPasswordType && {
    secureTextEntry: isHidden,
    rightIcon: isHidden ? ('eye-off' as const) : ('eye' as const),
    rightIconLabel: localize(isHidden ? showPassword : hidePassword),
    onPressRightIcon: () => setIsHidden(!isHidden),
  };
  return (
    <RowTextInput
      backgroundColor={backgroundCard}
      hideBottomBorder
      maxLength={255}
      placeholderTextColor={secondaryText}
      submitBehavior="submit"
      {...eye}
      {...props}
    />
  );
}

/**
 * The card clips its children so that their square corners don't cover its round ones, and the gap
 * of 1 stands in for the bottom borders that Field hides.
 */
const styles = StyleSheet.create({
  label: { paddingHorizontal: 0, paddingTop: 0, paddingBottom: 8 },
  hint: { ...Fonts.Styles.Body3, marginTop: 8 },
  card: { gap: 1, borderRadius: 12, overflow: 'hidden' },
});
