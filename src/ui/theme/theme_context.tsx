import { createContext, type ReactNode, use, useEffect, useState } from 'react';
import { StatusBar, type StatusBarStyle } from 'react-native';
import { useDidUpdateEffect } from '../hooks/use_did_update_effect';
import { darkTheme, type LegacyTheme, lightTheme } from './legacy_theme';

interface ThemeContextValue {
  theme: LegacyTheme;
  /** Accepted for its callers; the theme is the same for the whole run. */
  changeTheme: (name: string) => void;
  /** Imposes the tone of the status bar's icons until `resetForceStatus`. */
  forceStatusBar: (name: string) => void;
  resetForceStatus: () => void;
  forceStatus: boolean;
}

const ignore = () => {};

export const ThemeContext = createContext<ThemeContextValue>({
  theme: darkTheme,
  changeTheme: ignore,
  forceStatusBar: ignore,
  resetForceStatus: ignore,
  forceStatus: false,
});

/** A screen's opening animation must be over before the bar changes. */
const STATUS_BAR_DELAY = 150;

/** The icons that are asked for: "light" ones are seen on a dark screen. */
const forcedStyles: Record<string, StatusBarStyle> = {
  dark: 'dark-content',
  light: 'light-content',
};
/** The icons that suit a theme. */
const themeStyles: Record<string, StatusBarStyle> = {
  dark: 'light-content',
  light: 'dark-content',
};

function applyStatusBarStyle(style: StatusBarStyle | undefined): void {
  setTimeout(() => {
    if (style) StatusBar.setBarStyle(style, true);
  }, STATUS_BAR_DELAY);
}

const applyStyleOfTheme = ({ name = 'light' }: Partial<LegacyTheme>) =>
  applyStatusBarStyle(themeStyles[name]);

function useThemeState(theme: LegacyTheme): ThemeContextValue {
  const [forceStatus, setForceStatus] = useState(false);

  useEffect(() => applyStyleOfTheme(theme), [theme]);
  useDidUpdateEffect(() => {
    if (!forceStatus) applyStyleOfTheme(theme);
  }, [forceStatus]);

  return {
    theme,
    forceStatus,
    changeTheme: ignore,
    resetForceStatus: () => setForceStatus(false),
    forceStatusBar: (name) => {
      applyStatusBarStyle(forcedStyles[name]);
      setForceStatus(true);
    },
  };
}

export function ThemeProvider({ children }: { children?: ReactNode }) {
  return <ThemeContext value={useThemeState(darkTheme)}>{children}</ThemeContext>;
}

const themesByName: Record<string, LegacyTheme> = { dark: darkTheme, light: lightTheme };

/** The older palette: the named one, or else the one in force. */
export function useGetTheme(name?: string): LegacyTheme {
  const { theme } = use(ThemeContext);
  return themesByName[name ?? ''] ?? theme;
}
