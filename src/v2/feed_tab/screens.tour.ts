/*
 * Supplies sample parameters for the feed tab's screens, so that each can be opened with demo
 * data. A sample is a function of the demo session, or a table of named ones where a screen has
 * several states. Channels are found by name among those in the store, and topics through
 * findTopic.
 */
import { findTopic } from '@/features/chat/screens.tour';
import type { Demo, TourSamples } from '@/navigation';
import { CHANNEL_ID, getChannelMeta } from '@/state/channel';
import type { FeedTabScreensInterface } from './screens';

/** One of the channels that the demo user has joined. */
const channelNamed =
  (name: string) =>
  ({ getState }: Demo) => {
    // The name must belong to a channel already in the store: nothing is loaded here, and an
    // unknown name throws.
    const channels = Object.values(getState().channel.channelsMap);
    return { channelId: channels.find((channel) => channel.name === name)!.channel_id };
  };

/** The same with its tags, as its page hands them on. */
const ofChannel = (name: string) => async (demo: Demo) => {
  const { channelId } = channelNamed(name)(demo);
  // Awaited before the tags are read, so that the state below is the one after loading.
  await demo.dispatch(getChannelMeta(channelId));
  return { channelId, channelTags: demo.getState().channel.channelTags[channelId] };
};

export const feedSamples = {
  EditTopicScreen: async (demo) => ({ topic: (await findTopic(demo, 'on a tear')).topic }),
  TagPlayerScreen: async (demo) => {
    const { topic } = await findTopic(demo, 'on a tear');
    return { topicId: topic.topic_id, channelId: topic.channel_id, sport: 'nfl' };
  },
  TopicTypeScreen: ofChannel('Football'),
  CreateTopicScreen: {
    tagged: ofChannel('Football'),
    plain: channelNamed('Sunday mornings'),
  },
  ManageChannelsScreen: () => ({}),
  AllChannelNotificationsScreen: () => undefined,
  ChannelNotificationsScreen: channelNamed('Football'),
  ChannelEditScreen: channelNamed('Trade talk'),
  ChannelScreen: {
    moderated: channelNamed('Football'),
    joined: channelNamed('Sunday mornings'),
    // Given by its id, since a lookup by name finds only channels in the store.
    foreign: () => ({ channelId: CHANNEL_ID.NBA }),
  },
} satisfies Omit<TourSamples<(typeof FeedTabScreensInterface)[number]>, 'ChatScreen'>;
