/*
 * Draws nine still rows in the shape of a slot, a picture, two lines of text and points. The outer
 * view carries the loading label and the role of a progress bar for screen readers.
 */
import { View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { createThemedStyleSheet } from '@/ui/theme';
import { ROSTER_ROW_HEIGHT } from './roster_list_item';

/**
 * Built once when the module loads; the numbers 0 to 8 serve as keys, since the rows never change
 * order.
 */
const ROWS = Array.from({ length: 9 }, (_, index) => index);

/** The shape of a team while it is on its way. */
export function RosterSkeleton() {
  const styles = themed.useThemedStyles();
  return (
    <View accessibilityLabel={localize(KEYS.feedback.loading)} accessibilityRole="progressbar">
      {ROWS.map((row) => (
        <View key={row} style={styles.row}>
          <View style={styles.slot} />
          <View style={styles.picture} />
          <View style={styles.lines}>
            <View style={[styles.line, { width: '60%' }]} />
            <View style={[styles.line, { width: '35%' }]} />
          </View>
          <View style={styles.points} />
        </View>
      ))}
    </View>
  );
}

/**
 * Renaming backgroundCard to backgroundColor lets each block take its colour by shorthand. `lines`
 * fills the width left over, and the 60% and 35% are parts of that.
 */
const themed = createThemedStyleSheet(({ backgroundCard: backgroundColor }) => ({
  row: {
    height: ROSTER_ROW_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
  },
  slot: { width: 44, height: 30, borderRadius: 8, backgroundColor },
  picture: { width: 40, height: 40, borderRadius: 20, backgroundColor },
  lines: { flex: 1, gap: 8 },
  line: { height: 12, borderRadius: 6, backgroundColor },
  points: { width: 44, height: 16, borderRadius: 6, backgroundColor },
}));
