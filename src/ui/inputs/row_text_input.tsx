/*
 * Renders an input across the full width, with an error strip above it and either a spinner or a
 * button at its right end. The owner gets a handle that can do no more than focus, while the
 * component keeps the real input in a ref of its own. It uses that ref as well to focus the field
 * when an error appears. The caller's remaining props are spread last on the input, so they
 * override the defaults set here, such as autoFocus, which is on unless a caller passes false.
 */
import { type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import {
  ActivityIndicator,
  type StyleProp,
  StyleSheet,
  type TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { Touchable } from '../buttons';
import { useDidUpdateEffect } from '../hooks/use_did_update_effect';
import { Icon, type IconName } from '../icons';
import { AppText } from '../text';
import { Colors, Fonts, toLegible, useGetTheme } from '../theme';
import { AppTextInput } from './app_text_input';
import type { Focusable } from './use_text_field';

interface RowTextInputProps extends TextInputProps {
  error?: string;
  /**
   * Takes the place of the button, which can't be pressed meanwhile.
   */
  loading?: boolean;
  /** The button at the right end: an icon's name, or a function that draws one. */
  rightIcon?: IconName | (() => ReactNode);
  /** What that button does, for screen readers. */
  rightIconLabel?: string;
  /**
   * Has no effect without rightIcon, since no button is drawn then.
   */
  onPressRightIcon?: () => void;
  hideBottomBorder?: boolean;
  /**
   * For the row that holds the input and the button. A background colour in it loses to
   * `backgroundColor` or the theme's.
   */
  containerStyle?: StyleProp<ViewStyle>;
  /** Wins over the theme's colours, as `style` does not. */
  customStyles?: StyleProp<TextStyle>;
  backgroundColor?: string;
  ref?: Ref<Focusable>;
}

/** A text field as wide as its form, with what is wrong in a red strip above it. */
export function RowTextInput({
  error,
  loading,
  rightIcon,
  rightIconLabel,
  onPressRightIcon,
  hideBottomBorder,
  containerStyle,
  customStyles,
  backgroundColor,
  style,
  ref,
  ...props
}: RowTextInputProps) {
  const theme = useGetTheme();
  const input = useRef<TextInput>(null);
  // Applied to the row and the input alike, so that the area behind the spinner or button matches
  // the text's.
  const background = { backgroundColor: backgroundColor ?? theme.primaryBackgroundColor };

  // The empty list is enough, because the handle looks up input.current when it is called and not
  // when it is made.
  useImperativeHandle(ref, () => ({ focus: () => input.current?.focus() }), []);
  // The user lands on the field that failed.
  useDidUpdateEffect(() => {
    // The effect depends on whether there is an error, not on its text. Going from none to "Taken"
    // moves the focus here, but replacing "Taken" with another message doesn't, and clearing it
    // does nothing.
    if (error) input.current?.focus();
  }, [!error]);

  return (
    <View
      style={{
        backgroundColor: theme.primaryBackgroundColor,
        borderBottomColor: theme.borderColor,
        borderBottomWidth: hideBottomBorder ? 0 : 1,
      }}
    >
      {!!error && (
        <View accessibilityRole="alert" style={styles.strip}>
          <Icon color="white" name="alert-circle" size={16} />
          <AppText style={styles.error}>{error}</AppText>
        </View>
      )}
      <View style={[styles.row, containerStyle, background]}>
        <AppTextInput
          accessibilityLabel={props.placeholder}
          autoFocus
          ref={input}
          style={[styles.input, style, background, { color: theme.primaryTextColor }, customStyles]}
          {...props}
        />
        {loading && (
          <ActivityIndicator
            accessibilityLabel={localize(KEYS.feedback.loading)}
            color={theme.secondaryTextColor}
            style={styles.end}
          />
        )}
        {!loading && !!rightIcon && (
          <Touchable
            accessibilityLabel={rightIconLabel}
            onPress={onPressRightIcon}
            style={styles.end}
          >
            {typeof rightIcon === 'function' ? (
              rightIcon()
            ) : (
              <Icon color={Colors.SECONDARY_FONT} name={rightIcon} size={16} />
            )}
          </Touchable>
        )}
      </View>
    </View>
  );
}

/**
 * The spinner and the button share the `end` style, so the text keeps its width when one replaces
 * the other around an icon of the usual size.
 */
const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    paddingHorizontal: 16,
    paddingVertical: 6,
    backgroundColor: toLegible(Colors.FLAT_RED, '#ffffff'),
  },
  error: { fontFamily: Fonts.INTER_BOLD, fontSize: 11, color: 'white', flexShrink: 1 },
  row: { flexDirection: 'row', alignItems: 'center' },
  input: { flex: 1, height: 50, paddingHorizontal: 16, fontSize: 15 },
  end: { minWidth: 48, height: 50, alignItems: 'center', justifyContent: 'center' },
});
