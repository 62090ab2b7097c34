export { AccentSport, useAccent, useAccentGradient } from './accent';
export { useAppFonts } from './app_fonts';
export { getBrightness, hexIsLight } from './brightness';
export { Colors } from './colors';
export { ColorsV2 } from './colors_v2';
export { blendColors, getLabelColor, toLegible } from './contrast';
export { Fonts } from './fonts';
export type { Gradient, GradientPoint } from './gradient';
export {
  baseDarkTheme,
  baseLightTheme,
  darkTheme,
  type LegacyTheme,
  lightTheme,
} from './legacy_theme';
export {
  redesignDarkTheme,
  redesignLightTheme,
  type Theme,
  untypedDarkTheme,
} from './redesign_theme';
export { Styles } from './shared_styles';
export {
  getButtonGradientForSport,
  getChatBubbleColor,
  getMainColorForSport,
} from './sport_colors';
export { ThemeContext, ThemeProvider, useGetTheme } from './theme_context';
export {
  createThemedStyleSheet,
  type ThemedStyleSheet,
  useAppTheme,
  useMergedStyles,
  withAppTheme,
} from './themed_styles';
