/*
 * Wraps the app's text input in a bordered box that follows its own focus, and holds the styles
 * that the editors of this folder share, so that their rows and labels line up.
 */
import { type ComponentProps, useState } from 'react';
import { AppTextInput } from '@/ui/inputs';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';

interface EditorFieldProps extends ComponentProps<typeof AppTextInput> {
  onFocusChange?: (isFocused: boolean) => void;
}

/** A text field in a box, whose border is mint while it has the focus. */
export function EditorField({ style, onFocusChange, ...props }: EditorFieldProps) {
  const styles = editorStyles.useThemedStyles();
  const { mint, secondaryText } = useAppTheme();
  const [isFocused, setIsFocused] = useState(false);
  // Called while rendering to make a handler: `follow(true)` returns the one for focus. It sets
  // the border first and then tells the parent, if the parent listens.
  const follow = (next: boolean) => () => {
    setIsFocused(next);
    onFocusChange?.(next);
  };
  // `style` is taken out of the props and put last in the list, so a caller adds to the box. The
  // other props are spread last, so passing `onFocus` or `onBlur` would replace the handlers here
  // and stop the border from following; `onFocusChange` exists for that.
  return (
    <AppTextInput
      onBlur={follow(false)}
      onFocus={follow(true)}
      placeholderTextColor={secondaryText}
      style={[styles.field, isFocused && { borderColor: mint }, style]}
      {...props}
    />
  );
}

export const editorStyles = createThemedStyleSheet((theme) => ({
  field: {
    ...Fonts.Styles.Body1,
    height: 44,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: theme.gray600,
    backgroundColor: theme.backgroundCard,
    color: theme.primaryText,
  },
  rows: { gap: 8, paddingHorizontal: 16 },
  row: { gap: 6 },
  grows: { flex: 1 },
  label: { ...Fonts.Styles.Overline, color: theme.secondaryText },
}));
