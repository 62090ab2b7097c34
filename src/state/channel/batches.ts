/**
 * Public channels are busy. Their new topics and messages wait here, and reach the store only when
 * somebody may see them: while the channel is on screen, and when the drawer opens.
 */
import { messageStream } from '@/core/message_bus';
import { type AppDispatch, noteLiveChange, type Operation } from '@/core/store';
import type { Comment } from '@/state/comment';
import { isAuthorHidden } from '@/state/local_data';
import { getPermissions } from '@/state/role';
import type { Topic } from '@/state/topic';
import { withMessage } from '@/state/topic/merge';
import { batchNewMessageReceivedInChannel, batchNewTopicReceivedInChannel } from './events';
import type { ChannelMessage } from './types';

/** Channel id → what waits, by a key of its own and in the order of arrival. */
class Batches<Item> extends Map<string, Map<string, Item>> {
  /** What waited under that key gives way. */
  add(channelId: string, key: string, item: Item): void {
    const batch = this.get(channelId) ?? new Map<string, Item>();
    batch.delete(key);
    this.set(channelId, batch.set(key, item));
  }

  /** Of all channels if none is named. */
  take(channelId?: string): Item[] {
    return (channelId ? [channelId] : [...this.keys()]).flatMap((id) => {
      const items = [...(this.get(id)?.values() ?? [])];
      this.delete(id);
      return items;
    });
  }
}

const messages = new Batches<ChannelMessage>();
const topics = new Batches<Topic>();
/** Those whose pages are in front: in a wide window there may be one in each half. */
const watched: string[] = [];

function flush(dispatch: AppDispatch, channelId?: string): void {
  const messagesData = messages.take(channelId);
  if (messagesData.length > 0)
    dispatch(noteLiveChange(batchNewMessageReceivedInChannel(messagesData)));
  const newTopics = topics.take(channelId);
  if (newTopics.length > 0) dispatch(noteLiveChange(batchNewTopicReceivedInChannel(newTopics)));
}

/** The store knows nothing yet of a topic that waits, and would miss what happens to it. */
export function changeWaitingTopic(
  channelId: string,
  topicId: string,
  change: (topic: Topic) => Topic,
): void {
  const batch = topics.get(channelId);
  const waiting = batch?.get(topicId);
  if (waiting) batch?.set(topicId, change(waiting));
}

export const batchTopic =
  (channelId: string, topic: Topic): Operation<void> =>
  (dispatch) => {
    topics.add(channelId, topic.topic_id, topic);
    if (watched.includes(channelId)) flush(dispatch, channelId);
  };

/** Of each topic only the user's latest message waits, and the latest of anybody else. */
export const batchMessage =
  (channel: string, message: Comment): Operation<void> =>
  (dispatch, getState) => {
    const state = getState();
    if (isAuthorHidden(state, message.author_id, getPermissions(state, channel))) return;
    const isSelfMessage = message.author_id === state.auth.user?.user_id;
    const entry = { channel, message, isSelfMessage };
    messages.add(channel, `${message.parent_id} ${isSelfMessage}`, entry);
    changeWaitingTopic(channel, message.parent_id, (topic) => withMessage(topic, entry));
    if (watched.includes(channel)) flush(dispatch, channel);
  };

/** For a channel's page as it comes to the front. The function that it gives is for when it no longer is. */
export const watchChannel =
  (channelId: string): Operation<() => void> =>
  (dispatch) => {
    watched.push(channelId);
    flush(dispatch, channelId);
    return () => void watched.splice(watched.indexOf(channelId), 1);
  };

/** Hands all over when the drawer opens. The function that it gives drops what still waits. */
export const deliverChannelBatches = (): Operation<() => void> => (dispatch) => {
  const subscription = messageStream.subscribe(({ type, action }) => {
    if (type === 'drawer_menu' && action === 'opening_left_panel') flush(dispatch);
  });
  return () => {
    subscription.dispose();
    messages.clear();
    topics.clear();
  };
};
