/*
 * Asks for one value on a sheet and hands it back as text. What is typed lives in local state
 * until the keyboard's submit key or the button finishes the prompt. Both take the same path,
 * which closes the sheet and reports the text, while closing the sheet in another way reports
 * nothing.
 */
import { useState } from 'react';
import { type KeyboardTypeOptions, Platform, StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { GradientButton } from '../buttons';
import { useTimeout } from '../hooks/use_timeout';
import { AppTextInput } from '../inputs';
import { closeThen, SheetCard } from '../sheets';
import { AppText } from '../text';
import { Fonts, useGetTheme } from '../theme';

export interface InputPrompt {
  modalTitle?: string;
  /** What is asked for. */
  name: string;
  /**
   * Read once, when the prompt mounts; a later change doesn't reach the field. Zero shows as '0',
   * and only null or undefined leave the field empty.
   */
  value?: string | number;
  /** Its unit, or another hint. */
  textInputLabel?: string;
  keyboardType?: KeyboardTypeOptions;
  /**
   * Unless this is set, the focus selects the old value, so that typing replaces it.
   */
  disableSelectTextOnFocus?: boolean;
  /**
   * Gets the text as typed, at most five characters when typed here. It is neither trimmed nor
   * parsed, and may be empty.
   */
  onUpdateValue?: (text: string) => void;
}

/** An input that takes the focus while its sheet is still far out gets no keyboard on Android. */
export const INPUT_DELAY = 200;

/** A sheet that asks for one short value. */
export function InputPromptModal({
  name,
  onClose,
  ...props
}: InputPrompt & { onClose: () => void }) {
  const theme = useGetTheme();
  const isSmallScreen = useAppSelector((state) => state.device.isSmallScreen);
  const [text, setText] = useState(String(props.value ?? ''));
  // On iOS the input is there from the first render; elsewhere it mounts, and takes the focus,
  // after `INPUT_DELAY`.
  const [hasInput, setHasInput] = useState(Platform.OS === 'ios');
  useTimeout(() => setHasInput(true), INPUT_DELAY);
  const finish = () => closeThen(onClose, () => props.onUpdateValue?.(text));

  return (
    <SheetCard onClose={onClose} title={props.modalTitle}>
      <View style={styles.form}>
        <AppText color={theme.secondaryTextColor} style={styles.note}>
          {name}
        </AppText>
        <View style={[styles.field, { backgroundColor: theme.inputBackground }]}>
          {hasInput && (
            <AppTextInput
              accessibilityLabel={name}
              autoFocus
              keyboardType={props.keyboardType ?? 'default'}
              maxLength={5}
              onChangeText={setText}
              onSubmitEditing={finish}
              selectTextOnFocus={!props.disableSelectTextOnFocus}
              style={[styles.input, { color: theme.primaryTextColor }]}
              value={text}
            />
          )}
        </View>
        {!!props.textInputLabel && (
          <AppText color={theme.secondaryTextColor} style={styles.note}>
            {props.textInputLabel}
          </AppText>
        )}
        <GradientButton
          height={isSmallScreen ? 44 : 50}
          onPress={finish}
          style={styles.button}
          text="DONE"
        />
      </View>
    </SheetCard>
  );
}

/**
 * `field` has a fixed size, so nothing moves when the input appears in it late.
 */
const styles = StyleSheet.create({
  form: { gap: 12, padding: 24, paddingTop: 16 },
  note: { ...Fonts.Styles.Body2, textAlign: 'center' },
  field: { width: 160, height: 56, alignSelf: 'center', borderRadius: 12 },
  input: { ...Fonts.Styles.H3, flex: 1, textAlign: 'center' },
  button: { marginTop: 8 },
});
