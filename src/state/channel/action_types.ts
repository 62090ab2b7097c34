/*
 * Declares the channel slice of the store's state and the payload of each channel action listed
 * here. It holds types only and adds nothing at run time; the store's interfaces take these
 * entries in by declaration merging.
 */
import type { Failure } from '@/core/api';
import type { RoleState } from '@/state/role';
import type { Topic } from '@/state/topic';
import type {
  Channel,
  ChannelEdit,
  ChannelMessage,
  ChannelState,
  ChannelTag,
  NewChannel,
} from './types';

interface TopicEvent {
  /** The channel's id. */
  channel: string;
  /**
   * The whole topic, even for a deletion, so that one shape serves all four single-topic events.
   */
  topic: Topic;
}

/**
 * The imports above make this file a module, so this block extends the store's interfaces instead
 * of declaring a new module. Repeating a key with a different type is a compile error.
 */
declare module '@/core/store/types' {
  interface RootState {
    channel: ChannelState;
  }
  // Payloads carry what a reducer could not work out from the answer alone. The failures of loads
  // for one channel or parent keep its id, and a tag update brings oldTag, since a renamed tag no
  // longer says which entry it replaces. Deleting a tag starts with its string but completes with
  // the full ChannelTag. `object` stands where an action needs no further fields.
  interface ActionPayloads {
    'channel/SELECT_CHANNEL': { channelType: string; channelId: string };
    'channel/HIDE_PROMOTED_ITEM': { itemKey: string };
    'channel/CLEAR_JUST_JOINED_CHANNELS_MAP': object;

    'channel/NEW_MESSAGE_RECEIVED_IN_CHANNEL': { messagesData: readonly ChannelMessage[] };
    'channel/BATCH_NEW_TOPIC_RECEIVED_IN_CHANNEL': { topics: readonly Topic[] };
    'channel/NEW_TOPIC_RECEIVED_IN_CHANNEL': TopicEvent;
    'channel/TOPIC_UPDATE_RECEIVED_IN_CHANNEL': TopicEvent;
    'channel/TOPIC_DELETE_RECEIVED_IN_CHANNEL': TopicEvent;
    'channel/TOPIC_PUSHED_RECEIVED_IN_CHANNEL': TopicEvent;

    'channel/GET_CHANNEL_TAGS_COMPLETED': { channelId: string; channelTags: readonly ChannelTag[] };
    'channel/GET_CHANNEL_TAGS_ERRORS': Failure & { channelId: string };
    'channel/GET_METADATA_FOR_ALL_CHANNELS_COMPLETED': RoleState &
      Pick<ChannelState, 'channelTags'>;
    'channel/CREATE_CHANNEL_TAG': object;
    'channel/CREATE_CHANNEL_TAG_COMPLETED': { tag: ChannelTag };
    'channel/UPDATE_CHANNEL_TAG': object;
    'channel/UPDATE_CHANNEL_TAG_COMPLETED': { tag: ChannelTag; oldTag: string };
    'channel/DELETE_CHANNEL_TAG': { channelId: string; tag: string };
    'channel/DELETE_CHANNEL_TAG_COMPLETED': { channelId: string; tag: ChannelTag };

    'channel/CREATE_CHANNEL': { channelParams: NewChannel };
    'channel/CREATE_CHANNEL_COMPLETED': { channel: Channel };
    'channel/UPDATE_CHANNEL': { channel: ChannelEdit };
    'channel/UPDATE_CHANNEL_COMPLETED': { channel: Channel };
    'channel/UPDATE_CHANNEL_FAVORITE_COMPLETED': { channel: Channel };
    'channel/DELETE_CHANNEL_COMPLETED': { channel: Channel };

    'channel/JOIN_CHANNEL_COMPLETED': { channel: Channel; displayOrder?: number };
    'channel/JOIN_MULTIPLE_CHANNELS': { channelIds: readonly string[] };
    'channel/JOIN_MULTIPLE_CHANNELS_COMPLETED': { channels: readonly Channel[] };
    'channel/LEAVE_CHANNEL_COMPLETED': { channel: Channel };
    'channel/MY_CHANNELS': object;
    'channel/MY_CHANNELS_COMPLETED': { channels: readonly Channel[] };
    'channel/GET_TRENDING_CHANNELS_COMPLETED': { channels: readonly Channel[] };
    'channel/GET_CHANNELS_BY_PARENT': { parentId: string };
    'channel/GET_CHANNELS_BY_PARENT_COMPLETED': { parentId: string; channels: readonly Channel[] };
    'channel/GET_CHANNELS_BY_PARENT_ERRORS': Failure & { parentId: string };
  }
}
