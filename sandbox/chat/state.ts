import { areParted } from '../accounts/blocks';
import { type Happenings, type Person, Refusal, type Resolver, type World } from '../domain';
import type { Attachment, Chat, ChatAddress, Message, Poll } from './types';

export const topicOf = ({ type, id }: ChatAddress) => `${type}:${id}`;

export function chatOf({ chats }: World, parentId: string): Chat {
  const chat = chats.get(parentId) ?? { messages: [], byClientId: new Map(), readMarks: new Map() };
  chats.set(parentId, chat);
  return chat;
}

/** How many of the messages are older than that id, which need not be a message's. */
export function countBefore(messages: Message[], id: string): number {
  if (!/^\d+$/.test(id)) throw new Refusal('This is not an id.', 'invalid_request');
  return messages.findLastIndex(({ message_id }) => BigInt(message_id) < BigInt(id)) + 1;
}

export function findMessage(world: World, parentId: string, messageId: string): Message {
  const { messages } = chatOf(world, parentId);
  const message = messages.findLast(({ message_id }) => message_id === messageId);
  if (!message) throw new Refusal('This message is gone.', 'not_found');
  return message;
}

function tally(names: string[], counts: Record<string, number> = {}) {
  for (const name of names) counts[name] = (counts[name] ?? 0) + 1;
  return counts;
}

/** Without a viewer, as for an event, nobody's own votes are told. */
export function pollRecord({ poll_id, prompt, choices, metadata, ballots }: Poll, viewer?: Person) {
  const order = Object.keys(choices);
  const chosen = (some: Poll['ballots']) => some.map(({ choice_id }) => choice_id);
  return {
    poll_id,
    prompt,
    choices,
    choices_order: order,
    metadata,
    votes: tally(chosen(ballots), Object.fromEntries(order.map((id) => [id, 0]))),
    user_votes: viewer && chosen(ballots.filter(({ user_id }) => user_id === viewer.user_id)),
  };
}

function attachmentRecord(world: World, attachment: Attachment | null, viewer?: Person) {
  const poll = attachment?.type === 'poll' && world.polls.get(String(attachment.data));
  return poll ? { type: 'poll', data: pollRecord(poll, viewer) } : attachment;
}

/** Without a viewer, as for an event, nobody's own reactions are told. */
export function messageRecord(world: World, { reactors, ...message }: Message, viewer?: Person) {
  return {
    ...message,
    attachment: attachmentRecord(world, message.attachment, viewer),
    reactions: tally(reactors.map(({ reaction }) => reaction)),
    user_reactions: viewer && reactors.filter(({ reactor_id }) => reactor_id === viewer.user_id),
  };
}

/** What somebody who is parted from the reader has written is neither told of nor counted. */
const isShownTo =
  (world: World, reader: Person) =>
  ({ author_id: authorId, author_is_bot: isBot }: Message) =>
    isBot || !areParted(world, reader, authorId);

export const findLastShown = (world: World, parentId: string, reader: Person) =>
  chatOf(world, parentId).messages.findLast(isShownTo(world, reader));

/** Without a reader, all of them. */
export function countMessages(world: World, parentId: string, reader?: Person): number {
  const { messages } = chatOf(world, parentId);
  return reader ? messages.filter(isShownTo(world, reader)).length : messages.length;
}

const SUMMARY: Record<string, (last: Message, world: World, chat: Chat) => unknown> = {
  last_message_id: (last) => last.message_id,
  last_message_time: (last) => last.created,
  last_message_text: (last) => last.text,
  last_message_text_map: (last) => last.text_map,
  last_message_attachment: (last, world) => attachmentRecord(world, last.attachment),
  last_author_id: (last) => last.author_id,
  last_author_avatar: (last) => last.author_avatar,
  last_author_display_name: (last) => last.author_display_name,
  last_author_is_bot: (last) => last.author_is_bot,
  last_pinned_message_id: (_last, _world, { messages }) =>
    messages.findLast(({ pinned }) => pinned)?.message_id,
};

/** What the record of a chat's parent tells of it: the `last_…` fields. */
export function chatSummary(world: World, parentId: string, viewer?: Person) {
  const chat = chatOf(world, parentId);
  const last = viewer ? findLastShown(world, parentId, viewer) : chat.messages.at(-1);
  const fields = Object.entries(SUMMARY).map(([name, read]) => [
    name,
    (last && read(last, world, chat)) ?? null,
  ]);
  const lastReadId = viewer && (chat.readMarks.get(viewer.user_id) ?? null);
  return { ...Object.fromEntries(fields), last_read_id: lastReadId } as Record<string, unknown>;
}

/** The same fields as resolvers of a league, whose visitors learn nothing of its chat. */
export function leagueSummaryResolvers(): Record<string, Resolver> {
  const resolverOf =
    (name: string): Resolver =>
    ({ league_id: id }, _args, { world, person }) =>
      person && world.leagues.get(id)?.members.has(person.user_id)
        ? chatSummary(world, id, person)[name]
        : null;
  const names = [...Object.keys(SUMMARY), 'last_read_id'];
  return Object.fromEntries(names.map((name) => [name, resolverOf(name)]));
}

/** To each of two people who have been parted, or no longer are, other messages are now the last. */
export function retellLastMessages(world: World, { people }: Happenings['block_changed']) {
  for (const person of people) {
    for (const [id, { members }] of world.leagues) {
      if (!people.every((one) => members.has(one.user_id))) continue;
      const record = { league_id: id, ...chatSummary(world, id, person) };
      world.publish(`league:${id}`, 'league_updated', record, (reader) => reader === person);
    }
  }
}
