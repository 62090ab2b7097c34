import type { Comment } from '@/state/comment';
import type { ById } from '@/utils/records';

/** The channels that always exist. */
export const CHANNEL_ID = {
  ALERT: '170000000000000000',
  FANTASY_CHAT: '170000000000000001',
  FANTASY_ADVICE: '170000000000000002',
  HIGHLIGHTS: '262038724802506752',
  FANTASY_FOOTBALLERS_PODCAST: '191678530315096064',
  NFL: '250000000000000000',
  NBA: '251000000000000000',
  MLB: '252000000000000000',
  NHL: '253000000000000000',
  SOCCER: '254000000000000000',
  NCAA_FOOTBALL: '255000000000000000',
  NCAA_BASKETBALL: '256000000000000000',
  MMA: '257000000000000000',
  // One digit fewer than the others, and rightly so.
  BOXING: '25800000000000000',
} as const;

export interface Channel {
  channel_id: string;
  parent_id?: string | null;
  name: string;
  description?: string | null;
  avatar?: string | null;
  sport?: string | null;
  is_private?: boolean | null;
  is_favorite?: boolean | null;
  /** "last_created", or "trending" for a channel that opens on its hottest topics. */
  sort_order?: string | null;
  sharding_enabled?: boolean | null;
  display_order?: number | null;
  last_topic_id?: string | null;
  last_message_id?: string | null;
  last_topic_read_id?: string | null;
  last_message_read_id?: string | null;
}

/** A category of topics, and of the notifications about them. */
export interface ChannelTag {
  channel_id: string;
  /** The key that topics carry. */
  tag: string;
  name: string;
  description?: string | null;
  /** Hexadecimal, without "#". */
  color: string;
  display_order: number;
  is_default: boolean;
}

export interface NewChannel {
  name: string;
  description?: string;
  sport?: string | null;
  shardingEnabled?: boolean;
  sortOrder?: string;
  isPrivate?: boolean;
  avatarUrl?: string | null;
  parentId?: string | null;
  isDefaultModeratorRole?: boolean;
}

export type ChannelEdit = Channel & { avatar_url?: string | null };

/** A message in one of a channel's topics. */
export interface ChannelMessage {
  /** The channel's id. */
  channel: string;
  message: Comment;
  isSelfMessage: boolean;
}

export interface ChannelState {
  /** The joined ones in their order; `channelsMap` holds exactly these. */
  channels: readonly string[];
  channelsMap: ById<Channel>;
  trendingChannels: readonly string[];
  trendingChannelsMap: ById<Channel>;
  /** An empty list counts as loaded. */
  channelTags: ById<readonly ChannelTag[]>;
  /** Joined since the feed was last refreshed. */
  justJoinedChannelsMap: ById<true>;
  promotedItemHideMap: ById<true>;
}
