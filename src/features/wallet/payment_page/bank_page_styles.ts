/*
 * Gives the bank's page and the covers laid over it their shared look, in fixed colours that stay
 * the same when the theme changes.
 */
import { StyleSheet } from 'react-native';
import { Fonts } from '@/ui/theme';

export const INK = '#18202f';

/** Whatever the app's theme, banks' pages are white. */
export const bankPageStyles = StyleSheet.create({
  screen: { flex: 1, paddingTop: 40, backgroundColor: '#ffffff' },
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    backgroundColor: '#ffffff',
  },
  text: { ...Fonts.Styles.Body1, color: INK },
});
