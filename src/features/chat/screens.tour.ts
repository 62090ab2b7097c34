import { conversationOf } from '@/features/direct_messages/screens.tour';
import type { Demo, TourSamples } from '@/navigation';
import type { DmType } from '@/state/dm';
import { loadTopics } from '@/state/topic';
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

const topicAbout = (words: string) => async (demo: Demo) => {
  const { channelId } = mentionInTopic(demo);
  await demo.dispatch(loadTopics(channelId ?? ''));
  const topics = Object.values(demo.getState().topic.topicsMap);
  const topic = topics.find(({ title }) => title.includes(words));
  return { chatType: 'topic' as const, parentId: topic?.topic_id ?? '', channelId };
};

export const chatSamples = {
  ChatScreen: {
    single: conversation('single'),
    group: conversation('group'),
    topic: mentionInTopic,
    'topic with a video': topicAbout('highlight.mp4'),
    'topic with an article': topicAbout('why-targets'),
  },
  CreatePollModal: conversation('group'),
} satisfies TourSamples<typeof chatScreens>;
