/*
 * Shows the user's own team in a league, before the draft and after it. Each tab works out a week
 * and hands it to OwnTeam, which finds the user's roster and lays out the notices, the action card
 * and the players on one scrolling page. The tab for after the draft also passes notes about the
 * calendar as children, which land between the card and the players.
 */
import { type ReactNode, type RefObject, useRef } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { type CapturableView, ViewCapture } from '@/platform/view_capture';
import { checkIsAllowSeasonEndPickups } from '@/rules/league';
import { EmptyView } from '@/ui/feedback';
import { useIsScreenAndTabFocused, useScreenshot } from '@/ui/hooks';
import { ValidationMessageBlock, ValidationMessageBlockConstants } from '@/ui/rows';
import { useLeagueRound, useLeagueSport, useLeagueValue, useMyRosterId } from '../../hooks';
import { useSelectedWeek } from '../../matchups/weeks/week_events';
import { CoOwnerNotice } from '../../rosters/co_owner_notice';
import { RosterValidationWarning } from '../../rosters/roster_validation_warning';
import { TeamRoster } from '../../rosters/team/team_roster';
import { UserTeamActionCard } from '../../rosters/team/user_team_action_card';
import { TabScroll } from './tab_scroll';

const { Warning, Confirmation } = ValidationMessageBlockConstants.MessageType;

const DEADLINE_WARNING =
  "Trade deadline is this week. You will not be able to make or accept any trades after this week's games.";
const PLAYOFFS_REMINDER = 'A friendly reminder that your league playoffs start next week';

/**
 * Renders nothing and exists for its hook: a hook can't be called under a condition, but a
 * component can be mounted under one. OwnTeam mounts it on iOS while the tab is in focus, so the
 * hook stops with the unmount.
 */
function RosterScreenshots(props: { view: RefObject<CapturableView | null>; leagueId: string }) {
  useScreenshot(props.view, 'roster', undefined, useLeagueSport(props.leagueId));
  return null;
}

interface OwnTeamProps {
  leagueId: string;
  week: number;
  showWeekSelector?: boolean;
  /**
   * Goes on to TeamRoster. It is true before the draft; afterwards it takes both the league's
   * season-end pickup rule and the current week being the one on show.
   */
  useRoster: boolean;
  /** Between the team's card and its players. */
  children?: ReactNode;
}

function OwnTeam({ leagueId, children, ...roster }: OwnTeamProps) {
  const rosterId = useMyRosterId(leagueId);
  const view = useRef<CapturableView>(null);
  const { isScreenAndTabFocused } = useIsScreenAndTabFocused();
  // The hooks stand above this return, so that their order stays the same once a roster turns up.
  // The check is for undefined alone, so an id of 0 would still count as a team.
  if (rosterId === undefined) {
    return <EmptyView icon="shirt" title="Error loading team or no team assigned yet" />;
  }
  const team = { leagueId, rosterId };
  // The capture wraps the players alone, which keeps the notices and the action card out of the
  // picture.
  return (
    <TabScroll>
      <CoOwnerNotice leagueId={leagueId} />
      <RosterValidationWarning {...team} containerStyle={styles.note} />
      <UserTeamActionCard {...team} hasChatPanel />
      {children}
      <ViewCapture ref={view}>
        <TeamRoster {...team} {...roster} />
      </ViewCapture>
      {Platform.OS === 'ios' && isScreenAndTabFocused && (
        <RosterScreenshots leagueId={leagueId} view={view} />
      )}
    </TabScroll>
  );
}

/** The user's team as it stands; before the draft there is no week to choose. */
export function PreDraftTabTeam({ leagueId }: { leagueId: string }) {
  const week = useLeagueRound(leagueId);
  return <OwnTeam leagueId={leagueId} week={week} useRoster />;
}

const Note = ({ text, type }: { text: string; type: number }) => (
  <View style={styles.note}>
    <ValidationMessageBlock messages={[text]} type={type} />
  </View>
);

/** The user's team in a week of their choice, under what the calendar has to say. */
export function NflNbaPostdraftTeamTab({ leagueId }: { leagueId: string }) {
  const currentWeek = useLeagueRound(leagueId);
  const week = useSelectedWeek('team', currentWeek);
  const settings = useLeagueValue(leagueId, (league) => league?.settings);
  const isSeasonOver = useLeagueValue(leagueId, checkIsAllowSeasonEndPickups);
  // Without settings all three are undefined, and neither note shows.
  const { last_scored_leg: lastScored, trade_deadline, playoff_week_start } = settings ?? {};
  // True in the one week that follows the last scored one: with week 9 scored and a deadline of 10
  // the warning shows, with a deadline of 11 not yet. Before any week is scored it stays away, as
  // it does where trades are disabled.
  const isDeadlineNear =
    !!lastScored && trade_deadline === lastScored + 1 && !settings?.disable_trades;

  // Both notes go by the league's present week, not the one selected. With playoffs from week 15,
  // the reminder shows in week 14 even while the user looks at week 3.
  return (
    <OwnTeam
      leagueId={leagueId}
      week={week}
      showWeekSelector
      useRoster={isSeasonOver && week === currentWeek}
    >
      {isDeadlineNear && <Note text={DEADLINE_WARNING} type={Warning} />}
      {playoff_week_start === currentWeek + 1 && (
        <Note text={PLAYOFFS_REMINDER} type={Confirmation} />
      )}
    </OwnTeam>
  );
}

const styles = StyleSheet.create({ note: { marginHorizontal: 12, marginTop: 12 } });
