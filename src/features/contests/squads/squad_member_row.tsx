/*
 * Draws one member of a squad, with a menu button or a spinner at the end when the signed-in user
 * is the captain and the row is somebody else's. The role is read from the store here, and the
 * removal runs through `useRemoveMember`.
 */
import { ActivityIndicator, type StyleProp, View, type ViewStyle } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { useAppSelector } from '@/core/store';
import { getIsCommish, type LeagueUser } from '@/state/league';
import { IconButton } from '@/ui/buttons';
import { SettingsMenuItem } from '@/ui/settings';
import { useAppTheme } from '@/ui/theme';
import { MemberAvatar } from './member_avatar';
import { useRemoveMember } from './use_remove_member';

interface SquadMemberRowProps {
  /**
   * Missing while the list knows the member's id but has no record for it yet.
   */
  user?: LeagueUser;
  leagueId: string;
  /** Its place in the list. */
  index?: number;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Somebody in a squad. Its captain can remove all others. */
export function SquadMemberRow({ user, leagueId, index, containerStyle }: SquadMemberRowProps) {
  const { secondaryText } = useAppTheme();
  const ownId = useAppSelector(({ auth }) => auth.user?.user_id);
  const isCaptain = useAppSelector((state) => getIsCommish(state, leagueId, ownId));
  // Called per row, so the spinner replaces the button just where a removal is running.
  const { isRemoving, openMenu } = useRemoveMember(leagueId);
  // Must stay below the hooks: a row whose user arrives later would otherwise change the number of
  // hooks between renders.
  if (!user) return <View />;
  const { user_id: userId, display_name: name } = user;
  const control = isRemoving ? (
    <ActivityIndicator accessibilityLabel={localize(KEYS.feedback.loading)} color={secondaryText} />
  ) : (
    <IconButton
      color={secondaryText}
      label={`Edit ${name}`}
      name="ellipsis-horizontal"
      onPress={() => openMenu(user)}
      size={20}
    />
  );
  // The captain's own row gets `false` as its control, so captains can't remove themselves here.
  return (
    <View style={containerStyle}>
      <SettingsMenuItem
        control={isCaptain && userId !== ownId && control}
        index={index}
        note={userId === ownId ? 'you' : undefined}
        numberOfLines={1}
        picture={<MemberAvatar member={user} width={36} />}
        title={name}
      />
    </View>
  );
}
