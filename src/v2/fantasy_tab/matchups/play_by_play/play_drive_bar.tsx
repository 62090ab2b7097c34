/*
 * Draws a play on a bar that stands for the field, as percentages from 0 to 100 in the direction
 * of the attack. The grey stretch runs from the drive's start to the snap, the coloured one from
 * the snap to the end of the play, and the ball sits at that end.
 */
import { View } from 'react-native';
import { getFieldProgress } from '@/rules/games';
import { Icon } from '@/ui/icons';
import { createThemedStyleSheet, useAppTheme } from '@/ui/theme';
import { clamp } from '@/utils/numbers';
import type { FantasyPlay } from './fantasy_plays';

/**
 * The points may come in either order, as a play can lose ground: 45 and 38 give a stretch from
 * 38% that is 7% wide.
 */
const between = (one: number, other: number) =>
  ({ left: `${Math.min(one, other)}%`, width: `${Math.abs(one - other)}%` }) as const;

/** The field from goal line to goal line: the drive so far, the play, and where the ball ended. */
export function PlayDriveBar({ play: { metadata = {} }, driveStart }: FantasyPlay) {
  const styles = themed.useThemedStyles();
  const { mint, red, gray300, dark } = useAppTheme();
  const snap = getFieldProgress(metadata);
  // Progress of 0 is a real place on the field, so only undefined leaves the bar out.
  if (snap === undefined) return null;
  // The end is kept on the field: a snap at 95 with 10 yards gained stops at 100. Missing yards
  // count as 0, which gives the neutral colour.
  const end = clamp(snap + (metadata.yards_gained ?? 0), 0, 100);
  const backgroundColor = end === snap ? gray300 : end > snap ? mint : red;
  return (
    <View aria-hidden style={styles.field}>
      <View
        style={[styles.stretch, styles.drive, between(Math.min(driveStart ?? snap, snap), snap)]}
      />
      <View style={[styles.stretch, between(snap, end), { backgroundColor }]} />
      <View style={[styles.ball, { left: `${end}%`, backgroundColor }]}>
        <Icon color={dark} name="american-football" size={14} />
      </View>
    </View>
  );
}

/**
 * The ball is centred on the bar by its offsets: 8 above it with a height of 24 puts its middle at
 * 4, half the bar's 8, and the left margin takes back half its width.
 */
const themed = createThemedStyleSheet((theme) => ({
  field: {
    height: 8,
    marginVertical: 8,
    marginHorizontal: 12,
    borderRadius: 4,
    backgroundColor: theme.backgroundDark,
  },
  stretch: { position: 'absolute', height: 8, borderRadius: 4 },
  drive: { backgroundColor: theme.gray500 },
  ball: {
    position: 'absolute',
    top: -8,
    width: 24,
    height: 24,
    marginLeft: -12,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
  },
}));
