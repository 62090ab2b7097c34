/*
 * Compares the two teams of a matchup, with their season averages next to a tab of leading players
 * for each. The modal loads the week once and spreads the status and the reload function into both
 * tabs. Leaders then joins the players of a roster with their stats and projections from the
 * store, scores them by the league's settings and passes them on to be ranked and drawn.
 */
import { StyleSheet, View } from 'react-native';
import { type RootState, useAppSelector, useAppSelectorShallowEqual } from '@/core/store';
import { DefaultHeader, useAppNavigation } from '@/navigation';
import { getTeamName } from '@/rules/teams';
import { getRosterMatchup, getTeamOwner } from '@/state/league';
import { EmptyView, FailedView } from '@/ui/feedback';
import { useIsWindowLow } from '@/ui/hooks';
import { FlexFill } from '@/ui/layout';
import { useAppTheme } from '@/ui/theme';
import { useLeagueSport } from '../../hooks';
import { calcScoreOnce, getPlayerWeek } from '../../rosters/player_week';
import type { MatchupFooterProps } from '../header/footer_panel';
import { TeamTabView } from '../team_tab_view';
import { useLeagueWeek } from '../weeks/use_league_week';
import { MatchupOverviewTeamLeaders } from './matchup_overview_team_leaders';
import { SeasonAverages } from './season_averages';

/** Two teams side by side: how their seasons have gone, and who leads each of them this week. */
export function MatchupOverviewModal({ leagueId, week, rosterId1, rosterId2 }: MatchupFooterProps) {
  const navigation = useAppNavigation();
  const { backgroundBase, backgroundDark } = useAppTheme();
  const isLow = useIsWindowLow();
  const sport = useLeagueSport(leagueId);
  const load = useLeagueWeek(leagueId, week);
  const rosterIds = [rosterId1, rosterId2];
  // The map makes a new array at every run, so the shallow comparison is what spares a render when
  // no name has changed.
  const names = useAppSelectorShallowEqual((state) =>
    rosterIds.map((id) => getTeamName(getTeamOwner(state, leagueId, id), id)),
  );
  const teams = rosterIds.map((rosterId, index) => ({ rosterId, name: names[index] }));

  return (
    <FlexFill style={{ backgroundColor: backgroundBase }}>
      <DefaultHeader.Component
        backgroundColor={backgroundDark}
        leftContent={<DefaultHeader.CloseButton navigation={navigation} />}
        title={`Week ${week} Overview`}
      />
      <View style={[styles.fill, isLow && styles.beside]}>
        <View style={isLow && styles.fill}>
          <SeasonAverages leagueId={leagueId} teams={teams} />
        </View>
        <View style={styles.fill}>
          <TeamTabView
            sport={sport}
            tabs={teams.map(({ rosterId, name }) => ({
              key: `${rosterId}`,
              title: name,
              content: <Leaders leagueId={leagueId} week={week} rosterId={rosterId} {...load} />,
            }))}
          />
        </View>
      </View>
    </FlexFill>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  // On a turned phone the leaders need the height.
  beside: { flexDirection: 'row' },
});

/**
 * Extends the hook's result, so that the load can be spread in whole.
 */
interface LeadersProps extends ReturnType<typeof useLeagueWeek> {
  leagueId: string;
  week: number;
  rosterId: number;
}

function Leaders({ leagueId, week, rosterId, status, reload }: LeadersProps) {
  const league = useAppSelector((state) => state.league.leaguesMap[leagueId]);
  const { leg } = useAppSelector((state) => getRosterMatchup(state, leagueId, week, rosterId));
  // An id that the player map doesn't know is dropped, since flatMap makes nothing of an empty
  // array. Without a leg the list is empty.
  const players = leg?.players?.flatMap((id) => leg.player_map?.[id] ?? []) ?? [];
  // Gives one entry per player, undefined included, so that an index means the same player here
  // and in players. Filtering this list would assign stats to the wrong people.
  const listStats = (kind: 'line' | 'projection') => (state: RootState) =>
    players.map(
      (player) => getPlayerWeek(state, { leagueId, week, player, rosterId })[kind]?.stats,
    );
  // Lines and projections are selected apart to keep each list flat. Pairs made on the spot would
  // be new objects every time and defeat the shallow comparison.
  const lines = useAppSelectorShallowEqual(listStats('line'));
  const projections = useAppSelectorShallowEqual(listStats('projection'));

  // The order matters: the list of players is also empty while the week loads, so only a ready
  // week may be said to have none.
  if (status === 'failed') return <FailedView onRetry={reload} />;
  if (status === 'ready' && players.length === 0) {
    return <EmptyView icon="people" title="This team has no players" />;
  }
  const { sport = '', scoring_settings: scoring } = league ?? {};
  // This order by projection is the one that ties fall back on, because the list component sorts
  // by points and keeps equal players as they come. With everyone at 0, a projection of 18 stands
  // before one of 12.
  const leaders = players
    .map((player, index) => ({
      player,
      sport,
      stats: lines[index],
      fpts: calcScoreOnce(sport, lines[index], scoring),
      proj: calcScoreOnce(sport, projections[index], scoring, true, week),
    }))
    // Until points are scored, those lead of whom most is expected.
    .sort((one, other) => other.proj - one.proj);
  // An empty list makes the component show its spinner. A team without players must have been
  // dealt with above, or it would seem to load forever.
  return (
    <MatchupOverviewTeamLeaders leagueId={leagueId} players={status === 'ready' ? leaders : []} />
  );
}
