import { hasBlocked } from '../accounts/blocks';
import { requirePerson } from '../accounts/people';
import { chatOf } from '../chat/state';
import type { ChatKind } from '../chat/types';
import type { Domain } from '../domain';
import { areFriends, befriend } from '../friends/state';
import { announceConversation, conversationsOf, countUnread } from './state';

export const conversationChat: ChatKind = (world, id) => {
  const conversation = world.conversations.get(id);
  if (!conversation) return undefined;
  const { members, pairIds = [] } = conversation;
  return {
    type: 'dm',
    id,
    name: conversation.title,
    memberIds: () => members.keys(),
    may({ user_id: userId }, right) {
      if (!members.has(userId) || right === 'edit_any' || right === 'delete_any') return false;
      const blocksWriter = (other: string) =>
        hasBlocked(world, requirePerson(world, other), userId);
      return right === 'read' || !pairIds.some(blocksWriter);
    },
  };
};

export const followChats: Domain['hears'] = {
  message_posted(world, { message, record }) {
    const conversation = world.conversations.get(message.parent_id);
    if (!conversation) return;
    chatOf(world, conversation.dm_id).readMarks.set(message.author_id, message.message_id);
    const [one, other] = conversation.pairIds ?? [];
    if (other && areFriends(world, one, other)) befriend(world, one, other);
    for (const userId of conversation.members.keys()) {
      world.publish(`user:${userId}`, 'received_message', record);
      countUnread(world, userId);
    }
  },

  /** The lists must not go on quoting it. */
  message_deleted(world, { message }) {
    const conversation = world.conversations.get(message.parent_id);
    if (!conversation) return;
    announceConversation(world, conversation, 'dm_updated');
    for (const userId of conversation.members.keys()) countUnread(world, userId);
  },

  block_changed(world, { people }) {
    for (const { user_id: userId } of people) {
      for (const conversation of conversationsOf(world, userId)) {
        announceConversation(world, conversation, 'dm_updated', [userId]);
      }
      countUnread(world, userId);
    }
  },

  chat_read(world, { chat, person }) {
    if (chat.type === 'dm') countUnread(world, person.user_id);
  },
};
