import type { Person, World } from '../domain';
import { chatOf, countBefore, messageRecord, topicOf } from './state';
import { writeText } from './tokens';
import type { ChatAddress, ChatParent, Message, Poll } from './types';

export const SYSTEM = { user_id: '1', display_name: 'Tavolen', real_name: 'Tavolen', avatar: null };

interface NewMessage
  extends Partial<Pick<Message, 'attachment' | 'client_id' | 'author_role_id' | 'pinned'>> {
  /** The platform itself if missing. */
  author?: Person;
  /** Whose doing the platform tells of. */
  actorId?: string;
  /** As it was typed. */
  text?: string | null;
  /** For seeds; now if missing. */
  created?: number;
}

/**
 * Stores a message and tells everybody, whoever wrote it: rights are the caller's matter. In a seed
 * it tells nobody. Given a bare address, its text names no people.
 */
export function postMessage(
  world: World,
  parent: ChatParent | ChatAddress,
  { author, actorId = author?.user_id, text, created = world.now(), ...details }: NewMessage,
): Message {
  const { user_id, display_name, real_name, avatar } = author ?? SYSTEM;
  const message: Message = {
    message_id: world.idAt(created),
    client_id: details.client_id ?? '',
    parent_id: parent.id,
    parent_type: parent.type,
    ...writeText(world, parent, text),
    attachment: details.attachment ?? null,
    author_id: user_id,
    author_display_name: display_name,
    author_real_name: real_name,
    author_avatar: avatar,
    author_is_bot: !author,
    author_role_id: details.author_role_id ?? null,
    created,
    edited: false,
    pinned: details.pinned ?? false,
    reactors: [],
  };
  const { messages, byClientId } = chatOf(world, parent.id);
  messages.splice(countBefore(messages, message.message_id), 0, message);
  if (message.client_id) byClientId.set(message.client_id, message);

  const record = messageRecord(world, message);
  world.publish(topicOf(parent), 'message_created', record);
  const mentionedIds = findMentionedIds(message);
  world.tell('message_posted', { message, record, mentionedIds, actorId });
  return message;
}

export function findMentionedIds({ text_map: embeds }: Message): string[] {
  const mentions = Object.values(embeds ?? {}).filter(({ type }) => type === 'mention');
  return [...new Set(mentions.map(({ data }) => String(data.user_id)))];
}

/** A poll that nobody has voted in. A message carries it as `{ type: 'poll', data: its id }`. */
export function addPoll(
  world: World,
  prompt: string,
  choices: string[],
  details: Partial<Pick<Poll, 'poll_id' | 'metadata' | 'creatorId' | 'chat'>>,
): Poll {
  const poll: Poll = {
    poll_id: world.nextId(),
    prompt,
    choices: Object.fromEntries(choices.map((choice) => [world.nextId(), choice])),
    metadata: {},
    ballots: [],
    ...details,
  };
  world.polls.set(poll.poll_id, poll);
  return poll;
}
