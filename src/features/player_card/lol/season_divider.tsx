/*
 * Sets a split's name, as `formatLolSeasonText` words it, between two thin lines in the theme's
 * colours.
 */
import { View } from 'react-native';
import { formatLolSeasonText } from '@/rules/lol';
import { Row } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';

/** Before the figures of an earlier split. */
export function SeasonDivider({ season }: { season: string }) {
  const styles = themed.useThemedStyles();
  return (
    <Row style={styles.divider}>
      <View style={styles.line} />
      <AppText style={styles.label}>{formatLolSeasonText(season)}</AppText>
      <View style={styles.line} />
    </Row>
  );
}

/**
 * Both lines have `flex: 1`, so they share what width the label leaves and keep it centred,
 * however long its text is.
 */
const themed = createThemedStyleSheet((theme) => ({
  divider: { gap: 10, marginVertical: 5 },
  line: { flex: 1, height: 1, backgroundColor: theme.aqua },
  label: { ...Fonts.Styles.Body3, color: theme.secondaryText },
}));
