/*
 * Gathers the fields of a profile so that one query can fetch them together. The keys chosen here
 * are the names under which the caller finds the answers.
 */
import { field } from '@/core/api';
import type { User } from '@/state/auth';
import { mutualFriendsField } from '@/state/friend/requests';
import { channelBansField } from '@/state/local_data/requests';
import { userRolesField } from '@/state/role/requests';
import type { Profile } from './types';

export function profileFields(userId: string, channelId?: string) {
  const id = ['String!', userId] as const;
  const fields = {
    user: field<User>('user', { user_id: id }, 'avatar cookies display_name user_id created'),
    bans: channelBansField(userId),
    isFriend: field<boolean>('is_friend', { friend_id: id }),
    mutualFriends: mutualFriendsField(userId),
    channels: field<Profile['channels']>('channels_for_user', { user_id: id }, 'channel_id name'),
  };
  const inChannel = channelId ? { roles: userRolesField(channelId, userId) } : undefined;
  // The type promises `roles` even when no channel was given and the field was left out, so
  // readers still need a fallback for it.
  return { ...fields, ...inChannel } as typeof fields & NonNullable<typeof inChannel>;
}
