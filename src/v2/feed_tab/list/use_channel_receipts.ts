import { useAppStore } from '@/core/store';
import { createReceipt } from '@/state/read_receipt';
import { isGreaterThan, laterId } from '@/utils/ids';

/**
 * Tells the server how far a member has looked through a channel. The newest topic covers all that
 * are older, so a mark is sent only when it moves forward.
 */
export function useChannelReceipts(channelId: string | undefined) {
  const store = useAppStore();
  return (topics: readonly { topic_id?: string }[]) => {
    const channel = store.getState().channel.channelsMap[channelId ?? ''];
    if (!channel?.last_message_read_id) return;
    const newest = topics.reduce(
      (one: string | null | undefined, { topic_id: id }) => laterId(one, id),
      channel.last_topic_read_id,
    );
    if (!isGreaterThan(newest, channel.last_topic_read_id)) return;
    const { channel_id: id, last_message_read_id: messageId } = channel;
    store.dispatch(createReceipt('channel', id, messageId, null, newest));
  };
}
