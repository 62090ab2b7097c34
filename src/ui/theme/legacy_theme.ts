/*
 * Builds the dark and the light palette of the older screens from tables that keep both settings
 * of a colour side by side. One table is written out here, the other comes with the feature
 * colours, and one helper cuts a single column out of either. The base themes add their name and
 * flags to the first table; the full themes spread a base theme and then the feature colours. The
 * work is done once, as the module loads, so users of a theme share one object and can compare it
 * by identity.
 */
import { type FeatureColors, featureColors } from './legacy_feature_colors';

/** Each colour in both settings: dark, light. */
const baseColors = {
  primaryTextColor: ['#fbfbfb', '#3a465b'],
  secondaryTextColor: ['#a3bbd3', '#677897'],
  textColor: ['#FFFFFF', '#021F47'],
  placeholderTextColor: ['#677897', '#A3BBD3'],
  actionTextColor: ['#01BAFF', '#056AE0'],
  placeholderColor: ['#303A4E', '#e6effa'],
  shadowColor: ['#000000', '#CCCCCC'],
  primaryBackgroundColor: ['#18202F', '#f7f7f7'],
  secondaryBackgroundColor: ['#252F40', '#ffffff'],
  backgroundColor3: ['#252F3F', '#ffffff'],
  backgroundColor4: ['#2F3A4D', '#ddf9f5'],
  backgroundColor5: ['#18202F', '#eeeeee'],
  backgroundColor6: ['#404D63', '#FFFFFF'],
  backgroundColor7: ['#4A5870', '#D8E2ED'],
  backgroundColor8: ['#030616', '#FFFFFF'],
  selectedBackgroundColor: ['#41495C', '#edf2f9'],
  selectedBackgroundColor2: ['#213F4C', '#E5FBF8'],
  headerBackgroundColor: ['#212B3B', '#ffffff'],
  borderColor: ['#2E3242', '#ebebeb'],
  borderColor2: ['#404D63', '#EEF0F3'],
  borderColor3: ['#404D63', '#e2e2e2'],
  switchFalseColor: ['#4A5870', '#D8E2ED'],
  formButtonTextColor: ['#D8E2ED', '#3a465b'],
  formButtonBackgroundColor: ['#2C3848', '#F4F7FA'],
  formButtonBorderColor: ['#60708B', '#C8D7E4'],
  formButtonSelectedBackgroundColor: ['#126566', '#CCF5F1'],
  formButtonSelectedBorderColor: ['#03C1AE', '#00CEB7'],
  matchmakingButtonColor: ['#252F40', '#dee2e7'],
  matchmakingBackgroundColor: ['#334153', '#f7f7f7'],
  matchmakingTagBackgroundColor: ['#4A5970', '#EEF2F6'],
  grayPillBackgroundColor: ['#2c3749', '#eef2f7'],
  grayPillBorderColor: ['#606F8C', '#D8E2ED'],
  inputBackground: ['#2C3649', '#FFFFFF'],
  toastBackgroundColor: ['rgb(74, 88, 112)', 'rgb(216, 226, 237)'],
  toastTextColor: ['rgb(255, 255, 255)', '#022047'],
  smallToastBackgroundColor: ['rgb(24, 32, 47)', 'rgb(216, 226, 237)'],
  mintButtonColor: ['#00CEB8', '#00CEB8'],
  linkTextColor: ['#b8bfff', '#6e7ef5'],
} satisfies Record<string, readonly [dark: string, light: string]>;

/**
 * The keys come from the table itself, so a colour added there joins the type of both themes at
 * once.
 */
type BaseColors = Record<keyof typeof baseColors, string>;
export type ThemeName = 'dark' | 'light';

interface BaseTheme extends BaseColors {
  name: ThemeName;
  isLight: boolean;
  isDark: boolean;
}

/** The palette of the older screens. */
export type LegacyTheme = BaseTheme & FeatureColors;

/** Takes one setting out of a table that holds both side by side. */
function pick<Picked>(table: Record<string, readonly [unknown, unknown]>, setting: 0 | 1): Picked {
  // With setting 0, `textColor: ['#FFFFFF', '#021F47']` becomes `textColor: '#FFFFFF'`; with 1 it
  // becomes '#021F47'. `Object.fromEntries` forgets the key names, so the result rests on the
  // cast: the compiler does not check that the table has the keys of `Picked`.
  return Object.fromEntries(
    Object.entries(table).map(([name, pair]) => [name, pair[setting]]),
  ) as Picked;
}

/**
 * The column number must agree with the name and flags written by hand: 0 is dark, 1 is light.
 */
export const baseDarkTheme: BaseTheme = {
  name: 'dark',
  isLight: false,
  isDark: true,
  ...pick<BaseColors>(baseColors, 0),
};
export const baseLightTheme: BaseTheme = {
  name: 'light',
  isLight: true,
  isDark: false,
  ...pick<BaseColors>(baseColors, 1),
};

/**
 * The feature colours come last, so one that shared its name with a base colour would replace it.
 */
export const darkTheme: LegacyTheme = {
  ...baseDarkTheme,
  ...pick<FeatureColors>(featureColors, 0),
};
export const lightTheme: LegacyTheme = {
  ...baseLightTheme,
  ...pick<FeatureColors>(featureColors, 1),
};
