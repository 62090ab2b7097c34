import { defaultWithEmptyObject, type RootState } from '@/core/store';
import type { Channel, ChannelTag } from './types';

type Id = string | null | undefined;

/** Among the joined channels, else the trending ones, else those offered to newcomers. */
export const getChannel = ({ channel, onboarding }: RootState, id: Id): Channel | undefined =>
  id
    ? (channel.channelsMap[id] ?? channel.trendingChannelsMap[id] ?? onboarding.channelsMap[id])
    : undefined;

export const getMatchingTagForTopic = (state: RootState, channelId: Id, tag: Id) =>
  state.channel.channelTags[channelId ?? '']?.find((held) => held.tag === tag);

/** The same, but an empty record where the channel has no tags at all. */
export const getChannelTag = (state: RootState, channelId: Id, tag: Id) =>
  state.channel.channelTags[channelId ?? '']?.length
    ? getMatchingTagForTopic(state, channelId, tag)
    : defaultWithEmptyObject<Partial<ChannelTag>>(undefined);
