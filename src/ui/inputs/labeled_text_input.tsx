/*
 * Puts a label with an optional tooltip, an input with an optional eye button, a line and the
 * notes inside one pressable area. The state and the colours come from useTextField; this
 * component arranges them and adds the label's focus colour. A press on the label or the line
 * therefore focuses the input as well.
 */
import { StyleSheet, View } from 'react-native';
import { BarePressable } from '../buttons';
import { AppText } from '../text';
import { ColorsV2, Fonts } from '../theme';
import { AppTextInput } from './app_text_input';
import { EyeButton } from './eye_button';
import { FieldNotes } from './field_notes';
import { LabelTooltip, type LabelTooltipProps } from './label_tooltip';
import { type TextFieldProps, useTextField } from './use_text_field';

interface LabeledTextInputProps extends TextFieldProps, LabelTooltipProps {
  /**
   * Zero or nothing keeps the size of the Body2 style.
   */
  labelFontSize?: number;
  /** Wins over every other colour of the label while the field has the focus. */
  focusedLabelColor?: string;
  /**
   * Lowers the input's minimum height from 38 to 32 and its font size from 18 to 16. A size in
   * `style` still wins, since that comes last.
   */
  isForSmallScreen?: boolean;
  /**
   * Leaves out the line alone; the notes below it stay.
   */
  hideTextInputUnderline?: boolean;
}

/** A single-line text field with its label above and a line beneath. */
export function LabeledTextInput({
  labelFontSize,
  focusedLabelColor,
  isForSmallScreen = false,
  hideTextInputUnderline,
  tooltipContent,
  tooltipBackgroundColor,
  tooltipBorderWidth,
  tooltipBorderColor,
  tooltipWidth,
  tooltipHeight,
  style,
  ...props
}: LabeledTextInputProps) {
  // These are read here but stay in props, so useTextField receives them too. The tooltip and
  // layout props were taken out above and don't reach it.
  const { label, subText, isPasswordType, error } = props;
  const { inputRef, ...field } = useTextField(props, ColorsV2.APP_MINT);

  // The wrapper is no accessibility element and no tab stop, so screen readers and the Tab key go
  // to the input and the buttons inside it.
  return (
    <BarePressable accessible={false} tabIndex={-1} onPress={field.focus}>
      <View style={[styles.row, styles.labelRow]}>
        {!!label && (
          <AppText
            color={(field.isFocused && focusedLabelColor) || field.labelColor}
            style={[styles.label, !!labelFontSize && { fontSize: labelFontSize }]}
          >
            {label}
          </AppText>
        )}
        {!!tooltipContent && (
          <LabelTooltip
            tooltipContent={tooltipContent}
            tooltipBackgroundColor={tooltipBackgroundColor}
            tooltipBorderWidth={tooltipBorderWidth}
            tooltipBorderColor={tooltipBorderColor}
            tooltipWidth={tooltipWidth}
            tooltipHeight={tooltipHeight}
          />
        )}
      </View>
      <View style={styles.row}>
        <AppTextInput
          {...field.inputProps}
          ref={inputRef}
          style={[
            styles.input,
            {
              color: field.textColor,
              minHeight: isForSmallScreen ? 32 : 38,
              fontSize: isForSmallScreen ? 16 : 18,
            },
            style,
          ]}
        />
        {isPasswordType && <EyeButton isHidden={field.isHidden} onPress={field.toggleHidden} />}
      </View>
      {!hideTextInputUnderline && (
        <View style={[styles.underline, { backgroundColor: field.lineColor }]} />
      )}
      <FieldNotes subText={subText} error={error} />
    </BarePressable>
  );
}

/**
 * The label may shrink, so a long one wraps and leaves room for the tooltip icon beside it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  labelRow: { gap: 6 },
  label: { ...Fonts.Styles.Body2, flexShrink: 1 },
  input: { flex: 1 },
  underline: { height: 1 },
});
