import { type Change, createReducer } from '@/core/store';
import type { Topic } from '@/state/topic';
import { laterId } from '@/utils/ids';
import { withItem } from '@/utils/lists';
import { indexBy, keepEqual, mergeRecord, withEntry, withoutEntry } from '@/utils/records';
import type { Channel, ChannelState, ChannelTag } from './types';

const initialState: ChannelState = {
  channels: [],
  channelsMap: {},
  trendingChannels: [],
  trendingChannelsMap: {},
  channelTags: {},
  justJoinedChannelsMap: {},
  promotedItemHideMap: {},
};

const idOf = (channel: Channel) => channel.channel_id;

/** An answer may be older than the user's last look. */
const mergeChannel = (held: Channel | undefined, channel: Channel) =>
  mergeRecord(held, {
    ...channel,
    last_topic_read_id: laterId(held?.last_topic_read_id, channel.last_topic_read_id),
    last_message_read_id: laterId(held?.last_message_read_id, channel.last_message_read_id),
  });

function takeJoined(state: ChannelState, { channels }: { channels?: readonly Channel[] }) {
  if (!channels) return undefined;
  const records = channels.map((one) => mergeChannel(state.channelsMap[idOf(one)], one));
  return mergeRecord(state, { channels: channels.map(idOf), channelsMap: indexBy(records, idOf) });
}

function join(state: ChannelState, channel: Channel, place?: number): ChannelState {
  const id = idOf(channel);
  const channels = state.channels.filter((other) => other !== id);
  channels.splice(place ?? (state.channelsMap[id] ? state.channels.indexOf(id) : Infinity), 0, id);
  return {
    ...state,
    channels: keepEqual(state.channels, channels),
    channelsMap: withEntry(state.channelsMap, id, mergeChannel(state.channelsMap[id], channel)),
  };
}

const leave = (state: ChannelState, { channel }: { channel: Channel }) =>
  state.channelsMap[idOf(channel)] && {
    channels: state.channels.filter((id) => id !== idOf(channel)),
    channelsMap: withoutEntry(state.channelsMap, idOf(channel)),
    justJoinedChannelsMap: withoutEntry(state.justJoinedChannelsMap, idOf(channel)),
  };

const update: Change<ChannelState, 'channel/UPDATE_CHANNEL_COMPLETED'> = (state, { channel }) => {
  const held = state.channelsMap[idOf(channel)];
  return (
    held && { channelsMap: withEntry(state.channelsMap, idOf(held), mergeChannel(held, channel)) }
  );
};

type Mark = [
  channelId: string,
  field: Extract<keyof Channel, `last_${string}`>,
  id: string | null | undefined,
];

const moveForward = ({ channelsMap }: ChannelState, marks: readonly Mark[]) => ({
  channelsMap: marks.reduce((map, [channelId, field, id]) => {
    const held = map[channelId];
    if (!held) return map;
    return withEntry(map, channelId, mergeRecord(held, { [field]: laterId(held[field], id) }));
  }, channelsMap),
});

const takeNewTopics = (state: ChannelState, topics: readonly Topic[]) =>
  moveForward(
    state,
    topics.flatMap(({ channel_id, topic_id, hidden, deleted }): Mark[] =>
      hidden || deleted ? [] : [[channel_id, 'last_topic_id', topic_id]],
    ),
  );

/** A list that is not loaded stays so: one tag would pass for all. */
function changeTags(
  { channelTags }: ChannelState,
  channelId: string,
  change: (tags: readonly ChannelTag[]) => readonly ChannelTag[],
) {
  const tags = channelTags[channelId];
  return tags && { channelTags: withEntry(channelTags, channelId, change(tags)) };
}

const putTag = (state: ChannelState, { tag, oldTag }: { tag: ChannelTag; oldTag?: string }) =>
  changeTags(state, tag.channel_id, (tags) =>
    withItem(tags, tag, (held) => held.tag === (oldTag ?? tag.tag)),
  );

