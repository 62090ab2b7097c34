import type { User } from '@/state/auth';
import type { Friend } from '@/state/friend';
import type { OwnBan } from '@/state/local_data';
import type { ChannelRole } from '@/state/role';

/** Somebody as the signed-in user may see them. */
export interface Profile {
  user: User | null;
  bans: OwnBan[];
  /** Null when no channel was named. */
  rolesForCurrentChannel: ChannelRole[] | null;
  isFriend: boolean;
  mutualFriends: Friend[];
  channels: { channel_id: string; name: string }[];
}

export interface ProfileOptions {
  /** The channel from which the profile is opened. */
  channelId?: string;
}
