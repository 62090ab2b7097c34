import { View } from 'react-native';
import { generateTeamMetadata } from '@/rules/teams';
import type { DraftUser } from '@/state/draft';
import type { LeagueUser } from '@/state/league';
import { Avatar } from '@/ui/avatars';
import { OutlineButton } from '@/ui/buttons';
import { DragScrollView } from '@/ui/drag';
import { EmptyView } from '@/ui/feedback';
import { SettingsMenuItem } from '@/ui/settings';
import { useAppTheme } from '@/ui/theme';
import { getTeamAvatarAndDisplayName } from '@/utils/member_team';
import type { ById } from '@/utils/records';

interface DraftAddRemoveListProps {
  /** With nobody, the slot is emptied. */
  onSelect: (user?: DraftUser) => void;
  /** Whoever has the slot now. */
  selectedUser?: DraftUser;
  /** Those without a slot. */
  availableUsers: readonly DraftUser[];
  usersInLeagueMap?: ById<LeagueUser>;
}

/** Chooses who gets an open slot of the draft order, or empties one that is taken. */
export function DraftAddRemoveList({
  onSelect,
  selectedUser,
  availableUsers,
  usersInLeagueMap,
}: DraftAddRemoveListProps) {
  const { salmon } = useAppTheme();
  if (selectedUser)
    return (
      <View style={{ paddingVertical: 16 }}>
        <OutlineButton borderColor={salmon} height={48} onPress={() => onSelect()} text="REMOVE" />
      </View>
    );
  if (availableUsers.length === 0) return <EmptyView icon="people" title="No users to add" />;
  return (
    <DragScrollView style={{ marginHorizontal: -16 }}>
      {availableUsers.map((user, index) => {
        const team = generateTeamMetadata(usersInLeagueMap, user.user_id);
        const { teamAvatar, teamDisplayName } = getTeamAvatarAndDisplayName(team, user);
        return (
          <SettingsMenuItem
            description={`@${user.user_display_name ?? ''} · No draft position`}
            index={index}
            key={user.user_id}
            mark={null}
            onPress={() => onSelect(user)}
            picture={<Avatar avatar={teamAvatar} displayName={teamDisplayName} width={40} />}
            title={teamDisplayName}
          />
        );
      })}
    </DragScrollView>
  );
}
