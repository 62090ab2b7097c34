/*
 * Centres a prefix and an input in a box whose border takes the line colour of useTextField. A
 * press anywhere in the box focuses the input, while the eye and MAX buttons inside it have
 * actions of their own. Typing passes through the hook's inputProps, but MAX calls onChangeText
 * directly.
 */
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { BarePressable, Touchable } from '../buttons';
import { AppText } from '../text';
import { Fonts } from '../theme';
import { AppTextInput } from './app_text_input';
import { EyeButton } from './eye_button';
import { FieldNotes } from './field_notes';
import { type TextFieldProps, useTextField } from './use_text_field';

interface PrefixedTextInputProps extends TextFieldProps {
  /**
   * Half of it is the corner radius, so 56 gives corners of 28 and fully round ends at any height.
   */
  height?: number;
  backgroundColor?: string;
  /** Stands in front of the text, such as a currency sign. */
  inputPrefix?: string;
  /**
   * Comes after the text colour, so a colour in it replaces that one.
   */
  inputPrefixStyle?: StyleProp<TextStyle>;
  /** What the "MAX" button fills in. */
  maxValue?: string;
  maxTextColor?: string;
}

const GREEN = '#61D4AA';
/**
 * Both the button's text and its accessibility label.
 */
const MAX = 'MAX';

/** A text field in a pill-shaped box, for amounts. */
export function PrefixedTextInput({
  height = 56,
  backgroundColor,
  inputPrefix,
  inputPrefixStyle,
  maxValue,
  maxTextColor = GREEN,
  style,
  ...props
}: PrefixedTextInputProps) {
  // onChangeText is read here for the MAX button but stays in props, so the hook gets it as well.
  const { label, subText, isPasswordType, error, onChangeText } = props;
  const { inputRef, ...field } = useTextField(props, GREEN);
  const { textColor, lineColor } = field;

  return (
    <View>
      {!!label && (
        <AppText style={styles.label} color={field.labelColor}>
          {label}
        </AppText>
      )}
      <BarePressable
        accessible={false}
        tabIndex={-1}
        onPress={field.focus}
        style={[
          styles.box,
          { height, borderRadius: height / 2, borderColor: lineColor, backgroundColor },
        ]}
      >
        {!!inputPrefix && (
          <AppText style={[styles.text, { color: textColor }, inputPrefixStyle]}>
            {inputPrefix}
          </AppText>
        )}
        <AppTextInput
          {...field.inputProps}
          ref={inputRef}
          style={[styles.input, { color: textColor }, style]}
        />
        {isPasswordType && <EyeButton isHidden={field.isHidden} onPress={field.toggleHidden} />}
        {!!maxValue && (
          <Touchable
            accessibilityLabel={MAX}
            onPress={() => onChangeText?.(maxValue)}
            style={styles.max}
          >
            <AppText style={styles.maxText} color={maxTextColor}>
              {MAX}
            </AppText>
          </Touchable>
        )}
      </BarePressable>
      <FieldNotes subText={subText} error={error} textAlign="center" />
    </View>
  );
}

/**
 * The MAX button is positioned absolutely, which keeps it out of the row, so the prefix and amount
 * stay centred whether or not it is there. The input may shrink, so a long amount stays inside the
 * box.
 */
const styles = StyleSheet.create({
  label: {
    fontSize: 12,
    letterSpacing: 1,
    textAlign: 'center',
    textTransform: 'uppercase',
    marginBottom: 6,
  },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    paddingHorizontal: 20,
  },
  text: { fontSize: 18 },
  input: {
    fontSize: 18,
    minWidth: 12,
    flexShrink: 1,
    // As wide as the amount, so that browsers can centre it too.
    fieldSizing: 'content',
  } as TextStyle,
  max: {
    position: 'absolute',
    right: 8,
    top: 0,
    bottom: 0,
    minWidth: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
  maxText: { ...Fonts.Styles.TextCtaSmall },
});
