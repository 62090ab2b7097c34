import { View } from 'react-native';
import { formatPoints } from '@/rules/scoring';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';

interface PlayerScoreProps {
  points?: number;
  projection?: number;
  /** A game that is running makes the points stand out. */
  isLive: boolean;
  /** For a row that two players share. */
  isSmall?: boolean;
  /** Mirrors it, for the team on the right. */
  flip?: boolean;
}

/** A player's points over his projection, in figures that stay in column. */
export function PlayerScore(props: PlayerScoreProps) {
  const { points, projection, isLive, isSmall, flip } = props;
  const styles = themed.useThemedStyles();
  return (
    <View style={[styles.column, isSmall && styles.smallColumn, flip && styles.flipped]}>
      <AppText
        style={[
          styles.points,
          isSmall && styles.smallPoints,
          points === undefined && styles.none,
          isLive && styles.live,
        ]}
      >
        {formatPoints(points)}
      </AppText>
      <AppText style={[styles.projection, isSmall && styles.smallProjection]}>
        {formatPoints(projection)}
      </AppText>
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  column: { width: 58, alignItems: 'flex-end' },
  // Names keep their place when the points come in.
  smallColumn: { width: 'auto', minWidth: 38 },
  flipped: { alignItems: 'flex-start' },
  points: {
    ...Fonts.Styles.Body1Bold,
    lineHeight: 22,
    color: theme.primaryText,
    fontVariant: ['tabular-nums'],
  },
  smallPoints: { ...Fonts.Styles.Body2Bold, lineHeight: 18 },
  none: { color: theme.secondaryText },
  live: { color: theme.green },
  projection: {
    ...Fonts.Styles.Body3,
    lineHeight: 16,
    color: theme.secondaryText,
    fontVariant: ['tabular-nums'],
  },
  smallProjection: { fontSize: 11, lineHeight: 15 },
}));
