import type { User } from '@/state/auth';
import type { OwnBan } from '@/state/local_data';
import type { ChannelRole } from '@/state/role/types';

export interface MutualFriend {
  friend_id: string;
  friend_display_name: string;
  friend_avatar: string | null;
  last_contacted: number | null;
}

/** Somebody as the signed-in user may see them. */
export interface Profile {
  user: User | null;
  bans: OwnBan[];
  /** Null when no channel was named. */
  rolesForCurrentChannel: ChannelRole[] | null;
  isFriend: boolean;
  mutualFriends: MutualFriend[];
  channels: { channel_id: string; name: string }[];
}

export interface ProfileOptions {
  /** The channel from which the profile is opened. */
  channelId?: string;
}
