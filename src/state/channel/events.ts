import { storeAction } from '@/core/store';
import type { Topic } from '@/state/topic';
import type { Channel, ChannelMessage } from './types';

export const createChannelReceived = (channel: Channel) =>
  storeAction({ type: 'channel/CREATE_CHANNEL_COMPLETED', channel });

export const joinChannelReceived = (channel: Channel) =>
  storeAction({ type: 'channel/JOIN_CHANNEL_COMPLETED', channel });

export const leftChannelReceived = (channel: Channel) =>
  storeAction({ type: 'channel/LEAVE_CHANNEL_COMPLETED', channel });

export const channelUpdatedReceived = (channel: Channel) =>
  storeAction({ type: 'channel/UPDATE_CHANNEL_COMPLETED', channel });

export const channelDeletedReceived = (channel: Channel) =>
  storeAction({ type: 'channel/DELETE_CHANNEL_COMPLETED', channel });

export const topicUpdatedReceivedInChannel = (channel: string, topic: Topic) =>
  storeAction({ type: 'channel/TOPIC_UPDATE_RECEIVED_IN_CHANNEL', channel, topic });

export const topicDeletedReceivedInChannel = (channel: string, topic: Topic) =>
  storeAction({ type: 'channel/TOPIC_DELETE_RECEIVED_IN_CHANNEL', channel, topic });

export const topicPushedReceivedInChannel = (channel: string, topic: Topic) =>
  storeAction({ type: 'channel/TOPIC_PUSHED_RECEIVED_IN_CHANNEL', channel, topic });

export const newTopicReceivedInChannel = (channel: string, topic: Topic) =>
  storeAction({ type: 'channel/NEW_TOPIC_RECEIVED_IN_CHANNEL', channel, topic });

export const batchNewTopicReceivedInChannel = (topics: readonly Topic[]) =>
  storeAction({ type: 'channel/BATCH_NEW_TOPIC_RECEIVED_IN_CHANNEL', topics });

export const batchNewMessageReceivedInChannel = (messagesData: readonly ChannelMessage[]) =>
  storeAction({ type: 'channel/NEW_MESSAGE_RECEIVED_IN_CHANNEL', messagesData });
