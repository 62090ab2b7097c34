/*
 * Takes a date of birth as three texts and shows them in the order month, day, year. The texts
 * start from prefilledDate and live in a local copy, which useDigitParts reads and changes through
 * setTexts. An effect then passes them to onUpdate, so the owner hears of changes after the render
 * and not from the key press itself. The first part asks for the focus when autoFocus is set and
 * there is no prefilled date.
 */
import { Fragment, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { BarePressable } from '../buttons';
import { useLocalCopy } from '../hooks/use_local_copy';
import { AppText } from '../text';
import { Fonts, useAppTheme } from '../theme';
import { AppTextInput } from './app_text_input';
import { fieldColors } from './field_colors';
import { DIGITS_ACCENT, useDigitParts } from './use_digit_parts';

interface BirthdateTextInputProps {
  label?: string;
  autoFocus?: boolean;
  /** With the texts as they were typed; whether they make a date is for the owner to say. */
  onUpdate?: (month: string, day: string, year: string) => void;
  /** At Enter, or the keyboard's own button. */
  onSubmit?: () => void;
  /** "YYYY-MM-DD" */
  prefilledDate?: string;
  /** What is wrong with the date. */
  error?: string;
}

const parts = [
  { name: 'Month', placeholder: 'MM', width: 46 },
  { name: 'Day', placeholder: 'DD', width: 46 },
  { name: 'Year', placeholder: 'YYYY', width: 72 },
];
/**
 * The lengths come from the placeholders, here [2, 2, 4], so a longer placeholder would also make
 * its part accept more digits.
 */
const LENGTHS = parts.map(({ placeholder }) => placeholder.length);

/**
 * Turns the date's order into that of the parts: "1990-07-04" becomes ['07', '04', '1990']. A
 * missing or empty date gives three empty texts through the defaults.
 */
function toTexts(date = ''): string[] {
  const [year = '', month = '', day = ''] = date.split('-');
  return [month, day, year];
}

/** A date of birth in three parts, through which the caret moves by itself. */
export function BirthdateTextInput({
  label,
  autoFocus,
  onUpdate,
  onSubmit,
  prefilledDate,
  error,
}: BirthdateTextInputProps) {
  const theme = useAppTheme();
  const [texts, setTexts] = useLocalCopy(toTexts(prefilledDate), prefilledDate ?? '');
  const { partInFocus, getInputProps, coverProps } = useDigitParts(LENGTHS, texts, setTexts);
  const [month, day, year] = texts;
  const restingColor = partInFocus === undefined ? theme.gray300 : DIGITS_ACCENT;
  // An error wins over the focus colour, for the label as well as the line.
  const color = error ? theme.salmon : restingColor;

  // Runs after the first render too, so the owner receives a prefilled date without any typing. A
  // new onUpdate function counts as a change and is called at once, so owners should keep the
  // function stable.
  useEffect(() => {
    onUpdate?.(month, day, year);
  }, [onUpdate, month, day, year]);

  return (
    <View>
      {!!label && (
        <AppText color={color} style={Fonts.Styles.Body2}>
          {label}
        </AppText>
      )}
      <View style={styles.row}>
        {parts.map(({ name, placeholder, width }, part) => (
          <Fragment key={name}>
            {part > 0 && (
              <AppText aria-hidden color={fieldColors.resting} style={styles.slash}>
                /
              </AppText>
            )}
            <AppTextInput
              {...getInputProps(part)}
              accessibilityLabel={name}
              autoFocus={part === 0 && autoFocus && !prefilledDate}
              onSubmitEditing={onSubmit}
              placeholder={placeholder}
              style={[styles.input, { width }]}
            />
          </Fragment>
        ))}
        <BarePressable {...coverProps} testID="birthdate" />
      </View>
      <View style={{ height: 1, backgroundColor: color }} />
      {!!error && (
        <AppText accessibilityRole="alert" color={theme.salmon} style={styles.error}>
          {error}
        </AppText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  input: { minHeight: 38, fontSize: 20, color: 'white', textAlign: 'center' },
  slash: { fontSize: 20 },
  error: { ...Fonts.Styles.Body3, marginTop: 8 },
});
