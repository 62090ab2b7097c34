import type { Comment } from '@/state/comment';
import type { Topic } from '@/state/topic';

/** A message that names the user. */
export interface Mention {
  message_id: string;
  parent_id: string;
  user_id: string;
  unread?: boolean | null;
  /** The message, and where it stands. */
  metadata: Comment & {
    /** The name of the league, the group or the topic's channel. */
    parent_name?: string | null;
    /** A topic's. */
    channel_id?: string | null;
    /** A draft's. */
    sport?: string | null;
  };
}

export type ActivityType = 'create_topic' | 'create_message';

/** A topic that the user has begun, or a message of the user's in one. */
export interface InboxActivity {
  type: ActivityType;
  /** The id of the topic or of the message. */
  type_id: string;
  user_id: string;
  created: number;
  metadata: Pick<Topic, 'topic_id' | 'channel_id' | 'title' | 'title_map' | 'channel_tags'> &
    Partial<Pick<Comment, 'text' | 'text_map'>>;
}

export interface InboxSelection {
  parentId: string | null;
  parentType: 'topic' | 'dm' | null;
  messageId: string | null;
}

export interface InboxState {
  mentions: readonly Mention[];
  unreadMentions: readonly Mention[];
  topics: readonly InboxActivity[];
  commented: readonly InboxActivity[];
  selected: InboxSelection;
  hasPaginationMentions: boolean;
  hasPaginationTopics: boolean;
  hasPaginationCommented: boolean;
}
