/*
 * Declares the server requests for mentions and activities, each with its argument types and the
 * fields that are asked for.
 */
import { field, mutation, query } from '@/core/api';
import type { InboxActivity, Mention } from './types';

/**
 * A function, unlike the requests below, because the values of its arguments are built into the
 * field.
 */
export const mentionsField = (unread: boolean, before?: string) =>
  field<Mention[]>(
    'mentions',
    { before: ['String', before], unread: ['Boolean', unread] },
    'message_id metadata parent_id unread user_id',
  );

export const activitiesRequest = query<{ type: string; before?: string }, InboxActivity[]>(
  'activities',
  { type: 'String!', before: 'String' },
  'created metadata type type_id user_id',
);

/** The server has it as a query. */
export const markMentionRequest = query<{ message_id: string }, boolean>('mark_mention_as_read', {
  message_id: 'String!',
});

/**
 * Record<string, never> lets callers pass no variables.
 */
export const clearMentionsRequest = mutation<Record<string, never>, boolean>(
  'clear_unread_mentions',
  {},
);
