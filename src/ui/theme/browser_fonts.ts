import { createElementStyles, toElementStyle } from '@/platform/element_style.web';
import { Fonts } from './fonts';

/** Which letters a file holds. Browsers fetch only the files whose letters a text has. */
const LATIN =
  'U+0000-00FF,U+0131,U+0152-0153,U+02BB-02BC,U+02C6,U+02DA,U+02DC,U+0304,U+0308,U+0329,U+2000-206F,U+20AC,U+2122,U+2191,U+2193,U+2212,U+2215,U+FEFF,U+FFFD';
const LATIN_EXTENDED =
  'U+0100-02BA,U+02BD-02C5,U+02C7-02CC,U+02CE-02D7,U+02DD-02FF,U+0304,U+0308,U+0329,U+1D00-1DBF,U+1E00-1E9F,U+1EF2-1EFF,U+2020,U+20A0-20AB,U+20AD-20C4,U+2113,U+2C60-2C7F,U+A720-A7FF';
const VIETNAMESE =
  'U+0102-0103,U+0110-0111,U+0128-0129,U+0168-0169,U+01A0-01A1,U+01AF-01B0,U+0300-0301,U+0303-0304,U+0308-0309,U+0323,U+0329,U+1EA0-1EF9,U+20AB';

type Files = Record<string, string>;

/** These two hold all their weights. */
const inter: Files = {
  [VIETNAMESE]: require('@fontsource-variable/inter/files/inter-vietnamese-wght-normal.woff2'),
  [LATIN_EXTENDED]: require('@fontsource-variable/inter/files/inter-latin-ext-wght-normal.woff2'),
  [LATIN]: require('@fontsource-variable/inter/files/inter-latin-wght-normal.woff2'),
};
const oswald: Files = {
  [VIETNAMESE]: require('@fontsource-variable/oswald/files/oswald-vietnamese-wght-normal.woff2'),
  [LATIN_EXTENDED]: require('@fontsource-variable/oswald/files/oswald-latin-ext-wght-normal.woff2'),
  [LATIN]: require('@fontsource-variable/oswald/files/oswald-latin-wght-normal.woff2'),
};
const poppins = (extended: string, latin: string): Files => ({
  [LATIN_EXTENDED]: extended,
  [LATIN]: latin,
});

const FAMILIES: [family: string, weight: number, files: Files][] = [
  [Fonts.INTER_REGULAR, 400, inter],
  [Fonts.INTER_MEDIUM, 500, inter],
  [Fonts.INTER_SEMIBOLD, 600, inter],
  [Fonts.INTER_BOLD, 700, inter],
  [Fonts.INTER_BLACK, 900, inter],
  [
    Fonts.POPPINS_REGULAR,
    400,
    poppins(
      require('@fontsource/poppins/files/poppins-latin-ext-400-normal.woff2'),
      require('@fontsource/poppins/files/poppins-latin-400-normal.woff2'),
    ),
  ],
  [
    Fonts.POPPINS_MEDIUM,
    500,
    poppins(
      require('@fontsource/poppins/files/poppins-latin-ext-500-normal.woff2'),
      require('@fontsource/poppins/files/poppins-latin-500-normal.woff2'),
    ),
  ],
  [
    Fonts.POPPINS_SEMIBOLD,
    600,
    poppins(
      require('@fontsource/poppins/files/poppins-latin-ext-600-normal.woff2'),
      require('@fontsource/poppins/files/poppins-latin-600-normal.woff2'),
    ),
  ],
  [
    Fonts.POPPINS_BOLD,
    700,
    poppins(
      require('@fontsource/poppins/files/poppins-latin-ext-700-normal.woff2'),
      require('@fontsource/poppins/files/poppins-latin-700-normal.woff2'),
    ),
  ],
  [
    Fonts.POPPINS_EXTRABOLD,
    800,
    poppins(
      require('@fontsource/poppins/files/poppins-latin-ext-800-normal.woff2'),
      require('@fontsource/poppins/files/poppins-latin-800-normal.woff2'),
    ),
  ],
  [
    Fonts.POPPINS_BLACK,
    900,
    poppins(
      require('@fontsource/poppins/files/poppins-latin-ext-900-normal.woff2'),
      require('@fontsource/poppins/files/poppins-latin-900-normal.woff2'),
    ),
  ],
  [Fonts.OSWALD_MEDIUM, 500, oswald],
  [Fonts.OSWALD_BOLD, 700, oswald],
  // The display families are sold fonts; a free condensed face of the same weight stands in.
  [Fonts.DRUK_SUPERITALIC, 700, oswald],
  [Fonts.DRUK_REGULAR, 500, oswald],
  [Fonts.CHANEY_EXTENDED, 700, oswald],
];

/**
 * The rules that name the fonts. A face has one weight only, so that of the many in a file every
 * text of its family gets that one.
 */
const textRules = FAMILIES.flatMap(([family, weight, files]) =>
  Object.entries(files).map(
    ([letters, file]) =>
      `@font-face{font-family:"${family}";font-weight:${weight};font-display:swap;src:url("${file}") format("woff2");unicode-range:${letters}}`,
  ),
);

/**
 * Letters that a family lacks come from the system's fonts, in the weight that the text itself asks for:
 * so the class by which a style names a family gives that weight too. Phones take it from the font's file.
 */
const weightRules = FAMILIES.map(([fontFamily, weight]) => {
  const { family } = createElementStyles({ family: { fontFamily } });
  return `.${toElementStyle(family).className}{font-weight:${weight}}`;
});

const icons: string = require('@expo/vector-icons/build/vendor/react-native-vector-icons/Fonts/Ionicons.ttf');

/** No other font has the icons' letters, so they stay unseen until their own is there. */
const iconRule = `@font-face{font-family:"${Fonts.ICONS}";font-display:block;src:url("${icons}")}`;

export const fontRules = [...textRules, ...weightRules, iconRule];
