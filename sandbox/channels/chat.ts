/*
 * Presents a channel as a chat that can be read but not written in, and carries a member's topic
 * mark along when that chat is read.
 */
import type { ChatKind } from '../chat/types';
import type { Domain } from '../domain';
import { announceToMember } from './records';
import { isVisibleTo } from './state';

/** Nobody writes in a channel itself: it is a chat for the sake of its read marks. */
export const channelChat: ChatKind = (world, id) => {
  const state = world.channels.get(id);
  if (!state) return undefined;
  return {
    type: 'channel',
    id,
    memberIds: () => state.members.keys(),
    may: (person, right) => right === 'read' && isVisibleTo(state, person),
  };
};

export const followReadMarks: Domain['hears'] = {
  chat_read(world, { chat, person, topicId }) {
    const state = chat.type === 'channel' ? world.channels.get(chat.id) : undefined;
    const member = state?.members.get(person.user_id);
    if (!state || !member) return;
    const isTopic = topicId && world.topics.get(topicId)?.channel_id === chat.id;
    // The ids are too long for exact numbers, hence BigInt. The mark only moves forward, so
    // reading an older topic leaves it alone.
    if (isTopic && BigInt(topicId) > BigInt(member.lastTopicReadId ?? 0)) {
      member.lastTopicReadId = topicId;
    }
    announceToMember(world, state, person, 'channel_updated');
  },
};
