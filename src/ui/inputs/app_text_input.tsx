import { type Ref, useState } from 'react';
import { Platform, StyleSheet, TextInput, type TextInputProps, type TextStyle } from 'react-native';
import { useRestartHold } from '../hooks/use_occupation';
import { useTextSize } from '../text';
import { Fonts, useGetTheme } from '../theme';
import { fieldColors } from './field_colors';

export interface AppTextInputProps extends TextInputProps {
  ref?: Ref<TextInput>;
  /** What is typed here only finds or narrows something: nobody would miss it. */
  isQuery?: boolean;
}

const IS_IOS = Platform.OS === 'ios';

/** The bare input inside every field: in the app's font, and without the platform's decorations. */
export function AppTextInput({ style, isQuery, onChangeText, ...props }: AppTextInputProps) {
  const theme = useGetTheme();
  const [typed, setTyped] = useState('');
  useRestartHold(typed !== '' && !isQuery && props.value !== '', typed);
  const size = useTextSize([styles.input, style], props.allowFontScaling);
  return (
    <TextInput
      autoCapitalize="none"
      autoCorrect={false}
      // Browsers know only the older name, and would drop the focus.
      blurOnSubmit={props.submitBehavior === 'submit' && !props.multiline ? false : undefined}
      keyboardAppearance={theme.name}
      placeholderTextColor={fieldColors.resting}
      // On an iPhone a number pad has no key that puts it away, unless one is asked for.
      returnKeyType={IS_IOS && /pad|numeric/.test(props.keyboardType ?? '') ? 'done' : undefined}
      underlineColorAndroid="transparent"
      {...props}
      {...size}
      onChangeText={(text) => {
        setTyped(text);
        onChangeText?.(text);
      }}
    />
  );
}

// Fields show their focus themselves; browsers would add a frame of their own.
const noFocusFrame: TextStyle = Platform.OS === 'web' ? ({ outlineStyle: 'none' } as object) : {};

const styles = StyleSheet.create({
  // Without a least width, browsers would shrink it no further than their usual one.
  input: { minWidth: 0, padding: 0, fontFamily: Fonts.INTER_REGULAR, ...noFocusFrame },
});
