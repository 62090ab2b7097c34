/*
 * Themed styles for a one-line game row, with flipped variants that mirror it by aligning right
 * and reversing the order.
 */
import { createThemedStyleSheet, Fonts } from '@/ui/theme';

export const lineStyles = createThemedStyleSheet((theme) => ({
  text: { ...Fonts.Styles.Caption1, flexShrink: 1, color: theme.secondaryText },
  flippedText: { textAlign: 'right' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 2, minHeight: 14 },
  flippedRow: { flexDirection: 'row-reverse' },
}));
