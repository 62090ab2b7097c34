/*
 * Turns the user's socket events into store actions, which the inbox reducer then applies to both
 * mention lists.
 */
import type { SocketEvents } from '@/core/realtime';
import { noted, storeAction } from '@/core/store';
import type { Mention } from './types';

export const newMentionReceived = (mention: Mention) =>
  storeAction({ type: 'inbox/NEW_MENTION_RECEIVED', mention });

/**
 * Events about a mention already held need just its id, which is renamed to messageId for the
 * action.
 */
type Named = Pick<Mention, 'message_id'>;

export const inboxSocketEvents: SocketEvents = {
  user: {
    mention: noted(newMentionReceived),
    mention_read: noted(({ message_id: messageId }: Named) =>
      storeAction({ type: 'inbox/MARK_MENTION_AS_READ_COMPLETED', messageId }),
    ),
    mention_deleted: noted(({ message_id: messageId }: Named) =>
      storeAction({ type: 'inbox/MENTION_DELETED_RECEIVED', messageId }),
    ),
    mentions_cleared: noted(() => storeAction({ type: 'inbox/CLEAR_UNREAD_MENTIONS_COMPLETED' })),
  },
};
