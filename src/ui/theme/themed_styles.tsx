import { use, useMemo } from 'react';
import { type ImageStyle, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { withHookProperty } from '../hooks/with_hook_property';
import { redesignDarkTheme, redesignLightTheme, type Theme } from './redesign_theme';
import { ThemeContext } from './theme_context';

type StyleRecord<Styles> = { [Name in keyof Styles]: ViewStyle | TextStyle | ImageStyle };

/** The palette that screens are drawn with. */
export function useAppTheme(): Theme {
  const { theme } = use(ThemeContext);
  return (theme.isDark ?? true) ? redesignDarkTheme : redesignLightTheme;
}

export const withAppTheme = withHookProperty('theme', useAppTheme);

/**
 * A style sheet in the theme's colours. The styles are computed at first use and shared by all
 * that draw with the sheet.
 */
export interface ThemedStyleSheet<Styles> {
  useThemedStyles: () => Styles;
  /** Hands a component the styles, as `styles`. */
  withThemedStyles: ReturnType<typeof withHookProperty<'styles', Styles>>;
}

export function createThemedStyleSheet<Styles extends StyleRecord<Styles>>(
  createStyles: (theme: Theme) => Styles,
): ThemedStyleSheet<Styles> {
  let computed: { theme: Theme; styles: Styles } | undefined;

  // biome-ignore lint/correctness/noComponentHookFactories: sheets are made once, as modules load
  function useThemedStyles(): Styles {
    'use no memo'; // The sheet itself keeps them, for all that draw with it.
    const theme = useAppTheme();
    if (computed?.theme !== theme)
      computed = { theme, styles: StyleSheet.create(createStyles(theme)) };
    return computed.styles;
  }

  return { useThemedStyles, withThemedStyles: withHookProperty('styles', useThemedStyles) };
}

/** One style value out of two; the same value as long as both are the same. */
export function useMergedStyles<Style>(
  base: Style | readonly Style[],
  extra?: Style | readonly Style[] | false | null,
): Style | readonly Style[] {
  return useMemo(() => (extra ? ([base, extra].flat() as Style[]) : base), [base, extra]);
}
