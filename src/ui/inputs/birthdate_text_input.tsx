import { Fragment, useEffect, useRef, useState } from 'react';
import {
  Pressable,
  StyleSheet,
  type TextInput,
  type TextInputKeyPressEvent,
  View,
} from 'react-native';
import { useKeyboardHidden } from '../hooks/use_keyboard_hidden';
import { useLocalCopy } from '../hooks/use_local_copy';
import { AppText } from '../text';
import { Fonts, useAppTheme } from '../theme';
import { AppTextInput } from './app_text_input';

interface BirthdateTextInputProps {
  label?: string;
  autoFocus?: boolean;
  /** With the texts as they were typed; whether they make a date is for the owner to say. */
  onUpdate?: (month: string, day: string, year: string) => void;
  /** "YYYY-MM-DD" */
  prefilledDate?: string;
}

const parts = [
  { name: 'Month', placeholder: 'MM', width: 42 },
  { name: 'Day', placeholder: 'DD', width: 42 },
  { name: 'Year', placeholder: 'YYYY', width: 66 },
];
const LAST = parts.length - 1;
const ACCENT = '#01FFC5';

function toTexts(date = ''): string[] {
  const [year = '', month = '', day = ''] = date.split('-');
  return [month, day, year];
}

/** A date of birth in three parts, through which the caret moves by itself. */
export function BirthdateTextInput({
  label,
  autoFocus,
  onUpdate,
  prefilledDate,
}: BirthdateTextInputProps) {
  const theme = useAppTheme();
  const inputs = useRef<(TextInput | null)[]>([]);
  const [texts, setTexts] = useLocalCopy(toTexts(prefilledDate), prefilledDate ?? '');
  const [inputInFocus, setInputInFocus] = useState<number>();
  const [month, day, year] = texts;
  const color = inputInFocus === undefined ? theme.gray300 : ACCENT;

  useEffect(() => {
    onUpdate?.(month, day, year);
  }, [onUpdate, month, day, year]);
  useKeyboardHidden(() => {
    for (const input of inputs.current) input?.blur();
  });

  const focus = (part: number) => inputs.current[part]?.focus();
  const setText = (part: number, text: string) =>
    setTexts((before) => before.map((old, index) => (index === part ? text : old)));

  const type = (part: number, text: string) => {
    if (!/^\d*$/.test(text)) return;
    setText(part, text);
    if (part < LAST && text.length >= 2) focus(part + 1);
  };
  const reachBack = (part: number, event: TextInputKeyPressEvent) => {
    if (event.nativeEvent.key !== 'Backspace' || part === 0 || texts[part]) return;
    // A browser would go on to delete a second digit where the caret arrives.
    event.preventDefault();
    setText(part - 1, texts[part - 1].slice(0, -1));
    focus(part - 1);
  };
  const focusFirstGap = () =>
    focus(texts.findIndex((text, part) => text.length < 2 || part === LAST));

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
              <AppText aria-hidden color={theme.gray400} style={styles.slash}>
                /
              </AppText>
            )}
            <AppTextInput
              accessibilityLabel={name}
              autoFocus={part === 0 && autoFocus && !prefilledDate}
              keyboardType="number-pad"
              maxLength={placeholder.length}
              onBlur={() => setInputInFocus((current) => (current === part ? undefined : current))}
              onChangeText={(text) => type(part, text)}
              onFocus={() => setInputInFocus(part)}
              onKeyPress={(event) => reachBack(part, event)}
              placeholder={placeholder}
              placeholderTextColor={theme.gray400}
              ref={(input) => {
                inputs.current[part] = input;
              }}
              selectionColor={ACCENT}
              style={[styles.input, { width }]}
              value={texts[part]}
            />
          </Fragment>
        ))}
        <Pressable
          accessible={false}
          onPress={focusFirstGap}
          style={StyleSheet.absoluteFill}
          tabIndex={-1}
          testID="birthdate"
        />
      </View>
      <View style={{ height: 1, backgroundColor: color }} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  input: { minHeight: 38, fontSize: 18, color: 'white', textAlign: 'center' },
  slash: { fontSize: 18 },
});
