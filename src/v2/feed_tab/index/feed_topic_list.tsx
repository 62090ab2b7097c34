import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { getMyFeedTopicsData } from '@/state/topic';
import type { FeedFilter } from '@/ui/buttons';
import { EmptyView, FailedView, LoadingView } from '@/ui/feedback';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { SuggestedChannelsSection } from '../channels/suggested_channels_section';
import { TopicList } from '../list/topic_list';
import { HEADER_ROOM } from './sliding_header';
import { useFeedTopics } from './use_feed_topics';

interface FeedTopicListProps
  extends Pick<ComponentProps<typeof TopicList>, 'scrollRef' | 'onScroll'> {
  channelFilter: FeedFilter;
}

/** The topics of all channels that the user has joined. */
export function FeedTopicList({ channelFilter, ...scrolling }: FeedTopicListProps) {
  const { loading, hasFailed, isPullingToRefresh, pull, retry } = useFeedTopics();
  const feed = useAppSelector(getMyFeedTopicsData);
  const hasChannels = useAppSelector(({ channel }) => channel.channels.length > 0);
  const own = channelFilter === 'trending' ? feed.trendingTopics : feed.latestTopics;
  // Suggestions stay as they were loaded, also when their channel has been joined since.
  const topics = [...new Set([...own, ...feed.trendingOtherTopics])];

  // What the reader had stays in sight while it is fetched anew.
  if (topics.length === 0 && loading) return <LoadingView />;
  if (topics.length === 0 && hasFailed) return <FailedView onRetry={retry} />;
  return (
    <TopicList
      {...scrolling}
      contentPaddingTop={HEADER_ROOM}
      empty={
        <EmptyView
          icon="newspaper-outline"
          message="What people post in your channels will show here."
          title="Nothing has been posted yet"
        />
      }
      footer={
        topics.length > 0 ? (
          <>
            {hasChannels && <CaughtUp />}
            <SuggestedChannelsSection />
          </>
        ) : null
      }
      isPullingToRefresh={isPullingToRefresh}
      isShowChannelFrom
      key={channelFilter}
      onPullToRefresh={pull}
      topics={topics}
    />
  );
}

function CaughtUp() {
  const styles = themed.useThemedStyles();
  return (
    <View style={styles.end}>
      <AppText style={styles.caughtUp}>You're all caught up! 🎉</AppText>
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  end: { marginTop: 40, borderBottomWidth: 1, borderColor: theme.gray400 },
  caughtUp: {
    ...Fonts.Styles.Subhead,
    paddingVertical: 10,
    textAlign: 'center',
    color: theme.gray100,
  },
}));
