/*
 * Makes a topic usable as a chat and keeps topics in step with what happens there. `topicChat`
 * describes the chat and answers questions of rights from the topic's channel, which holds the
 * members and roles. `followChats` hears of events in chats of every kind, and passes over those
 * that don't belong to a topic.
 */
import { hasPermission, rolesOf } from '../channels/state';
import { chatOf } from '../chat/state';
import type { ChatAddress, ChatKind, ChatRight } from '../chat/types';
import type { Domain, World } from '../domain';
import { announceTopic, removeTopic } from './events';
import { maySee, topicsOf } from './state';

/**
 * Reading is left out because it depends on `maySee` and not on a permission. The type demands an
 * entry for each other right.
 */
const PERMISSIONS: Record<Exclude<ChatRight, 'read'>, string> = {
  write: 'message_create',
  attach: 'message_attach',
  pin: 'message_pin',
  edit_any: 'message_edit',
  delete_any: 'message_delete',
};

/** Anybody reads a public channel's topics; all else needs a role. */
export const topicChat: ChatKind = (world, id) => {
  const topic = world.topics.get(id);
  const state = topic && world.channels.get(topic.channel_id);
  // A deleted topic has no chat, even while its record is still kept.
  if (!state || topic.deleted) return undefined;
  return {
    type: 'topic',
    id,
    name: state.channel.name,
    channelId: topic.channel_id,
    sport: state.channel.sport ?? undefined,
    memberIds: () => state.members.keys(),
    may: (person, right) =>
      right === 'read'
        ? maySee(world, topic, person)
        : hasPermission(world, state, person, PERMISSIONS[right]),
    hasRole: (person, roleId) => rolesOf(state, person.user_id).some((r) => r.role_id === roleId),
  };
};

/**
 * The type is checked first, so that an id from another kind of chat is never looked up among
 * topics.
 */
const topicAt = (world: World, { type, id }: ChatAddress) =>
  type === 'topic' ? world.topics.get(id) : undefined;

export const followChats: Domain['hears'] = {
  message_posted(world, { message, record }) {
    const topic = topicAt(world, { type: message.parent_type, id: message.parent_id });
    if (!topic) return;
    // Whoever writes has read up to his own message.
    chatOf(world, topic.topic_id).readMarks.set(message.author_id, message.message_id);
    announceTopic(world, topic, 'message_created', record);
  },

  message_deleted(world, { message }) {
    const topic = topicAt(world, { type: message.parent_type, id: message.parent_id });
    if (topic) announceTopic(world, topic, 'topic_updated');
  },

  // Each floatie adds one, even if the same person sends several.
  floatie_sent(world, { chat }) {
    const topic = topicAt(world, chat);
    if (topic) topic.upvotes += 1;
  },

  channel_deleted(world, { channelId }) {
    for (const topic of topicsOf(world, channelId)) removeTopic(world, topic);
  },
};
