/*
 * Places the two halves of a matchup card on either side of a "VS" badge. The facts hook resolves
 * the second roster and tells whether the matchup is complete; each half then gets its own leg,
 * its marks and the settings both have in common. Without a second roster, a short text fills the
 * right half.
 */
import { View } from 'react-native';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { type MatchupPlace, useMatchupFacts } from './matchup_facts';
import { MatchupMarks } from './matchup_marks';
import { MatchupSide, type MatchupSideLook } from './matchup_side';

/** Two teams that face each other across the "VS". */
export function MatchupTeams(props: MatchupPlace & MatchupSideLook) {
  // What is particular to one side is taken out here, so that `shared` can be spread into both
  // without handing either the other's leg.
  const { rosterId1, matchupRoster1, matchupRoster2, ...shared } = props;
  const styles = themed.useThemedStyles();
  const { rosterId2, hasOpponent, isMatchupComplete } = useMatchupFacts(props);

  const renderSide = (rosterId: number, flip: boolean) => {
    // The pair is swapped for the right side, so the first entry is the side's own leg and the
    // second its opponent's.
    const [leg, opponentLeg] = flip
      ? [matchupRoster2, matchupRoster1]
      : [matchupRoster1, matchupRoster2];
    const side = { ...shared, rosterId, flip, leg };
    // Until completion this is `false`, which React renders as nothing.
    const marks = isMatchupComplete && <MatchupMarks {...side} opponentLeg={opponentLeg} />;
    return <MatchupSide {...side} marks={marks} />;
  };

  // A dash means that there is an opponent whose roster isn't known; the sentence is for a week
  // without one.
  return (
    <View style={styles.teams}>
      {renderSide(rosterId1, false)}
      <View style={styles.badge}>
        <AppText style={styles.versus}>VS</AppText>
      </View>
      {rosterId2 === undefined ? (
        <AppText style={styles.nobody}>{hasOpponent ? '-' : 'No opponent this week'}</AppText>
      ) : (
        renderSide(rosterId2, true)
      )}
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  teams: { flexDirection: 'row', gap: 8, padding: 12 },
  badge: {
    width: 32,
    height: 32,
    marginTop: 4,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.backgroundDark,
  },
  versus: { ...Fonts.Styles.Overline, color: theme.secondaryText },
  nobody: {
    ...Fonts.Styles.Body3,
    flex: 1,
    alignSelf: 'center',
    textAlign: 'center',
    color: theme.secondaryText,
  },
}));
