import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { hasExpiredTaxiPlayers } from '@/rules/lineup';
import type { Roster } from '@/state/league';
import { LeagueUserRoster } from '../rosters/league_user_roster';
import type { LeagueTabProps } from './league_tabs';
import { WeekSelector } from './week_selector';

const countOf = (list: readonly unknown[] | null | undefined) => list?.length ?? 0;

/** How many players a team holds beyond its places. */
const getSurplus = (roster: Roster | undefined, places: readonly string[]) =>
  countOf(roster?.players) - countOf(roster?.reserve) - countOf(roster?.taxi) - places.length;

interface TeamInWeekProps extends LeagueTabProps {
  rosterId: number;
}

/** A team under the choice of its week; its owner may set the lineup. */
export function TeamInWeek({ league, rosterId, week, onChangeWeek }: TeamInWeekProps) {
  const { league_id: leagueId, roster_positions: places, settings } = league;
  const roster = useAppSelector((state) => state.league.rostersInLeagueMap[leagueId]?.[rosterId]);
  return (
    <View style={styles.team}>
      <WeekSelector league={league} onChangeWeek={onChangeWeek} week={week} />
      <LeagueUserRoster
        hasExpiredTaxi={!!settings.taxi_slots && hasExpiredTaxiPlayers(settings, roster)}
        leagueId={leagueId}
        numOverRosterLimit={getSurplus(roster, places)}
        rosterId={rosterId}
        round={week}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  // As wide as the league's tabs, wherever it stands.
  team: { flex: 1, width: '100%', maxWidth: 760, alignSelf: 'center' },
});
