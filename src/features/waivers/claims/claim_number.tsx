/*
 * Shows a claim's number in the secondary text colour, at least 20 wide so that what follows short
 * numbers lines up.
 */
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';

/** A claim's place among the user's own. */
export function ClaimNumber({ number }: { number: number }) {
  return <AppText style={themed.useThemedStyles().number}>{number}</AppText>;
}

const themed = createThemedStyleSheet((theme) => ({
  number: { ...Fonts.Styles.Subhead, minWidth: 20, color: theme.secondaryText },
}));
