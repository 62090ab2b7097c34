import { field } from '@/core/api';
import type { User } from '@/state/auth';
import { channelBansField } from '@/state/local_data/requests';
import { userRolesField } from '@/state/role/requests';
import type { MutualFriend, Profile } from './types';

export function profileFields(userId: string, channelId?: string) {
  const id = ['String!', userId] as const;
  const fields = {
    user: field<User>('user', { user_id: id }, 'avatar cookies display_name user_id created'),
    bans: channelBansField(userId),
    isFriend: field<boolean>('is_friend', { friend_id: id }),
    mutualFriends: field<MutualFriend[]>(
      'mutual_friends',
      { friend_id: id },
      'friend_display_name friend_id friend_avatar last_contacted',
    ),
    channels: field<Profile['channels']>('channels_for_user', { user_id: id }, 'channel_id name'),
  };
  const inChannel = channelId ? { roles: userRolesField(channelId, userId) } : undefined;
  return { ...fields, ...inChannel } as typeof fields & NonNullable<typeof inChannel>;
}
