/*
 * Lists the matchups it is given as summary rows, each of which opens its matchup when pressed.
 * The order is that of the array, and nothing is loaded here.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { Touchable } from '@/ui/buttons';
import { openMatchup } from '../open_matchup';
import type { ScheduledMatchup } from '../weeks/use_roster_schedule';
import { MatchupSummaryRow } from './matchup_summary_row';

/**
 * The press belongs to the whole row, so the summary inside is told not to be interactable.
 */
function MatchupScheduleItem({ leg, opponentLeg }: ScheduledMatchup) {
  // A leg's `round` is used as the week. It is also the key in the list, so a schedule may hold
  // each round only once.
  const { league_id: leagueId, roster_id: rosterId1, round: week } = leg;
  return (
    <Touchable onPress={() => openMatchup(leagueId, week, rosterId1)}>
      <MatchupSummaryRow
        interactable={false}
        leagueId={leagueId}
        matchupRoster1={leg}
        matchupRoster2={opponentLeg}
        rosterId1={rosterId1}
        week={week}
        showWeekLabel
      />
    </Touchable>
  );
}

/** A team's season, a matchup a week, as `useRosterSchedule` gives it. */
export const MatchupScheduleList = ({ matchups }: { matchups: readonly ScheduledMatchup[] }) => (
  <ScrollView
    contentContainerStyle={styles.list}
    keyboardDismissMode="on-drag"
    keyboardShouldPersistTaps="handled"
  >
    {matchups.map((matchup) => (
      <MatchupScheduleItem key={matchup.leg.round} {...matchup} />
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({ list: { gap: 8, padding: 12 } });
