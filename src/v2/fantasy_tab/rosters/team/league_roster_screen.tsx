/*
 * Shows one team of a league below a header with a back button. The team comes from the roster id
 * or, without one, from the user's id. Once `useTeam` has its roster, `TeamPage` draws the action
 * card, the warning and the players; until then `MissingTeam` fetches the league's teams or says
 * why there is nothing to see. `MissingTeam` passes no result upward: the switch to the page
 * happens when a later render finds the roster.
 */
import { ScrollView, View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { ScheduleDataLoader } from '@/features/scores/loaders/schedule_data_loader';
import { DefaultHeader, useAppNavigation } from '@/navigation';
import { OPEN_STATUSES } from '@/rules/league';
import {
  getAllLeagueTransactions,
  getLeagueRosters,
  getUserRosterId,
  getUsersInLeague,
} from '@/state/league';
import { EmptyView, FailedView } from '@/ui/feedback';
import { READING_COLUMN, useLoadWhenMissing } from '@/ui/hooks';
import { LeagueRosterLoadingView } from '@/ui/loading';
import { createThemedStyleSheet } from '@/ui/theme';
import { useLeagueSeason, useLeagueSport, useLeagueValue } from '../../hooks';
import { LeagueGoneView } from '../../league_detail/league_gone_view';
import { RosterValidationWarning } from '../roster_validation_warning';
import { useOwnerName } from '../use_owner_name';
import { useTeam } from '../use_team';
import { TeamRoster } from './team_roster';
import { useShownWeek } from './use_shown_week';
import { UserTeamActionCard } from './user_team_action_card';

interface LeagueRosterScreenProps {
  leagueId: string;
  /** Without it, the team of `userId`. */
  rosterId?: number;
  userId?: string | null;
  /** The week that it opens on; the league's present one, unless given. */
  week?: number;
}

/** Any team of a league, opened from wherever it is named. */
export function LeagueRosterScreen({ leagueId, userId, week, ...given }: LeagueRosterScreenProps) {
  const navigation = useAppNavigation();
  const styles = themed.useThemedStyles();
  // An explicit roster id wins, even 0, because `??` falls through only on null or undefined. The
  // same operator turns a null `userId` into undefined for the getter.
  const rosterId = useAppSelector(
    (state) => given.rosterId ?? getUserRosterId(state, leagueId, userId ?? undefined),
  );
  const { roster } = useTeam(leagueId, rosterId);
  // Hooks must run on every render, so 0 fills in while no roster id is known. The title waits for
  // `roster` before it uses this name.
  const rosterUserDisplayName = useOwnerName(leagueId, rosterId ?? 0);
  return (
    <View style={styles.screen}>
      <DefaultHeader.Component
        leftContent={<DefaultHeader.BackButton navigation={navigation} />}
        title={roster && rosterUserDisplayName}
      />
      {roster ? (
        <TeamPage leagueId={leagueId} rosterId={roster.roster_id} week={week} />
      ) : (
        <MissingTeam leagueId={leagueId} />
      )}
    </View>
  );
}

/**
 * `team` gathers the two ids so that the card, the warning and the roster get the same pair by
 * spreading. `week` is kept out of it because it is only the week to open on; `TeamRoster` takes
 * the selected one from `shownWeek`.
 */
function TeamPage({ week, ...team }: { leagueId: string; rosterId: number; week?: number }) {
  const { leagueId } = team;
  const styles = themed.useThemedStyles();
  const safeAreaBottom = useAppSelector(({ device }) => device.safeAreaBottom);
  const shownWeek = useShownWeek(leagueId, week);
  // Sport and season can both be missing, and the schedule loader is mounted only when both are
  // there.
  const sport = useLeagueSport(leagueId);
  const season = useLeagueSeason(leagueId);
  // Its head counts the open trades and claims.
  useLoadWhenMissing(`open moves ${leagueId} ${team.rosterId}`, (dispatch) =>
    dispatch(getAllLeagueTransactions(leagueId, [team.rosterId], [], [], OPEN_STATUSES)),
  );
  // The device's inset is added to the page's own 16, so an inset of 34 gives 50 and the last row
  // can scroll clear of the screen's edge. With `handled`, a tap on a button still counts while
  // the keyboard is open.
  return (
    <ScrollView
      contentContainerStyle={[styles.page, { paddingBottom: safeAreaBottom + 16 }]}
      keyboardShouldPersistTaps="handled"
    >
      {sport && season && <ScheduleDataLoader season={season} seasonType="regular" sport={sport} />}
      <UserTeamActionCard {...team} hasChatPanel />
      <RosterValidationWarning {...team} containerStyle={styles.warning} />
      <TeamRoster {...team} {...shownWeek} />
    </ScrollView>
  );
}

/** Fetches the league's teams, in case they are only not here yet. */
function MissingTeam({ leagueId }: { leagueId: string }) {
  const hasLeague = useLeagueValue(leagueId, Boolean);
  // Rosters and users are asked for together, since the page needs the team as well as its owner's
  // name. `Promise.all` rejects as soon as one of the two does.
  const { loading, hasFailed, retry } = useLoadWhenMissing(
    `teams/${leagueId}`,
    (dispatch) =>
      Promise.all([
        dispatch(getLeagueRosters(leagueId, true)),
        dispatch(getUsersInLeague(leagueId)),
      ]),
    hasLeague,
  );
  // The order of these checks matters. A missing league outranks the rest, and the claim that the
  // team is not in the league may only be made once loading has ended without a failure.
  if (!hasLeague) return <LeagueGoneView />;
  if (loading) return <LeagueRosterLoadingView />;
  if (hasFailed) return <FailedView onRetry={retry} />;
  return <EmptyView icon="people" title="This team is not in the league" />;
}

const themed = createThemedStyleSheet((theme) => ({
  screen: { flex: 1, backgroundColor: theme.backgroundBase },
  // As wide as the league's tabs.
  page: { ...READING_COLUMN },
  warning: { marginHorizontal: 12, marginBottom: 12 },
}));
