/*
 * Holds the one set of colours and gradients that screens draw with and hands it out as a theme
 * object. The theme is the palette plus a lookup of a sport's accent, bound to that same palette.
 * The exports for dark, light and untyped use are one object, so switching between them changes
 * neither a colour nor the identity that a cache may compare.
 */
import type { Gradient } from './gradient';
import { getColorForSport } from './sport_colors';

/**
 * `Theme` is derived from this object, so a colour added or removed here changes the type for its
 * users too.
 */
const palette = {
  name: 'dark',
  backgroundBase: '#030616',
  backgroundDark: '#15182d',
  backgroundCard: '#252942',
  backgroundIce: '#fbfbfb',
  backgroundWhite: '#ffffff',
  primaryText: '#ffffff',
  secondaryText: '#a3bbd3',
  gray100: '#eef2f7',
  gray200: '#d8e2ed',
  gray300: '#a3bbd3',
  gray400: '#606f8c',
  gray500: '#4a5870',
  gray600: '#344054',
  aqua: '#00baff',
  blue: '#046ae0',
  cypress: '#019494',
  green: '#45e8a7',
  lavender: '#b8bfff',
  lilac: '#bd66ff',
  mint: '#00ceb8',
  orange: '#ff5c00',
  pink: '#ff7db6',
  purple: '#6e7df5',
  red: '#ff2b6d',
  salmon: '#ff6086',
  yam: '#8e66ff',
  yellow: '#ffae58',
  white: '#ffffff',
  black: '#000000',
  dark: '#022047',
  gradients: {
    primary: ['#4ce2a7', '#00b7b3'] as Gradient,
    success: ['#4ce2b8', '#07c5ff'] as Gradient,
    cheer: ['#ffaa7f', '#ff3a6e'] as Gradient,
    alert: ['#ffae58', '#ff4542'] as Gradient,
    purple: ['#89a5fb', '#635ee4'] as Gradient,
    lilac: ['#db84ff', '#9139ff'] as Gradient,
    blue: ['#7cdaf9', '#5e73e4'] as Gradient,
    gray: ['#e6effa', '#a3bbd3'] as Gradient,
    darkgray: ['#a3bbd3', '#3a465b'] as Gradient,
    background: ['#55609f', '#101c5a'] as Gradient,
  },
};

/** The palette that screens are drawn with. */
export type Theme = typeof palette & { getColorForSport: (sport?: string) => string };

export const redesignDarkTheme: Theme = {
  ...palette,
  // Passes on the sport alone, so the function can be given straight to `map`, whose index and
  // array are dropped.
  getColorForSport: (sport) => getColorForSport(palette, sport),
};
/** Both settings share one palette, under either name. */
export const redesignLightTheme = redesignDarkTheme;
export const untypedDarkTheme = redesignDarkTheme;
