/*
 * Writes a team's points for a single week as two right-aligned lines, taking both figures from
 * the same hook as the matchup header, so that the two places agree.
 */
import { View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { formatPoints } from '@/rules/scoring';
import type { Matchup } from '@/state/league';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { useShownPoints } from './shown_points';

/** A team's points of a week in a narrow place, over those before picks and bans. */
export function LolRosterScoreCell({ matchupRoster }: { matchupRoster: Matchup }) {
  const styles = themed.useThemedStyles();
  // The hook takes a list of legs, so the single week goes in as a list of one. Unknown base
  // points show as a dash, while a base of 0 is formatted like any other score.
  const { basePoints, adjustedPoints } = useShownPoints([matchupRoster]);
  return (
    <View>
      <AppText style={styles.points}>{formatPoints(adjustedPoints)}</AppText>
      <AppText style={styles.base}>
        {`(${localize(KEYS.league.lol.scoring.base)}) ${basePoints === undefined ? '-' : formatPoints(basePoints)}`}
      </AppText>
    </View>
  );
}

/**
 * Digits of equal width keep the right-aligned figures from shifting while points change.
 */
const themed = createThemedStyleSheet((theme) => ({
  points: {
    ...Fonts.Styles.Body3Bold,
    textAlign: 'right',
    color: theme.primaryText,
    fontVariant: ['tabular-nums'],
  },
  base: {
    ...Fonts.Styles.Caption1,
    textAlign: 'right',
    color: theme.secondaryText,
    fontVariant: ['tabular-nums'],
  },
}));
