/*
 * Sorts the font files into two tables, from the family name that a style uses to the file that is
 * loaded under it. `useAppFonts` waits for the first table before it lets a screen be drawn, and
 * loads the second afterwards, so a family that the first screen needs belongs in the first. Each
 * weight is a family of its own, and several families may share one file. Browsers take their
 * files from `browser_fonts` instead, so a new family has to be added there as well.
 */
import { Inter_400Regular } from '@expo-google-fonts/inter/400Regular';
import { Inter_500Medium } from '@expo-google-fonts/inter/500Medium';
import { Inter_600SemiBold } from '@expo-google-fonts/inter/600SemiBold';
import { Inter_700Bold } from '@expo-google-fonts/inter/700Bold';
import { Inter_900Black } from '@expo-google-fonts/inter/900Black';
import { Oswald_500Medium } from '@expo-google-fonts/oswald/500Medium';
import { Oswald_700Bold } from '@expo-google-fonts/oswald/700Bold';
import { Poppins_400Regular } from '@expo-google-fonts/poppins/400Regular';
import { Poppins_500Medium } from '@expo-google-fonts/poppins/500Medium';
import { Poppins_600SemiBold } from '@expo-google-fonts/poppins/600SemiBold';
import { Poppins_700Bold } from '@expo-google-fonts/poppins/700Bold';
import { Poppins_800ExtraBold } from '@expo-google-fonts/poppins/800ExtraBold';
import { Poppins_900Black } from '@expo-google-fonts/poppins/900Black';
import { Fonts } from './fonts';

/**
 * From a family's name to the number by which the bundler knows a required file.
 */
type FontFiles = Record<string, number>;

/** A text that is drawn before its font is there may keep the wrong one. */
export const firstScreenFonts: FontFiles = {
  [Fonts.INTER_REGULAR]: Inter_400Regular,
  [Fonts.INTER_SEMIBOLD]: Inter_600SemiBold,
  [Fonts.INTER_BOLD]: Inter_700Bold,
  [Fonts.POPPINS_SEMIBOLD]: Poppins_600SemiBold,
  [Fonts.POPPINS_BOLD]: Poppins_700Bold,
  [Fonts.POPPINS_EXTRABOLD]: Poppins_800ExtraBold,
  [Fonts.ICONS]: require('@expo/vector-icons/build/vendor/react-native-vector-icons/Fonts/Ionicons.ttf'),
};

/** The display families are sold fonts; a free condensed face of the same weight stands in. */
export const laterFonts: FontFiles = {
  [Fonts.INTER_MEDIUM]: Inter_500Medium,
  [Fonts.INTER_BLACK]: Inter_900Black,
  [Fonts.POPPINS_REGULAR]: Poppins_400Regular,
  [Fonts.POPPINS_MEDIUM]: Poppins_500Medium,
  [Fonts.POPPINS_BLACK]: Poppins_900Black,
  [Fonts.OSWALD_MEDIUM]: Oswald_500Medium,
  [Fonts.OSWALD_BOLD]: Oswald_700Bold,
  [Fonts.DRUK_SUPERITALIC]: Oswald_700Bold,
  [Fonts.DRUK_REGULAR]: Oswald_500Medium,
  [Fonts.CHANEY_EXTENDED]: Oswald_700Bold,
};
