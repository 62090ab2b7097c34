import { conversationOf } from '@/features/direct_messages/screens.tour';
import type { Demo, TourSamples } from '@/navigation';
import type { DmType } from '@/state/dm';
import { loadTopics } from '@/state/topic';
import type { chatScreens } from './screens';

const conversation = (type: DmType) => async (demo: Demo) => ({
  chatType: 'dm' as const,
  parentId: (await conversationOf(type)(demo)).dmId,
});

/** A topic of the demo user's football channel, by some words of its title. */
export async function findTopic({ dispatch, getState }: Demo, words: string) {
  const channel = Object.values(getState().channel.channelsMap).find(
    ({ name }) => name === 'Football',
  );
  await dispatch(loadTopics(channel?.channel_id ?? ''));
  const topic = Object.values(getState().topic.topicsMap).find(({ title }) =>
    title.includes(words),
  );
  if (!topic) throw new Error(`No topic is about "${words}"`);
  return { topic, channel };
}

const topicAbout = (words: string) => async (demo: Demo) => {
  const { topic } = await findTopic(demo, words);
  return { chatType: 'topic' as const, parentId: topic.topic_id, channelId: topic.channel_id };
};

export const chatSamples = {
  ChatScreen: {
    single: conversation('single'),
    group: conversation('group'),
    topic: topicAbout('on a tear'),
    'topic with a video': topicAbout('highlight.mp4'),
    'topic with an article': topicAbout('why-targets'),
  },
  CreatePollModal: conversation('group'),
} satisfies TourSamples<typeof chatScreens>;
