import { useRef, useState } from 'react';
import { type PressableProps, StyleSheet, type TextInput } from 'react-native';
import { useKeyboardHidden } from '../hooks/use_keyboard_hidden';
import type { AppTextInputProps } from './app_text_input';

export const DIGITS_ACCENT = '#01FFC5';

/** One number that is typed in several fields, through which the caret moves by itself. */
export function useDigitParts(
  lengths: readonly number[],
  texts: readonly string[],
  setTexts: (texts: string[]) => void,
) {
  const inputs = useRef<(TextInput | null)[]>([]);
  const [partInFocus, setPartInFocus] = useState<number>();
  const last = lengths.length - 1;
  useKeyboardHidden(() => {
    for (const input of inputs.current) input?.blur();
  });

  const focus = (part: number) => inputs.current[part]?.focus();
  const setText = (part: number, text: string) =>
    setTexts(texts.map((old, index) => (index === part ? text : old)));

  const getInputProps = (part: number): AppTextInputProps => ({
    keyboardType: 'number-pad',
    maxLength: lengths[part],
    selectionColor: DIGITS_ACCENT,
    value: texts[part],
    onFocus: () => setPartInFocus(part),
    onBlur: () => setPartInFocus((current) => (current === part ? undefined : current)),
    onChangeText(text) {
      if (!/^\d*$/.test(text)) return;
      setText(part, text);
      if (part < last && text.length >= lengths[part]) focus(part + 1);
    },
    onKeyPress(event) {
      if (event.nativeEvent.key !== 'Backspace' || part === 0 || texts[part]) return;
      // A browser would go on to delete a second digit where the caret arrives.
      event.preventDefault();
      setText(part - 1, texts[part - 1].slice(0, -1));
      focus(part - 1);
    },
    ref(input) {
      inputs.current[part] = input;
    },
  });

  /** For a layer over the fields: wherever it is touched, typing goes on at the first gap. */
  const coverProps: PressableProps = {
    accessible: false,
    onPress: () =>
      focus(texts.findIndex((text, part) => text.length < lengths[part] || part === last)),
    style: StyleSheet.absoluteFill,
    tabIndex: -1,
  };

  return { partInFocus, getInputProps, coverProps };
}
