import type { ReactionType } from '@/constants/reaction_types';
import type { AttachmentType, TextEmbed } from '@/rules/messages';
import type { ById } from '@/utils/records';

export const PARENT_TYPE = { TOPIC: 'topic', LEAGUE: 'league', DM: 'dm', DRAFT: 'draft' } as const;

export type ParentType = (typeof PARENT_TYPE)[keyof typeof PARENT_TYPE];

/** What `data` holds depends on the type; the card that draws it knows. */
export interface Attachment {
  type: string;
  data?: unknown;
}

/** A record that the server holds already, such as a poll, or a flat map of texts. */
export interface OutgoingAttachment {
  type: AttachmentType;
  id?: string;
  data?: Readonly<Record<string, string | number | undefined>>;
}

export type Embed = TextEmbed;

export interface Reaction {
  message_id: string;
  parent_id: string;
  reaction: ReactionType;
  reactor_id: string;
  reactor_display_name: string;
  reactor_avatar?: string | null;
}

/** A message as the server has it. */
export interface Comment {
  message_id: string;
  /** Chosen by the sender; may be empty. */
  client_id?: string | null;
  parent_id: string;
  parent_type: ParentType;
  text: string | null;
  text_map?: ById<Embed> | null;
  attachment?: Attachment | null;
  author_id: string;
  author_display_name: string;
  author_real_name?: string | null;
  author_avatar?: string | null;
  author_is_bot?: boolean | null;
  author_role_id?: string | null;
  created: number;
  edited?: boolean | null;
  pinned?: boolean | null;
  reactions?: Partial<Record<ReactionType, number>> | null;
  /** The signed-in user's own. An event, which is the same for everybody, lacks them. */
  user_reactions?: readonly Pick<Reaction, 'reaction' | 'reactor_id'>[] | null;
}

/** A message that shows while the server does not have it yet. */
export interface UnsentComment
  extends Omit<Comment, 'message_id' | 'parent_id' | 'parent_type'>,
    Partial<Pick<Comment, 'parent_id' | 'parent_type'>> {
  message_id?: undefined;
  client_id: string;
  /** Its key in the cache, which gives it. */
  temporaryMessageId?: string;
  isShowLoading?: boolean;
  clientContext?: string | null;
  /** Sends it again after a failure. The device does not keep it. */
  resubmit?: () => void;
}

export type CachedComment = (Comment | UnsentComment) & { isFirstOfCommentGroup?: boolean };

/** What is known of a page of messages beside the messages themselves. */
export interface PageFacts {
  canPaginateOlder: boolean;
  canPaginateNewer: boolean;
  /** It was asked for as the page before its `cursor`; else as the page from there on. */
  isPagination?: boolean;
  replaceCache?: boolean;
  cursor?: string;
  /** The newest cached id, or "", when it was asked for: what came since, it need not know. */
  newestIdWhenAsked?: string;
}
