import { DefaultTheme, type Theme } from '@react-navigation/native';

/** Transparent, so that the view under a navigator shows through screens that paint no background. */
export const NAV_THEME: Theme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, background: 'transparent' },
};
