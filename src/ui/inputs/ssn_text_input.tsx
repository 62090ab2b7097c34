/*
 * Takes nine digits in parts of three, two and four, divided by dashes. The texts are held here
 * and useDigitParts turns typing and key presses into a new list of them; the callback given to it
 * stores that list and reports to the owner in the same step. The owner therefore hears nothing
 * until the first change.
 */
import { Fragment, useState } from 'react';
import { View } from 'react-native';
import { BarePressable } from '../buttons';
import { AppText } from '../text';
import { createThemedStyleSheet, Fonts } from '../theme';
import { AppTextInput } from './app_text_input';
import { DIGITS_ACCENT, useDigitParts } from './use_digit_parts';

interface SSNTextInputProps {
  autoFocus?: boolean;
  /** Of the page, where it isn't the base. */
  backgroundColor?: string;
  /** With the nine digits, or with an empty text while any is missing. */
  onUpdate?: (number: string) => void;
  /** At Enter, or the keyboard's own button. */
  onSubmit?: () => void;
}

const LABEL = 'social security number';
/**
 * They add up to 9, the length that the callback checks for, so the two have to change together.
 */
const LENGTHS = [3, 2, 4];
/**
 * One width for each entry of LENGTHS, in the same order. They also serve as React keys, so they
 * must differ from each other. Together they take 81% of the line and leave the rest to the
 * dashes.
 */
const WIDTHS = ['27%', '18%', '36%'] as const;

/** A social security number in its three parts. */
export function SSNTextInput({
  autoFocus,
  backgroundColor,
  onUpdate,
  onSubmit,
}: SSNTextInputProps) {
  const styles = themed.useThemedStyles();
  const [texts, setTexts] = useState(['', '', '']);
  const { partInFocus, getInputProps, coverProps } = useDigitParts(LENGTHS, texts, (changed) => {
    // Joined from the list just received, since `texts` still holds the old one until the next
    // render. '123', '45' and '6789' make nine digits and are reported; '123', '4' and '' make
    // four, so the owner gets '' and can drop a number it had before.
    const number = changed.join('');
    setTexts(changed);
    onUpdate?.(number.length === 9 ? number : '');
  });

  return (
    <View style={[styles.entry, !!backgroundColor && { backgroundColor }]}>
      <AppText style={styles.label}>{LABEL}</AppText>
      <View style={styles.line}>
        {WIDTHS.map((width, part) => (
          <Fragment key={width}>
            {part > 0 && (
              <AppText aria-hidden style={styles.dash}>
                –
              </AppText>
            )}
            <View style={[styles.field, { width }, part === partInFocus && styles.focused]}>
              <AppTextInput
                {...getInputProps(part)}
                accessibilityLabel={`${LABEL}, part ${part + 1}`}
                autoComplete="off"
                autoFocus={part === 0 && autoFocus}
                onSubmitEditing={onSubmit}
                style={styles.digits}
              />
            </View>
          </Fragment>
        ))}
        <BarePressable {...coverProps} />
      </View>
    </View>
  );
}

/**
 * `focused` is applied after `field` and replaces its border colour alone, so the layout doesn't
 * move with the focus.
 */
const themed = createThemedStyleSheet((theme) => ({
  entry: { gap: 12, backgroundColor: theme.backgroundBase },
  label: { ...Fonts.Styles.Body2, color: theme.mint },
  line: { flexDirection: 'row', alignItems: 'center' },
  field: { paddingBottom: 5, borderBottomWidth: 1, borderColor: theme.gray300 },
  focused: { borderColor: DIGITS_ACCENT },
  digits: { ...Fonts.Styles.H4, letterSpacing: 8.5, paddingLeft: 8.5, color: theme.white },
  dash: { ...Fonts.Styles.Body1, marginHorizontal: 8.5, color: theme.white },
}));
