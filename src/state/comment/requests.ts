/*
 * Builds the server requests of the chat: two field builders for the message list and ready-made
 * queries and mutations for the rest. A field builder only describes its part of a query;
 * `pages.ts` and `unread.ts` name one or two such parts and send them with `sendQuery`. The others
 * are functions that take their arguments as one object. Pages, pinned messages, messages by
 * reaction and a newly created message all select the same fields, so each yields a full
 * `Comment`.
 */
import { field, mutation, query } from '@/core/api';
import type { Comment, Reaction } from './types';

// With `client_id` a page takes the place of an unsent message whose answer was lost.
const MESSAGE_FIELDS =
  'attachment author_avatar author_display_name author_real_name author_id author_is_bot author_role_id client_id created edited message_id parent_id parent_type pinned reactions user_reactions text text_map';

/**
 * Matches the `Reaction` type field by field; a field added to one belongs in the other too.
 */
const REACTION_FIELDS =
  'message_id parent_id reaction reactor_avatar reactor_display_name reactor_id';

/**
 * Argument types that the mutations on an existing message share; some spread it and add their
 * own. `MessageArgs` is its TypeScript twin, so the two change together.
 */
export const MESSAGE = { message_id: 'String!', parent_id: 'String!' } as const;
export interface MessageArgs {
  message_id: string;
  parent_id: string;
}

/** The server's own; a page that is full may have another behind it. */
export const PAGE_SIZE = 50;

/** The cursor always travels as `before`; in ascending order the page runs from there on. */
export const messagesField = (parentId: string, before?: string, after?: string) =>
  field<Comment[]>(
    'messages',
    {
      parent_id: ['String!', parentId],
      before: ['String', after ?? before],
      order_by: ['String', after && 'asc'],
    },
    MESSAGE_FIELDS,
  );

/**
 * Just what counting unread messages needs: `getUnreadMessages` compares the ids and takes the
 * last one as its next cursor. The field list below must name the same two.
 */
export type MessageAuthor = Pick<Comment, 'message_id' | 'author_id'>;

/** The newest first. */
export const messageAuthorsField = (parentId: string, before?: string) =>
  field<MessageAuthor[]>(
    'messages',
    { parent_id: ['String!', parentId], before: ['String', before] },
    'author_id message_id',
  );

export const pinnedMessagesRequest = query<{ parent_id: string }, Comment[]>(
  'pinned_messages',
  { parent_id: 'String!' },
  MESSAGE_FIELDS,
);

export const messagesByReactionRequest = query<
  { parent_id: string; reaction: string; limit: number },
  Comment[]
>(
  'messages_by_reaction',
  { parent_id: 'String!', reaction: 'String!', limit: 'Int' },
  MESSAGE_FIELDS,
);

/**
 * The arguments stand twice, as TypeScript types and as the types told to the server, so a new one
 * goes into both lists.
 */
export const createMessageRequest = mutation<
  {
    text: string | null;
    client_id: string;
    parent_id: string;
    parent_type: string;
    channel_id?: string;
    shard_min?: number | null;
    shard_max?: number | null;
    client_context?: string;
    attachment_type?: string;
    attachment_id?: string;
    /**
     * For an attachment without an id; one with an id travels as `attachment_id` instead.
     * `encodeAttachment` picks one way or the other.
     */
    k_attachment_data?: string[];
    v_attachment_data?: string[];
    role_id?: string;
    pinned?: boolean;
  },
  Comment
>(
  'create_message',
  {
    text: 'String',
    client_id: 'String',
    parent_id: 'String!',
    parent_type: 'String!',
    channel_id: 'String',
    shard_min: 'Int',
    shard_max: 'Int',
    client_context: 'String',
    attachment_type: 'String',
    attachment_id: 'String',
    k_attachment_data: '[String]',
    v_attachment_data: '[String]',
    role_id: 'String',
    pinned: 'Boolean',
  },
  MESSAGE_FIELDS,
);

/**
 * Unlike at creation, the text is required here. The answer holds the id alone, so the new text
 * has to come from the caller or from an event.
 */
export const editMessageRequest = mutation<
  MessageArgs & { text: string },
  Pick<Comment, 'message_id'>
>('edit_message', { ...MESSAGE, text: 'String!' }, 'message_id');

export const deleteMessageRequest = mutation<MessageArgs, boolean>(
  'delete_message',
  MESSAGE,
  undefined,
  { isShared: true },
);
/**
 * Pinning and unpinning give the same key for one message: for id `m1` both say `pin/m1`.
 */
const PIN = { record: ({ message_id }: MessageArgs) => `pin/${message_id}` };
export const pinMessageRequest = mutation<MessageArgs, boolean>(
  'pin_message',
  MESSAGE,
  undefined,
  PIN,
);
export const unpinMessageRequest = mutation<MessageArgs, boolean>(
  'unpin_message',
  MESSAGE,
  undefined,
  PIN,
);

/**
 * The key leaves out which reaction it is, so two different reactions to message `m1` share
 * `reactions/m1`, whether added or removed.
 */
const REACTIONS = { record: ({ message_id }: MessageArgs) => `reactions/${message_id}` };

export const createReactionRequest = mutation<
  MessageArgs & { reaction: string; enable_multi: boolean },
  Reaction
>(
  'create_reaction',
  { ...MESSAGE, reaction: 'String!', enable_multi: 'Boolean' },
  REACTION_FIELDS,
  REACTIONS,
);

export const deleteReactionRequest = mutation<MessageArgs & { reaction: string }, Reaction>(
  'delete_reaction',
  { ...MESSAGE, reaction: 'String!' },
  REACTION_FIELDS,
  REACTIONS,
);

export const reportMessageRequest = mutation<MessageArgs, boolean>('report_message', MESSAGE);
