/*
 * Lists a league's teams by standing, so that one can be chosen. The rosters come from the store
 * and are sorted here; the league's settings then decide between a single table and one for each
 * division. A press comes up from the table with the roster alone, and its owner is added before
 * the caller hears of it.
 */
import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { sortRostersByLeagueStanding } from '@/rules/league';
import { getRostersInLeague, type LeagueUser, type Roster } from '@/state/league';
import { useLeagueValue } from '../hooks';
import { DivisionAvatarName } from './division_avatar_name';
import { LeagueStandingsTable, type LeagueStandingsTableProps } from './league_standings_table';
import { findClinched, splitIntoDivisions } from './standings_race';

/** Unlike the league's table, these lists take no notice of the points against. */
const useListOrder = (leagueId: string) =>
  sortRostersByLeagueStanding(useAppSelector((state) => getRostersInLeague(state, leagueId)));

type DivisionStandingsListProps = Pick<
  LeagueStandingsTableProps,
  'league' | 'onPress' | 'lastWeekRankMap'
>;

/** A table for each division, with a mark on the team that is sure to win it. */
export function DivisionStandingsList(props: DivisionStandingsListProps) {
  const { league } = props;
  // Sorted before the split, because the table takes the order of each group as its ranking.
  const divisions = splitIntoDivisions(league, useListOrder(league.league_id));
  return divisions.map((rosters, index) => (
    <View key={index}>
      <DivisionAvatarName divisionNumber={index + 1} leagueId={league.league_id} />
      <LeagueStandingsTable
        {...props}
        clinched={findClinched(league, rosters, 1)}
        hideWaiverPlace
        rosters={rosters}
      />
    </View>
  ));
}

interface SelectableStandingsListProps {
  leagueId: string;
  onPress?: (roster: Roster, owner?: LeagueUser) => void;
}

/** A league's teams by their standing, to choose one. */
export function SelectableStandingsList({ leagueId, onPress }: SelectableStandingsListProps) {
  const league = useLeagueValue(leagueId, (held) => held);
  const members = useAppSelector((state) => state.league.usersInLeagueMap[leagueId]);
  const rosters = useListOrder(leagueId);
  if (!league) return null;
  // The owner is undefined where the roster has none or the league's members are not in the store;
  // the caller still gets the roster.
  const choose = (roster: Roster) => onPress?.(roster, members?.[roster.owner_id ?? '']);
  // Neither list is given last week's ranks here, so the tables show no moves.
  return league.settings.divisions ? (
    <DivisionStandingsList league={league} onPress={choose} />
  ) : (
    <LeagueStandingsTable league={league} onPress={choose} rosters={rosters} />
  );
}
