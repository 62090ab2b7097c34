import { type Change, createReducer } from '@/core/store';
import type { ReadMark } from '@/state/read_receipt';
import { toReadMark } from '@/state/read_receipt/reducer';
import { keepEqual, mergeRecord, withEntry } from '@/utils/records';
import { mergeTopic, takeNewTopics, takePage, withMessage, withTopics } from './merge';
import type { Topic, TopicState } from './types';

const initialState: TopicState = {
  topicsMap: {},
  topics: {},
  trendingChannelTopics: {},
  paginationStatus: {},
  trendingTopics: [],
  latestTopics: [],
  trendingOtherTopics: [],
};

const idsOf = (topics: readonly Topic[]) => topics.map((topic) => topic.topic_id);

/** Of a topic that is not held, nothing is noted. */
function edit(state: TopicState, topicId: string, change: (held: Topic) => Partial<Topic>) {
  const held = state.topicsMap[topicId];
  if (!held) return state;
  return {
    ...state,
    topicsMap: withEntry(state.topicsMap, topicId, mergeTopic(held, change(held))),
  };
}

const set =
  (fields: Partial<Topic>): Change<TopicState, 'topic/PIN_TOPIC_COMPLETED'> =>
  (state, { topicId }) =>
    edit(state, topicId, () => fields);

const takeChanged = (state: TopicState, { topic }: { topic: Topic }) =>
  edit(state, topic.topic_id, () => topic);

const takeFeed =
  (list: 'trendingTopics' | 'latestTopics' | 'trendingOtherTopics') =>
  (state: TopicState, { topics }: { topics: readonly Topic[] }) => ({
    topicsMap: withTopics(state.topicsMap, topics),
    [list]: keepEqual(state[list], idsOf(topics)),
  });

const setPlayerTag =
  (isTagged: boolean): Change<TopicState, 'topic/ADD_PLAYER_TAG_COMPLETED'> =>
  (state, { topicId, sport, playerId }) =>
    edit(state, topicId, (held) => {
      const tags = new Set(held.player_tags);
      tags[isTagged ? 'add' : 'delete'](`${sport}-${playerId}`);
      return { player_tags: tags.size > 0 ? [...tags] : null };
    });

const takeReadMarks = (state: TopicState, marks: readonly ReadMark[]) =>
  marks
    .filter(({ parentType }) => parentType === 'topic')
    .reduce(
      (read, { parentId, messageId }) => edit(read, parentId, () => ({ last_read_id: messageId })),
      state,
    );

export const reducer = createReducer(initialState, {
  'topic/LOAD_TOPICS_COMPLETED': takePage,
  'topic/LOAD_TRENDING_CHANNEL_TOPICS_COMPLETED': (state, { channelId, topics }) => ({
    topicsMap: withTopics(state.topicsMap, topics),
    trendingChannelTopics: mergeRecord(state.trendingChannelTopics, { [channelId]: idsOf(topics) }),
  }),
  'topic/LOAD_TRENDING_TOPICS_COMPLETED': takeFeed('trendingTopics'),
  'topic/LOAD_LATEST_TOPICS_COMPLETED': takeFeed('latestTopics'),
  'topic/LOAD_TOPIC_FEED_COMPLETED': takeFeed('trendingOtherTopics'),
  'topic/LOAD_TOPIC_COMPLETED': ({ topicsMap }, { topic }) => ({
    topicsMap: withTopics(topicsMap, [topic]),
  }),
  'inbox/GET_INBOX_PARENT_DATA_COMPLETED': ({ topicsMap }, { data }) =>
    data && 'topic_id' in data ? { topicsMap: withTopics(topicsMap, [data]) } : undefined,

  'topic/CREATE_TOPIC_COMPLETED': (state, { topic }) => takeNewTopics(state, [topic]),
  'channel/NEW_TOPIC_RECEIVED_IN_CHANNEL': (state, { topic }) => takeNewTopics(state, [topic]),
  'channel/BATCH_NEW_TOPIC_RECEIVED_IN_CHANNEL': (state, { topics }) =>
    takeNewTopics(state, topics),

  'topic/UPDATE_TOPIC_COMPLETED': takeChanged,
  'topic/ADD_CHANNEL_TAG_COMPLETED': takeChanged,
  'topic/REMOVE_CHANNEL_TAG_COMPLETED': takeChanged,
  'topic/UPDATE_CHANNEL_TAGS_COMPLETED': takeChanged,
  'topic/PUSH_TOPIC_COMPLETED': takeChanged,
  'channel/TOPIC_UPDATE_RECEIVED_IN_CHANNEL': takeChanged,
  'channel/TOPIC_PUSHED_RECEIVED_IN_CHANNEL': takeChanged,
  'topic/ADD_PLAYER_TAG_COMPLETED': setPlayerTag(true),
  'topic/REMOVE_PLAYER_TAG_COMPLETED': setPlayerTag(false),
  'topic/PIN_TOPIC_COMPLETED': set({ pinned: true }),
  'topic/UNPIN_TOPIC_COMPLETED': set({ pinned: false }),
  'topic/SHADOW_TOPIC_COMPLETED': set({ pinned: false, shadowed: true }),
  'topic/DELETE_TOPIC_COMPLETED': set({ deleted: true }),
  'channel/TOPIC_DELETE_RECEIVED_IN_CHANNEL': (state, { topic }) =>
    edit(state, topic.topic_id, () => ({ deleted: true })),

  'channel/NEW_MESSAGE_RECEIVED_IN_CHANNEL': (state, { messagesData }) =>
    messagesData.reduce(
      (told, entry) => edit(told, entry.message.parent_id, (held) => withMessage(held, entry)),
      state,
    ),
  'readReceipt/SEND_READ_RECEIPT': (state, mark) => takeReadMarks(state, [mark]),
  'readReceipt/UPDATE_CLIENT_READ_RECEIPT': (state, { receipts }) => takeReadMarks(state, receipts),
  'readReceipt/RECEIPT_RECEIVED': (state, { receipts }) =>
    takeReadMarks(state, receipts.map(toReadMark)),
});
