import { createSelector, weakMapMemoize } from 'reselect';
import type { RootState } from '@/core/store';
import type { ById } from '@/utils/records';
import { sameList } from '@/utils/selectors';
import { TOPIC_CONSTANTS, type Topic, type TopicState } from './types';

export { getMatchingTagForTopic } from '@/state/channel/selectors';

/** The records of one of the slice's lists: the same list until one of them changes. */
const selectRecords = <Args extends unknown[]>(
  getIds: (slice: TopicState, ...args: Args) => readonly string[] | undefined,
) => {
  const lookUp = weakMapMemoize((topicsMap: ById<Topic>, ids: readonly string[] = []) =>
    sameList(ids.flatMap((id) => topicsMap[id] ?? [])),
  );
  return ({ topic }: RootState, ...args: Args) => lookUp(topic.topicsMap, getIds(topic, ...args));
};

const standing = (topics: readonly Topic[]) => topics.filter((topic) => !topic.deleted);

/** The views of a channel. Hottest is the pinned topics, the trending ones, then the rest. */
export const getTopicsData = createSelector(
  selectRecords((slice, channelId: string) => slice.topics[channelId]),
  selectRecords((slice, channelId: string) => slice.trendingChannelTopics[channelId]),
  (loaded, trending) => {
    const open = standing(loaded).filter((topic) => !topic.hidden);
    const pinned = open.filter((topic) => topic.pinned);
    const latest = open.filter((topic) => !topic.pinned);
    return {
      pinnedTopics: pinned,
      privateTopics: standing(loaded).filter((topic) => topic.hidden),
      trendingTopics: [...new Set([...pinned, ...standing(trending), ...latest])],
      latestTopics: [...pinned, ...latest],
    };
  },
);

export const getMyFeedTopicsData = createSelector(
  selectRecords((slice) => slice.trendingTopics),
  selectRecords((slice) => slice.trendingOtherTopics),
  selectRecords((slice) => slice.latestTopics),
  (trending, others, latest) => ({
    trendingTopics: standing(trending),
    trendingOtherTopics: standing(others).filter((topic) => !trending.includes(topic)),
    latestTopics: standing(latest),
  }),
);

interface MediaEmbed {
  data?: { podcast?: { name?: string } };
  youtube?: { channel?: string };
}

const SOURCE_NAMES: ById<(embed: MediaEmbed) => string | undefined> = {
  [TOPIC_CONSTANTS.podcastChannelId]: (embed) => embed.data?.podcast?.name,
  [TOPIC_CONSTANTS.videoChannelId]: (embed) => embed.youtube?.channel,
};

/** Who has made a podcast or a video, as a key to count by. */
export function getTopicSource(topic: Pick<Topic, 'channel_id' | 'title_map'>): string | null {
  const [embed] = Object.values(topic.title_map ?? {});
  const name = embed && SOURCE_NAMES[topic.channel_id]?.(embed as MediaEmbed);
  return name?.replace(/\s/g, '').toLowerCase() || null;
}

/** The topic that was made of that address. */
export const findTopicOfLink = ({ topic }: Pick<RootState, 'topic'>, address: string) =>
  Object.values(topic.topicsMap).find(({ title_map }) =>
    Object.values(title_map ?? {}).some((embed) => embed?.data?.url === address),
  );
