import { type ChannelState, findChannel, hasPermission, isVisibleTo } from '../channels/state';
import { SYSTEM } from '../chat/post';
import { chatOf, chatSummary, countMessages } from '../chat/state';
import { writeText } from '../chat/tokens';
import type { Attachment, Embed } from '../chat/types';
import { type Person, Refusal, type World } from '../domain';

export interface Topic {
  topic_id: string;
  channel_id: string;
  /** In the form of a message's text. */
  title: string;
  title_map: Record<string, Embed> | null;
  attachment: Attachment | null;
  author_id: string;
  author_display_name: string;
  author_avatar: string | null;
  author_is_bot: boolean;
  channel_tags: string[];
  player_tags: string[];
  created: number;
  /** For those who may see hidden topics. */
  hidden: boolean;
  /** For its author, who is not told, and for those who may edit topics. */
  shadowed: boolean;
  pinned: boolean;
  deleted: boolean;
  pushed_by: Pick<Person, 'user_id' | 'display_name' | 'avatar'> | null;
  upvotes: number;
  subscriberIds: Set<string>;
}

declare module '../domain' {
  interface WorldRecords {
    topics: Map<string, Topic>;
  }
  interface Happenings {
    topic_created: { topic: Topic };
    topic_deleted: { topic: Topic };
    /** The channel's members are to get a notification of that tag. */
    topic_pushed: { topic: Topic; tag?: string };
  }
}

export const newestFirst = (one: Topic, other: Topic) =>
  Number(BigInt(other.topic_id) - BigInt(one.topic_id));

export const topicsOf = (world: World, channelId: string) =>
  [...world.topics.values()]
    .filter((topic) => topic.channel_id === channelId && !topic.deleted)
    .sort(newestFirst);

export const isOpen = ({ hidden, shadowed }: Topic) => !hidden && !shadowed;

export const lastMessageId = (world: World, topic: Topic) =>
  chatOf(world, topic.topic_id).messages.at(-1)?.message_id;

export function maySee(world: World, topic: Topic, person: Person): boolean {
  const state = world.channels.get(topic.channel_id);
  if (!state || !isVisibleTo(state, person)) return false;
  if (topic.author_id === person.user_id) return true;
  const may = (permission: string) => hasPermission(world, state, person, permission);
  return (!topic.hidden || may('topic_view_hidden')) && (!topic.shadowed || may('topic_edit'));
}

export interface TopicAddress {
  channel_id: string;
  topic_id: string;
}

/** Also one that has been deleted. */
export function findAnyTopic(world: World, address: TopicAddress, person: Person) {
  const state = findChannel(world, address.channel_id, person);
  const topic = world.topics.get(address.topic_id);
  if (topic?.channel_id !== address.channel_id || !maySee(world, topic, person)) {
    throw new Refusal('There is no such topic.', 'not_found');
  }
  return { state, topic };
}

export function findTopic(world: World, address: TopicAddress, person: Person) {
  const found = findAnyTopic(world, address, person);
  if (found.topic.deleted) throw new Refusal('This topic has been deleted.', 'not_found');
  return found;
}

/** Without a viewer, as in a message that shares it, nobody's read mark is told. */
export function topicRecord(world: World, topic: Topic, viewer?: Person) {
  const { shadowed: _shadowed, subscriberIds: _subscriberIds, ...shown } = topic;
  const summary = chatSummary(world, topic.topic_id, viewer);
  return {
    ...shown,
    // Any list, even an empty one, tells the app that a bot's topic is news about players.
    player_tags: topic.player_tags.length > 0 ? topic.player_tags : null,
    num_messages: countMessages(world, topic.topic_id, viewer),
    last_message_id: summary.last_message_id,
    last_pinned_message_id: summary.last_pinned_message_id,
    last_read_id: summary.last_read_id,
  };
}

export function writeTitle(world: World, { channel, members }: ChannelState, typed: string) {
  const parent = { memberIds: () => members.keys(), sport: channel.sport ?? undefined };
  const { text, text_map: embeds } = writeText(world, parent, typed);
  return { title: text ?? '', title_map: embeds };
}

/** The title as it was typed. Without an author, the platform speaks. */
export function addTopic(
  world: World,
  state: ChannelState,
  author: Person | undefined,
  { title, created = world.now(), ...details }: Partial<Topic> & { title: string },
): Topic {
  const { user_id: userId, display_name: name, avatar } = author ?? SYSTEM;
  const topic: Topic = {
    topic_id: world.idAt(created),
    channel_id: state.channel.channel_id,
    ...writeTitle(world, state, title),
    attachment: null,
    author_id: userId,
    author_display_name: name,
    author_avatar: avatar,
    author_is_bot: !author,
    channel_tags: [],
    player_tags: [],
    created,
    hidden: false,
    shadowed: false,
    pinned: false,
    deleted: false,
    pushed_by: null,
    upvotes: 0,
    subscriberIds: new Set(author ? [userId] : []),
    ...details,
  };
  world.topics.set(topic.topic_id, topic);
  return topic;
}

export function markPushed(topic: Topic, { user_id, display_name, avatar }: Person): void {
  topic.pushed_by = { user_id, display_name, avatar };
}
