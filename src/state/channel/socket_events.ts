import { messageStream } from '@/core/message_bus';
import type { SocketEvents } from '@/core/realtime';
import { noted, noteLiveChange, type Operation, type StoreAction } from '@/core/store';
import type { Topic } from '@/state/topic';
import { mergeTopic } from '@/state/topic/merge';
import { batchMessage, batchTopic, changeWaitingTopic } from './batches';
import * as events from './events';
import { hasMetadata, loadChannelMeta } from './metadata';
import type { Channel } from './types';

declare module '@/core/message_bus/message_stream' {
  interface BusEvents {
    channel: { joined: { channelId: string } };
  }
}

const topicChange =
  (received: (channelId: string, topic: Topic) => StoreAction, marks?: Partial<Topic>) =>
  (channelId: string, topic: Topic) => {
    const changed = { ...topic, ...marks };
    changeWaitingTopic(channelId, topic.topic_id, (waiting) => mergeTopic(waiting, changed));
    return noteLiveChange(received(channelId, topic));
  };

/** Tags or roles have changed. What is not held is asked for when it is needed. */
const metadataUpdated =
  (channelId: string): Operation<unknown> =>
  (dispatch, getState) =>
    hasMetadata(getState(), channelId) && dispatch(loadChannelMeta(channelId));

/** What happened before is never heard: whoever shows the channel loads it again. */
const joined = (channelId: string): Operation<void> => {
  return () => messageStream.onNext({ type: 'channel', action: 'joined', channelId });
};

export const channelSocketEvents: SocketEvents = {
  user: {
    channel_created: noted(events.createChannelReceived),
    channel_joined: noted(events.joinChannelReceived),
    channel_left: noted(events.leftChannelReceived),
    // The user's own star and read marks.
    channel_updated: noted(events.channelUpdatedReceived),
  },
  inChannel: {
    topic_joined: joined,
    topic_created: batchTopic,
    message_created: batchMessage,
    topic_updated: topicChange(events.topicUpdatedReceivedInChannel),
    topic_pushed: topicChange(events.topicPushedReceivedInChannel),
    topic_deleted: topicChange(events.topicDeletedReceivedInChannel, { deleted: true }),
    channel_updated: noted((_id: string, channel: Channel) =>
      events.channelUpdatedReceived(channel),
    ),
    channel_deleted: noted((_id: string, channel: Channel) =>
      events.channelDeletedReceived(channel),
    ),
    metadata_updated: metadataUpdated,
  },
};
