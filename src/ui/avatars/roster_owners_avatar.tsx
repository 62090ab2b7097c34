/*
 * Draws a roster's owners as one group of avatars, from the league's users and rosters in the
 * store. The roster holds ids, which are looked up among the users.
 */
import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { AvatarGroup } from './avatar_group';
import { LatestWinnerIndicator } from './avatar_marks';

interface RosterOwnersAvatarProps {
  leagueId: string;
  rosterId: number;
  avatarSize?: number;
  showLatestWinnerIndicator?: boolean;
}

/** The owner of a league's team, with the co-owners who are still in the league. */
export function RosterOwnersAvatar({
  leagueId,
  rosterId,
  avatarSize = 22,
  showLatestWinnerIndicator,
}: RosterOwnersAvatarProps) {
  const users = useAppSelector(({ league }) => league.usersInLeagueMap[leagueId]);
  const roster = useAppSelector(({ league }) => league.rostersInLeagueMap[leagueId]?.[rosterId]);
  // Undefined while the store lacks the roster or the user; the group then shows `Team 3` for
  // roster 3.
  const owner = users?.[roster?.owner_id ?? ''];
  // An empty array adds nothing to a `flatMap`, so ids without a user drop out.
  const coOwners = roster?.co_owners?.flatMap((id) => users?.[id] ?? []) ?? [];

  return (
    <View>
      <AvatarGroup
        users={[owner ?? { display_name: `Team ${rosterId}` }, ...coOwners]}
        width={avatarSize}
      />
      {showLatestWinnerIndicator && (
        <LatestWinnerIndicator
          leagueId={leagueId}
          userId={owner?.user_id}
          rosterId={rosterId}
          imageSize={avatarSize / 1.5}
        />
      )}
    </View>
  );
}
