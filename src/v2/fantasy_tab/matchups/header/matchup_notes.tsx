/*
 * Puts a row of small notes under a matchup, one for each team, or nothing when the caller hasn't
 * asked for the note that fits the matchup's state. Completion comes from the shared facts hook,
 * and it decides both which of the two flags counts and what each note contains.
 */
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/ui/text';
import { Fonts, useAppTheme } from '@/ui/theme';
import { MatchupOptimalScore } from '../totals/matchup_optimal_score';
import { YetToPlaySummary } from '../totals/yet_to_play_summary';
import { type MatchupPlace, useMatchupFacts } from './matchup_facts';

export interface MatchupNotesProps extends MatchupPlace {
  /** Once the week is over. */
  showMaxPoints?: boolean;
  /** Until then. */
  showYetToPlay?: boolean;
}

/** What stands under each team: who is still to play, and afterwards what was possible. */
export function MatchupNotes(props: MatchupNotesProps) {
  const { leagueId, week, rosterId1 } = props;
  const { secondaryText } = useAppTheme();
  const { rosterId2, isMatchupComplete } = useMatchupFacts(props);
  // Both flags may be set at once: a matchup that is still running then shows who is yet to play,
  // and a complete one shows the max points. With `showMaxPoints` alone, nothing appears until
  // completion.
  if (!(isMatchupComplete ? props.showMaxPoints : props.showYetToPlay)) return null;

  const renderNote = (rosterId: number, flip: boolean) => (
    <View style={[styles.note, flip && styles.right]}>
      {isMatchupComplete ? (
        <>
          <AppText color={secondaryText} style={Fonts.Styles.Caption1Bold}>
            Max PF
          </AppText>
          <MatchupOptimalScore
            leagueId={leagueId}
            rosterId={rosterId}
            testID="max-points"
            week={week}
          />
        </>
      ) : (
        <YetToPlaySummary
          flip={flip}
          leagueId={leagueId}
          rosterId={rosterId}
          textColor={secondaryText}
          week={week}
        />
      )}
    </View>
  );
  // Without a second roster the first note is the row's only child, and its `flex: 1` lets it take
  // the full width.
  return (
    <View style={styles.notes}>
      {renderNote(rosterId1, false)}
      {rosterId2 !== undefined && renderNote(rosterId2, true)}
    </View>
  );
}

const styles = StyleSheet.create({
  notes: { flexDirection: 'row', gap: 24, paddingHorizontal: 12, paddingTop: 8 },
  note: { flex: 1, minWidth: 0 },
  right: { alignItems: 'flex-end' },
});
