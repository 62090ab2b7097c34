/*
 * Card with the members who have no team, which vanishes when there are none. A row leads to the
 * member's profile; a commissioner also gets a button to remove him and one to the screen where
 * teams are assigned. Removal goes through useMemberRemoval, which asks before it sends.
 */
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { useAppNavigation } from '@/navigation';
import { getCommishUserIdsMap, getUsersWithoutRoster } from '@/state/league';
import { OutlineButton } from '@/ui/buttons';
import { LeagueSectionCard } from '@/ui/cards';
import { UserActionRow } from '@/ui/rows';
import { useAppTheme } from '@/ui/theme';
import { useIsCommish } from '../../hooks';
import { useMemberRemoval } from './use_member_removal';

/** The members without a team, as long as there are some. */
export function UnassignedUsers({ leagueId }: { leagueId: string }) {
  const { salmon } = useAppTheme();
  const navigation = useAppNavigation();
  const isCommish = useIsCommish(leagueId);
  const users = useAppSelector((state) => getUsersWithoutRoster(state, leagueId));
  // Spares every commissioner the button, not just the one looking. The screen for removing
  // members differs here: it leaves out only the viewer's own row.
  const commissioners = useAppSelector((state) => getCommishUserIdsMap(state, leagueId));
  // Adds the destructive style and the toast itself, so the rows below supply just the title and
  // the message of the question.
  const remove = useMemberRemoval(leagueId);
  // Comes after the hooks, which must run on each render even when there is nothing to show.
  if (users.length === 0) return null;
  return (
    <LeagueSectionCard icon="person-outline" title="UNASSIGNED USERS">
      <View style={styles.rows}>
        {users.map((user) => (
          <UserActionRow
            actionText={isCommish && !commissioners[user.user_id] ? 'REMOVE' : undefined}
            actionTextColor={salmon}
            key={user.user_id}
            onPress={() => navigation.navigate('UserProfileScreen', { userId: user.user_id })}
            onPressAction={() =>
              remove(user.user_id, {
                title: `Remove ${user.display_name}`,
                message: 'Confirm to remove user from league',
              })
            }
            user={user}
          />
        ))}
      </View>
      {isCommish && (
        <OutlineButton
          height={48}
          onPress={() => navigation.navigate('EditLeagueMembersAssignScreen', { leagueId })}
          text="ASSIGN ROSTER"
        />
      )}
    </LeagueSectionCard>
  );
}

// The rows bring their own insets.
const styles = StyleSheet.create({ rows: { marginHorizontal: -16, marginVertical: -8 } });
