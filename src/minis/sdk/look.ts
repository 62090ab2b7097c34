import { Fonts as AppFonts, redesignDarkTheme } from '@/ui/theme';

const { ICONS: _, Styles, ...families } = AppFonts;

/** Family names and, under `Styles`, the named text styles. */
export const Fonts = {
  ...families,
  Styles: {
    ...Styles,
    TextCtaLarge: { ...Styles.TextCtaLarge, letterSpacing: 1 },
    TextCtaSmall: { ...Styles.TextCtaSmall, letterSpacing: 1 },
  },
};

/** The app's dark palette. */
export const Theme = {
  ...redesignDarkTheme,
  /** The lounge has no colour of its own here. */
  getColorForSport: (sport?: string) =>
    redesignDarkTheme.getColorForSport(sport === 'lounge' ? undefined : sport),
};
