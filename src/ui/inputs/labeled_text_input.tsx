import { Pressable, StyleSheet, TextInput, View } from 'react-native';
import { AppText, followTextSize } from '../text';
import { ColorsV2, Fonts } from '../theme';
import { EyeButton } from './eye_button';
import { FieldNotes } from './field_notes';
import { noFocusFrame } from './focus_frame';
import { type TextFieldProps, useTextField } from './use_text_field';

interface LabeledTextInputProps extends TextFieldProps {
  labelFontSize?: number;
  /** Wins over every other colour of the label while the field has the focus. */
  focusedLabelColor?: string;
  isForSmallScreen?: boolean;
  hideTextInputUnderline?: boolean;
}

/** A single-line text field with its label above and a line beneath. */
export function LabeledTextInput({
  labelFontSize,
  focusedLabelColor,
  isForSmallScreen = false,
  hideTextInputUnderline,
  style,
  ...props
}: LabeledTextInputProps) {
  const { label, subText, isPasswordType, error } = props;
  const field = useTextField(props, ColorsV2.APP_MINT);

  return (
    <Pressable accessible={false} tabIndex={-1} onPress={field.focus}>
      {!!label && (
        <AppText
          color={(field.isFocused && focusedLabelColor) || field.labelColor}
          style={[Fonts.Styles.Body2, !!labelFontSize && { fontSize: labelFontSize }]}
        >
          {label}
        </AppText>
      )}
      <View style={styles.row}>
        <TextInput
          {...field.inputProps}
          ref={field.input}
          style={followTextSize([
            styles.input,
            {
              color: field.textColor,
              minHeight: isForSmallScreen ? 32 : 38,
              fontSize: isForSmallScreen ? 16 : 18,
            },
            style,
          ])}
        />
        {isPasswordType && <EyeButton isHidden={field.isHidden} onPress={field.toggleHidden} />}
      </View>
      {!hideTextInputUnderline && (
        <View style={[styles.underline, { backgroundColor: field.lineColor }]} />
      )}
      <FieldNotes subText={subText} error={error} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  input: { flex: 1, padding: 0, fontFamily: Fonts.INTER_REGULAR, ...noFocusFrame },
  underline: { height: 1 },
});
