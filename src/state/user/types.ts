import type { User } from '@/state/auth';
import type { ById } from '@/utils/records';

export type FoundUser = Pick<User, 'user_id' | 'display_name' | 'real_name' | 'avatar'>;

export interface ChannelMember {
  channel_id: string;
  user_id: string;
  display_name: string;
  avatar: string | null;
  role_ids: string[] | null;
}

export interface ChannelBan extends Omit<ChannelMember, 'role_ids'> {
  /** When the ban ends, in milliseconds. */
  expires: number;
}

/** `user_id` blocks `blocked_user_id`. */
export interface Block {
  user_id: string;
  blocked_user_id: string;
}

export interface BlockedUser extends Block {
  blocked_display_name: string;
  blocked_avatar: string | null;
  blocked_timestamp: number;
}

/** A prompt that the user does not want to see again → what was said about it. */
export type DismissalMap = ById<string>;

export interface UserState {
  /** The members seen so far of the channel on screen. */
  channelUsersMap: ById<ChannelMember>;
  blockedUsers: string[];
  blockedUsersMap: ById<BlockedUser>;
  dismissalMap: DismissalMap;
}
