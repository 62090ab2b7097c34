import { fontRules } from './browser_fonts';
import { Fonts } from './fonts';
import { redesignDarkTheme } from './redesign_theme';

/** Those of the first screen, and what their files hold besides. */
const EARLY = [
  Fonts.INTER_REGULAR,
  Fonts.INTER_MEDIUM,
  Fonts.INTER_SEMIBOLD,
  Fonts.INTER_BOLD,
  Fonts.INTER_BLACK,
  Fonts.POPPINS_SEMIBOLD,
  Fonts.POPPINS_BOLD,
  Fonts.POPPINS_EXTRABOLD,
  Fonts.ICONS,
];

const sheet = document.createElement('style');
sheet.textContent = [
  ...fontRules,
  // Letters keep their own widths at every size, as they do on a phone.
  'body{text-rendering:geometricPrecision}',
  // Korean has its line breaks between words.
  ':root:lang(ko){word-break:keep-all}',
  // Shows where the keyboard is, inside the view: lists cut off what is drawn around a row.
  `:where(:focus-visible){outline:2px solid ${redesignDarkTheme.mint};outline-offset:-2px}`,
].join('');
document.head.append(sheet);

// Browsers would wait for the first text, which would then change its width before the eyes.
for (const family of EARLY) {
  document.fonts.load(`1em "${family}"`).catch(() => {});
}

/** Browsers fetch a declared font when a text first needs it, and show the text meanwhile. */
export function useAppFonts(): boolean {
  return true;
}
