import { conversationOf } from '@/features/direct_messages/screens.tour';
import type { Demo, TourSamples } from '@/navigation';
import type { DmType } from '@/state/dm';
import type { chatScreens } from './screens';

const conversation = (type: DmType) => async (demo: Demo) => ({
  chatType: 'dm' as const,
  parentId: (await conversationOf(type)(demo)).dmId,
});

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
  CreatePollModal: conversation('group'),
} satisfies TourSamples<typeof chatScreens>;