export const reducer = createReducer(initialState, {
  'bootstrap/INITIALIZE_APP_COMPLETED': takeJoined,
  'bootstrap/REFRESH_APP_COMPLETED': takeJoined,
  'channel/MY_CHANNELS_COMPLETED': takeJoined,
  'channel/CREATE_CHANNEL_COMPLETED': (state, { channel }) => join(state, channel),
  'channel/JOIN_CHANNEL_COMPLETED': (state, { channel, displayOrder }) => ({
    ...join(state, channel, displayOrder),
    justJoinedChannelsMap: withEntry<true>(state.justJoinedChannelsMap, idOf(channel), true),
  }),
  'channel/JOIN_MULTIPLE_CHANNELS_COMPLETED': (state, { channels }) =>
    channels.reduce((joined, channel) => join(joined, channel), state),
  'channel/LEAVE_CHANNEL_COMPLETED': leave,
  'channel/DELETE_CHANNEL_COMPLETED': (state, action) => ({
    ...leave(state, action),
    trendingChannels: state.trendingChannels.filter((id) => id !== idOf(action.channel)),
    trendingChannelsMap: withoutEntry(state.trendingChannelsMap, idOf(action.channel)),
    channelTags: withoutEntry(state.channelTags, idOf(action.channel)),
  }),
  'channel/UPDATE_CHANNEL_COMPLETED': update,
  'channel/UPDATE_CHANNEL_FAVORITE_COMPLETED': update,
  'channel/GET_TRENDING_CHANNELS_COMPLETED': (state, { channels }) =>
    mergeRecord(state, {
      trendingChannels: channels.map(idOf),
      trendingChannelsMap: { ...state.trendingChannelsMap, ...indexBy(channels, idOf) },
    }),

  'channel/NEW_MESSAGE_RECEIVED_IN_CHANNEL': (state, { messagesData }) =>
    moveForward(
      state,
      messagesData.map(({ channel, message }) => [channel, 'last_message_id', message.message_id]),
    ),
  'channel/BATCH_NEW_TOPIC_RECEIVED_IN_CHANNEL': (state, { topics }) =>
    takeNewTopics(state, topics),
  'channel/NEW_TOPIC_RECEIVED_IN_CHANNEL': (state, { topic }) => takeNewTopics(state, [topic]),
  'topic/CREATE_TOPIC_COMPLETED': (state, { topic }) => takeNewTopics(state, [topic]),
  'readReceipt/SEND_READ_RECEIPT': (state, { parentType, parentId, messageId, topicId }) =>
    parentType === 'channel'
      ? moveForward(state, [
          [parentId, 'last_message_read_id', messageId],
          [parentId, 'last_topic_read_id', topicId],
        ])
      : undefined,

  'channel/GET_CHANNEL_TAGS_COMPLETED': (state, { channelId, channelTags }) => ({
    channelTags: mergeRecord(state.channelTags, { [channelId]: channelTags }),
  }),
  'channel/GET_METADATA_FOR_ALL_CHANNELS_COMPLETED': (state, { channelTags }) => ({
    channelTags: mergeRecord(state.channelTags, channelTags),
  }),
  'channel/CREATE_CHANNEL_TAG_COMPLETED': putTag,
  'channel/UPDATE_CHANNEL_TAG_COMPLETED': putTag,
  'channel/DELETE_CHANNEL_TAG_COMPLETED': (state, { channelId, tag }) =>
    changeTags(state, channelId, (tags) => tags.filter((held) => held.tag !== tag.tag)),

  'channel/HIDE_PROMOTED_ITEM': ({ promotedItemHideMap }, { itemKey }) => ({
    promotedItemHideMap: withEntry<true>(promotedItemHideMap, itemKey, true),
  }),
  'channel/CLEAR_JUST_JOINED_CHANNELS_MAP': () => ({
    justJoinedChannelsMap: initialState.justJoinedChannelsMap,
  }),
});
