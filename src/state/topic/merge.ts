import type { ActionPayloads } from '@/core/store';
import type { ChannelMessage } from '@/state/channel';
import { isGreaterThan, laterId } from '@/utils/ids';
import { type ById, mergeRecord, withEntry } from '@/utils/records';
import type { Topic, TopicState } from './types';

/** The read mark only moves forward: an answer may be older than the user's last look. */
export const mergeTopic = (held: Topic | undefined, fields: Partial<Topic>) =>
  mergeRecord(held, { ...fields, last_read_id: laterId(held?.last_read_id, fields.last_read_id) });

export function withTopics(topicsMap: ById<Topic>, topics: readonly Topic[]): ById<Topic> {
  const merged = topics.map((one) => [one.topic_id, mergeTopic(topicsMap[one.topic_id], one)]);
  return mergeRecord(topicsMap, Object.fromEntries(merged));
}

/** A message that the record has counted already counts no more. */
export const withMessage = (topic: Topic, { message, isSelfMessage }: ChannelMessage) =>
  mergeTopic(topic, {
    ...(isGreaterThan(message.message_id, topic.last_message_id) && {
      last_message_id: message.message_id,
      num_messages: (topic.num_messages ?? 0) + 1,
    }),
    last_read_id: isSelfMessage ? message.message_id : undefined,
  });

const kindOf = (topic?: Pick<Topic, 'hidden' | 'shadowed'>) =>
  topic?.shadowed ? 'shadowed' : topic?.hidden ? 'hidden' : 'open';

/**
 * A channel's one list is fed by three kinds of page, in any order. A first page replaces the topics
 * of its own kind, but where it reaches the pages that are held, the older ones stay: a refresh must
 * not take away what somebody is reading. The open ones end the list, whose last id is where the next
 * page begins.
 */
export function takePage(
  state: TopicState,
  page: ActionPayloads['topic/LOAD_TOPICS_COMPLETED'],
): Partial<TopicState> {
  const { channelId, isPagination, options } = page;
  const kind = kindOf({ hidden: options.showHidden, shadowed: options.showShadowed });
  // Every first page begins with the pinned topics.
  const topics = page.topics.map((one) =>
    kind === 'shadowed' && !one.pinned ? { ...one, shadowed: true } : one,
  );
  const topicsMap = withTopics(state.topicsMap, topics);
  const fetched = topics.map((topic) => topic.topic_id);
  const held = state.topics[channelId] ?? [];
  const others = held.filter((id) => kindOf(topicsMap[id]) !== kind);
  const meeting = kind === 'open' && page.canPaginate ? held.indexOf(fetched.at(-1) ?? '') : -1;
  const older = meeting < 0 ? [] : held.slice(meeting + 1);
  const first = kind === 'open' ? [...others, ...fetched, ...older] : [...fetched, ...others];
  const ids = isPagination ? [...held, ...fetched] : first;
  return {
    topicsMap,
    topics: mergeRecord(state.topics, { [channelId]: [...new Set(ids)] }),
    paginationStatus: mergeRecord(state.paginationStatus, {
      [channelId]: kind === 'open' && older.length === 0 ? page.canPaginate : undefined,
    }),
  };
}

/** What is held of a topic is newer than the news of its creation. */
export function takeNewTopics(state: TopicState, news: readonly Topic[]): Partial<TopicState> {
  let { topics } = state;
  for (const { topic_id: id, channel_id: channelId } of news) {
    const ids = topics[channelId] ?? [];
    if (!ids.includes(id)) topics = withEntry(topics, channelId, [id, ...ids]);
  }
  const unknown = news.filter((topic) => !state.topicsMap[topic.topic_id]);
  return { topics, topicsMap: withTopics(state.topicsMap, unknown) };
}
