import { StyleSheet, View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { useAppSelector } from '@/core/store';
import { getLeagueDraft, type League, type Roster } from '@/state/league';
import { LeagueSectionCard } from '@/ui/cards';
import { useMyRosterId, useNumTransactions } from '../../hooks';
import { UserTeamItem } from '../../rosters/team/user_team_item';

/** Who is in, in the order of the draft once there is one. */
export function JoinedTeamsCard({ league }: { league: League }) {
  const { league_id: leagueId, total_rosters: total } = league;
  const myRosterId = useMyRosterId(leagueId);
  const numTransactions = useNumTransactions(leagueId);
  const rosters = useAppSelector((state) => state.league.rostersInLeague[leagueId]);
  const order = useAppSelector((state) => getLeagueDraft(state, leagueId)?.draft_order);
  const positionOf = ({ owner_id }: Roster) => order?.[owner_id ?? ''] ?? total + 1;
  const teams = (rosters ?? [])
    .filter((roster) => roster.owner_id)
    .sort((one, other) => positionOf(one) - positionOf(other));

  return (
    <LeagueSectionCard
      description={localize(KEYS.leagueNav.teamsJoined, {
        joined: rosters ? teams.length : '-',
        total,
      })}
      icon="people"
      style={styles.card}
      title={localize(KEYS.common.Teams)}
    >
      <View style={styles.rows}>
        {teams.map(({ roster_id: rosterId }, index) => (
          <UserTeamItem
            draftId={league.draft_id}
            index={index}
            isMyTeam={rosterId === myRosterId}
            key={rosterId}
            leagueId={leagueId}
            numTransactions={numTransactions}
            rosterId={rosterId}
            sport={league.sport}
          />
        ))}
      </View>
    </LeagueSectionCard>
  );
}

// The rows bring their own insets, and the user's is lit from edge to edge.
const styles = StyleSheet.create({
  card: { overflow: 'hidden' },
  rows: { marginHorizontal: -16, marginTop: -4 },
});
