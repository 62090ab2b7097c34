import { View } from 'react-native';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { useMatchupFacts } from '../header/matchup_facts';
import { MatchupNotes, type MatchupNotesProps } from '../header/matchup_notes';
import { MatchupTeams } from '../header/matchup_teams';

interface MatchupSummaryRowProps extends MatchupNotesProps {
  showWeekLabel?: boolean;
  /** False inside a row that is a button itself. */
  interactable?: boolean;
}

/** A matchup as a row of a list. In a schedule, the weeks that are over step back. */
export function MatchupSummaryRow({ showWeekLabel, ...props }: MatchupSummaryRowProps) {
  const styles = themed.useThemedStyles();
  const { hasLeg, isMatchupComplete } = useMatchupFacts(props);
  if (!hasLeg) return null;
  return (
    <View style={[styles.row, props.matchupRoster1 && !isMatchupComplete && styles.ahead]}>
      {showWeekLabel && <AppText style={styles.week}>{`WEEK ${props.week}`}</AppText>}
      <MatchupTeams {...props} />
      <MatchupNotes {...props} />
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  row: { borderRadius: 16, borderWidth: 1, borderColor: theme.backgroundCard },
  ahead: { backgroundColor: theme.backgroundCard },
  week: {
    ...Fonts.Styles.Menu,
    fontSize: 13,
    marginTop: 8,
    marginBottom: -6,
    textAlign: 'center',
    color: theme.secondaryText,
  },
}));
