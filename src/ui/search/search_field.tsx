/*
 * Draws the box that the search bar and the search header share. It holds no text itself: the
 * owner passes `value` and hears of changes through `onChangeText`, which the clear button calls
 * with an empty string. The remaining props are spread after the defaults, so a caller can replace
 * the label, the placeholder colour or the return key.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { Touchable } from '../buttons';
import { Icon } from '../icons';
import { AppTextInput, type AppTextInputProps } from '../inputs/app_text_input';
import { Fonts, useAppTheme } from '../theme';

interface SearchFieldProps extends Omit<AppTextInputProps, 'style'> {
  value: string;
  onChangeText: (text: string) => void;
  backgroundColor?: string;
  textColor?: string;
  /**
   * Falls back to `textColor`, so one colour can serve both icon and text.
   */
  iconColor?: string;
  iconSize?: number;
  /**
   * Removes the clear button for good. Otherwise it shows for any text but the empty string, even
   * a single space.
   */
  hideClear?: boolean;
  /**
   * Goes to the box, not to the input, and comes last, so it can override the height, the radius
   * and `backgroundColor`.
   */
  style?: StyleProp<ViewStyle>;
}

/** The rounded box of every search: its icon, the text, and a button that clears it. */
export function SearchField({
  backgroundColor,
  textColor,
  iconColor,
  iconSize = 20,
  hideClear,
  style,
  ...input
}: SearchFieldProps) {
  const theme = useAppTheme();
  // The label is chosen with `||`, so an empty placeholder falls back to the localized word just
  // as a missing one does.
  return (
    <View
      style={[styles.field, { backgroundColor: backgroundColor ?? theme.backgroundCard }, style]}
    >
      <Icon color={iconColor ?? textColor} name="search" size={iconSize} />
      <AppTextInput
        isQuery
        accessibilityLabel={input.placeholder || localize(KEYS.navigation.search)}
        placeholderTextColor={theme.gray300}
        returnKeyType="search"
        {...input}
        style={[styles.input, { color: textColor ?? theme.primaryText }]}
      />
      {!hideClear && input.value !== '' && (
        <Touchable
          accessibilityLabel={localize(KEYS.navigation.clearSearch)}
          hitSlop={12}
          onPress={() => input.onChangeText('')}
        >
          <Icon color={theme.gray300} name="close-circle" size={20} />
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  field: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 40,
    paddingHorizontal: 12,
    borderRadius: 20,
  },
  input: { ...Fonts.Styles.Body1, flex: 1, alignSelf: 'stretch' },
});
