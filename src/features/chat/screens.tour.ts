import type { Demo, TourSamples } from '@/navigation';
import { listDms } from '@/state/dm';
import type { chatScreens } from './screens';

const conversation =
  (type: string) =>
  async ({ dispatch, getState }: Demo) => {
    await dispatch(listDms());
    const dm = Object.values(getState().dm.dmsMap).find((one) => one.dm_type === type);
    return { chatType: 'dm' as const, parentId: dm?.dm_id ?? '' };
  };

function mentionInTopic({ getState }: Demo) {
  const message = getState().inbox.unreadMentions.find((one) => one.metadata.channel_id)?.metadata;
  return {
    chatType: 'topic' as const,
    parentId: message?.parent_id ?? '',
    channelId: message?.channel_id,
    messageId: message?.message_id,
  };
}

export const chatSamples = {
  ChatScreen: {
    single: conversation('single'),
    group: conversation('group'),
    topic: mentionInTopic,
  },
} satisfies TourSamples<typeof chatScreens>;
