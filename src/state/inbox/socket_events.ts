import type { SocketEvents } from '@/core/realtime';
import { storeAction } from '@/core/store';
import type { Mention } from './types';

export const newMentionReceived = (mention: Mention) =>
  storeAction({ type: 'inbox/NEW_MENTION_RECEIVED', mention });

type Named = Pick<Mention, 'message_id'>;

export const inboxSocketEvents: SocketEvents = {
  user: {
    mention: newMentionReceived,
    mention_read: ({ message_id: messageId }: Named) =>
      storeAction({ type: 'inbox/MARK_MENTION_AS_READ_COMPLETED', messageId }),
    mention_deleted: ({ message_id: messageId }: Named) =>
      storeAction({ type: 'inbox/MENTION_DELETED_RECEIVED', messageId }),
    mentions_cleared: () => storeAction({ type: 'inbox/CLEAR_UNREAD_MENTIONS_COMPLETED' }),
  },
};
