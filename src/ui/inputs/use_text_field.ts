import { type Ref, type RefObject, useImperativeHandle, useRef, useState } from 'react';
import type { TextInput, TextInputProps } from 'react-native';
import { useGetTheme } from '../theme';
import { fieldColors } from './field_colors';

export interface Focusable {
  focus: () => void;
}

export interface TextFieldProps extends Omit<TextInputProps, 'ref'> {
  label?: string;
  labelColor?: string;
  /** "dark" suits a dark background. */
  type?: 'light' | 'dark';
  subText?: string;
  /** Starts hidden and shows the eye button. */
  isPasswordType?: boolean;
  error?: string;
  /** Takes the focus when this text is submitted. */
  nextInputRef?: RefObject<Focusable | null>;
  /** Takes the colours of label and text from the theme. */
  themed?: boolean;
  mainColor?: string;
  ref?: Ref<Focusable>;
}

/** The last colour whose rule holds. */
function lastColor(...rules: (string | false | undefined)[]): string {
  return rules.findLast(Boolean) as string;
}

/**
 * What every text field does: focus, the hidden password, the way on to the next field, and the
 * colours that tell of it.
 */
export function useTextField(props: TextFieldProps, focusColor: string) {
  const {
    label,
    labelColor,
    type,
    subText: _subText,
    isPasswordType = false,
    error,
    nextInputRef,
    themed,
    mainColor,
    ref,
    ...ownProps
  } = props;
  const inputRef = useRef<TextInput>(null);
  const [isHidden, setIsHidden] = useState(isPasswordType);
  const [isFocused, setIsFocused] = useState(false);
  const theme = useGetTheme();
  const focus = () => inputRef.current?.focus();

  useImperativeHandle(ref, () => ({ focus: () => inputRef.current?.focus() }), []);

  const inputProps: TextInputProps = {
    placeholderTextColor: '#A7BBD0',
    secureTextEntry: isHidden,
    accessibilityLabel: label,
    ...ownProps,
    onFocus: (event) => {
      setIsFocused(true);
      props.onFocus?.(event);
    },
    onBlur: (event) => {
      setIsFocused(false);
      props.onBlur?.(event);
    },
    onSubmitEditing: (event) => {
      nextInputRef?.current?.focus();
      props.onSubmitEditing?.(event);
    },
  };

  const stateColors = [isFocused && focusColor, error && fieldColors.error];
  return {
    inputRef,
    inputProps,
    focus,
    isFocused,
    isHidden,
    toggleHidden: () => setIsHidden(!isHidden),
    textColor: themed ? theme.primaryTextColor : type === 'dark' ? '#ffffff' : '#082044',
    labelColor: lastColor(
      type === 'dark' ? fieldColors.resting : '#6A7894',
      ...stateColors,
      themed && theme.secondaryTextColor,
      mainColor,
      labelColor,
    ),
    /** Of the line beneath or around the text. */
    lineColor: lastColor(fieldColors.resting, ...stateColors, isFocused && mainColor),
  };
}
