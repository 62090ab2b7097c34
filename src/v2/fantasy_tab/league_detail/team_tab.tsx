/*
 * Shows the user's own team for the selected week, with the roster's warning and the action card
 * above the players. A user without a roster in the league gets an empty view instead.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { useBottomTabBarControls } from '@/navigation';
import { EmptyView } from '@/ui/feedback';
import { useMyRosterId } from '../hooks';
import { useSelectedWeek } from '../matchups/weeks/week_events';
import { RosterValidationWarning } from '../rosters/roster_validation_warning';
import { TeamRoster } from '../rosters/team/team_roster';
import { UserTeamActionCard } from '../rosters/team/user_team_action_card';
import type { LeagueTabProps } from './league_tabs';

/** The user's own team. */
export function TeamTab({ league }: LeagueTabProps) {
  const rosterId = useMyRosterId(league.league_id);
  // The fallback is for a leg of 0 as well as a missing one: both start at week 1.
  const round = useSelectedWeek('team', league.settings.leg || 1);
  const { height, scrollViewProps } = useBottomTabBarControls();
  // Stands below the hooks, which must run in the same order whether or not there is a team.
  if (rosterId === undefined) {
    return <EmptyView icon="people" title={localize(KEYS.leagueDetail.noTeam)} />;
  }
  const team = { leagueId: league.league_id, rosterId };
  // The page ends with the tab bar's height and 16 more, so that the last player can be scrolled
  // clear of the bar.
  return (
    <ScrollView {...scrollViewProps} contentContainerStyle={{ paddingBottom: height + 16 }}>
      <RosterValidationWarning {...team} containerStyle={styles.warning} />
      <UserTeamActionCard {...team} />
      <TeamRoster {...team} round={round} showWeekSelector />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ warning: { marginHorizontal: 12, marginTop: 12 } });
