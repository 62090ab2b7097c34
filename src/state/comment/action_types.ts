import type { Comment, OutgoingAttachment, PageFacts, Reaction, UnsentComment } from './types';

interface MessageInChat {
  parentId: string;
  message: Comment;
}

export interface ReactionInChat {
  parentId: string;
  reaction?: Reaction & {
    currentUserId?: string | null;
    /** Only when it is made again: the count that it met the first time. */
    countBefore?: number;
  };
}

declare module '@/core/store/types' {
  interface ActionPayloads {
    /** The oldest first. Without the two flags the messages come from the cache itself. */
    'comment/LOAD_COMMENTS_COMPLETED': {
      parentId: string;
      messages: readonly Comment[];
    } & Partial<PageFacts>;
    'comment/LOAD_COMMENTS_BY_REACTION_COMPLETED': { messages: readonly Comment[] };
    'comment/LOAD_PINNED_COMMENTS': object;
    'comment/LOAD_PINNED_COMMENTS_COMPLETED': { messages: readonly Comment[] };

    'comment/CACHE_TEMPORARY_COMMENT': { parentId: string; message: UnsentComment };
    'comment/DISCARD_TEMPORARY_COMMENT': { parentId: string; clientId: string };
    'comment/CREATE_COMMENT': object;
    'comment/CREATE_COMMENT_COMPLETED': MessageInChat;
    'comment/REPORT_COMMENT_COMPLETED': object;
    'comment/UPDATE_COMMENT': object;
    'comment/UPDATE_COMMENT_COMPLETED': object;
    'comment/DELETE_COMMENT': object;
    'comment/DELETE_COMMENT_COMPLETED': { message?: boolean };
    'comment/PIN_COMMENT': object;
    'comment/PIN_COMMENT_COMPLETED': { message?: boolean };
    'comment/UNPIN_COMMENT': object;
    'comment/UNPIN_COMMENT_COMPLETED': { message?: boolean };
    'comment/CREATE_REACTION': object;
    'comment/CREATE_REACTION_COMPLETED': { reaction?: Reaction };
    'comment/DELETE_REACTION': object;
    'comment/DELETE_REACTION_COMPLETED': { reaction?: Reaction };

    'comment/NEW_COMMENT_RECEIVED': MessageInChat;
    'comment/UPDATED_COMMENT_RECEIVED': MessageInChat;
    'comment/DELETE_COMMENT_RECEIVED': MessageInChat;
    'comment/NEW_REACTION_RECEIVED': ReactionInChat;
    'comment/REACTION_DELETION_RECEIVED': ReactionInChat;

    'comment/CREATE_SHARED_ATTACHMENT': { attachment: OutgoingAttachment };
    'comment/CREATE_VOICE_ATTACHMENT': { attachment: OutgoingAttachment };
    'comment/RECORD_VOICE_MESSAGE': object;
    /** From now on the device holds something under this key of the chat cache. */
    'comment/CHAT_STORED': { key: string };
  }
}
