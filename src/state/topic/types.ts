import type { Attachment, Embed } from '@/state/comment';
import type { ById } from '@/utils/records';

export const TOPIC_CONSTANTS = {
  numTopicsPerPage: 20,
  podcastChannelId: '864430132750888960',
  videoChannelId: '877087378395770880',
  /** The lists of podcasts and videos that mini-apps get end with this topic. */
  lastTopicId: '864938372286844928',
} as const;

/** A post in a channel, with a chat of its own. */
export interface Topic {
  topic_id: string;
  channel_id: string;
  title: string;
  title_map?: ById<Embed> | null;
  attachment?: Attachment | null;
  author_id: string;
  author_display_name: string;
  author_avatar?: string | null;
  author_is_bot?: boolean | null;
  /** Keys of the channel's tags; the first marks the card. */
  channel_tags?: readonly string[] | null;
  /** Each the sport, "-" and the player's id. */
  player_tags?: readonly string[] | null;
  created: number;
  hidden?: boolean | null;
  pinned?: boolean | null;
  /** Who has sent it to the members as a notification. */
  pushed_by?: { user_id: string; display_name: string; avatar?: string | null } | null;
  num_messages?: number | null;
  upvotes?: number | null;
  last_message_id?: string | null;
  last_read_id?: string | null;
  last_pinned_message_id?: string | null;
  shard_min?: number | null;
  shard_max?: number | null;
  /** It stays in the lists; readers skip it. */
  deleted?: boolean | null;
  /** Noted here, of the topics that came as the shadowed ones. */
  shadowed?: boolean;
}

export interface TopicPageOptions {
  /** A topic's id. Without it the first page comes, with the pinned topics. */
  before?: string;
  orderBy?: string | null;
  /** The hidden topics in place of the open ones. */
  showHidden?: boolean;
  /** The shadowed topics in place of the open ones. */
  showShadowed?: boolean;
}

export interface TopicState {
  topicsMap: ById<Topic>;
  /** These three by channel id. */
  topics: ById<readonly string[]>;
  trendingChannelTopics: ById<readonly string[]>;
  /** Whether older topics may exist. */
  paginationStatus: ById<boolean>;
  /** The feed's lists; the last is of channels that the user has not joined. */
  trendingTopics: readonly string[];
  latestTopics: readonly string[];
  trendingOtherTopics: readonly string[];
}
