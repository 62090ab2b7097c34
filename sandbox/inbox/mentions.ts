import { areParted } from '../accounts/blocks';
import { setCounters } from '../accounts/own_record';
import { requirePerson } from '../accounts/people';
import { findChatParent } from '../chat/kinds';
import { findMentionedIds } from '../chat/post';
import { chatOf, messageRecord } from '../chat/state';
import type { Message } from '../chat/types';
import { DAY } from '../clock';
import type { Domain, Person, World } from '../domain';

interface Mention {
  message: Message;
  unread: boolean;
}

declare module '../domain' {
  interface WorldRecords {
    /** By the id of whoever is named, then by the message's. */
    mentions: Map<string, Map<string, Mention>>;
  }
  interface Setup {
    /** Unread ones don't count before somebody asks for them: to find them, all chats are written. */
    findsMentionsLate?: boolean;
  }
}

const mayRead = (world: World, person: Person, message: Message) =>
  !areParted(world, person, message.author_id) &&
  !!findChatParent(world, message.parent_id)?.may(person, 'read');

/** Those of a chat that the person has left are not among them. */
export const mentionsOf = (world: World, person: Person) =>
  [...(world.mentions.get(person.user_id)?.values() ?? [])].filter(({ message }) =>
    mayRead(world, person, message),
  );

export function mentionRecord(world: World, person: Person, { message, unread }: Mention) {
  const { name, channelId, sport } = findChatParent(world, message.parent_id) ?? {};
  return {
    message_id: message.message_id,
    parent_id: message.parent_id,
    user_id: person.user_id,
    unread,
    metadata: { ...messageRecord(world, message), parent_name: name, channel_id: channelId, sport },
  };
}

/** Tells the person's devices of a change, and of the new count. */
export function announceMentions(world: World, person: Person, event: string, payload = {}) {
  world.publish(`user:${person.user_id}`, event, payload);
  countMentions(world, person);
}

function countMentions(world: World, person: Person) {
  const unread = mentionsOf(world, person).filter((mention) => mention.unread);
  setCounters(world, person, { unread_mentions: unread.length });
}

function noteMentions(world: World, message: Message, isUnread: (userId: string) => boolean) {
  for (const userId of findMentionedIds(message)) {
    const person = requirePerson(world, userId);
    if (userId === message.author_id || !mayRead(world, person, message)) continue;
    const mention = { message, unread: isUnread(userId) };
    const held = world.mentions.get(userId) ?? new Map();
    world.mentions.set(userId, held.set(message.message_id, mention));
    announceMentions(world, person, 'mention', mentionRecord(world, person, mention));
  }
}

function withdrawMentions(world: World, isGone: (message: Message) => boolean) {
  for (const [userId, held] of world.mentions) {
    for (const [messageId, { message }] of held) {
      if (!isGone(message)) continue;
      held.delete(messageId);
      const person = requirePerson(world, userId);
      announceMentions(world, person, 'mention_deleted', { message_id: messageId });
    }
  }
}

export const followMessages: Domain['hears'] = {
  message_posted: (world, { message }) => noteMentions(world, message, () => true),
  message_deleted: (world, { message }) => withdrawMentions(world, (held) => held === message),
  block_changed(world, { people }) {
    for (const person of people) countMentions(world, person);
  },
  topic_deleted: (world, { topic }) =>
    withdrawMentions(world, (held) => held.parent_id === topic.topic_id),
  counters_wanted: (world) => world.setup.findsMentionsLate || world.mentions,
};

/** From the seeded chats. Unread is what came in the last day, and lies behind the person's mark. */
export function seedMentions(world: World): void {
  // Topics write their messages only when they are first read.
  for (const parentId of new Set([...world.topics.keys(), ...world.chats.keys()])) {
    const { messages, readMarks } = chatOf(world, parentId);
    for (const message of messages) {
      const isUnread = (userId: string) =>
        message.created > world.setup.now - DAY &&
        BigInt(message.message_id) > BigInt(readMarks.get(userId) ?? 0);
      noteMentions(world, message, isUnread);
    }
  }
}
