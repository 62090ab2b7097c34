import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { getChannel, getTrendingChannels, watchChannel } from '@/state/channel';
import { getTopicsData } from '@/state/topic';
import type { FeedFilter } from '@/ui/buttons';
import { EmptyView, FailedView, RetryNotice } from '@/ui/feedback';
import { useLoadWhenMissing } from '@/ui/hooks';
import { CenteredLoader, ChannelLoadingView } from '@/ui/loading';
import { createThemedStyleSheet } from '@/ui/theme';
import { usePromotions } from '../list/promotions';
import { TopicList } from '../list/topic_list';
import { useChannelReceipts } from '../list/use_channel_receipts';
import { useSortToast } from '../sort_toast';
import { ChannelHeader } from './channel_header';
import { HiddenChip } from './hidden_chip';
import { JOIN_BANNER_HEIGHT, JoinBanner } from './join_banner';
import { NewTopicButton } from './new_topic_button';
import { useCardGround } from './use_card_ground';
import { useChannelTopics } from './use_channel_topics';

/** One channel's topics: the hottest or the newest first, or for moderators the hidden ones. */
export function ChannelScreen({ channelId }: { channelId: string }) {
  const styles = themed.useThemedStyles();
  useCardGround('feedChannelTranslate');
  const dispatch = useAppDispatch();
  useFocusEffect(useCallback(() => dispatch(watchChannel(channelId)), [channelId, dispatch]));
  const channel = useAppSelector((state) => getChannel(state, channelId));
  // A link may lead to a channel that none of the loaded lists has.
  useLoadWhenMissing('trending_channels', (dispatch) => dispatch(getTrendingChannels()), !channel);
  const [order, setOrder] = useState<FeedFilter>(
    channel?.sort_order === 'trending' ? 'trending' : 'latest',
  );
  const [isHiddenShown, setIsHiddenShown] = useState(false);
  const lists = useAppSelector((state) => getTopicsData(state, channelId));
  const isMember = useAppSelector((state) => !!state.channel.channelsMap[channelId]);
  const hasJustJoined = useAppSelector((state) => !!state.channel.justJoinedChannelsMap[channelId]);
  const { status, retry, isPullingToRefresh, pull, pageStatus, loadMore } =
    useChannelTopics(channelId);

  const withPromotions = usePromotions(channelId);
  const noteSeen = useChannelReceipts(channelId);
  const { length: count } = lists.latestTopics;
  const noteNewest = useEffectEvent(() => noteSeen(lists.latestTopics));
  useEffect(() => {
    if (count > 0) noteNewest();
  }, [count]);

  const showSortToast = useSortToast();
  function sort(filter: FeedFilter) {
    setOrder(filter);
    setIsHiddenShown(false);
    showSortToast(filter);
  }

  function showHidden() {
    setIsHiddenShown(true);
    showSortToast('private');
  }

  const hasBanner = !isMember || hasJustJoined;
  const pages = order === 'latest' && !isHiddenShown;
  const open = order === 'trending' ? lists.trendingTopics : lists.latestTopics;
  const topics = isHiddenShown ? lists.privateTopics : open;

  function renderTopics() {
    if (topics.length === 0 && status === 'loading') return <ChannelLoadingView />;
    if (topics.length === 0 && status === 'failed') return <FailedView onRetry={retry} />;
    return (
      <TopicList
        channelId={channelId}
        contentPaddingTop={hasBanner ? JOIN_BANNER_HEIGHT : 0}
        empty={
          <EmptyView
            icon="chatbubbles-outline"
            title={isHiddenShown ? 'No topic is hidden' : 'No topics yet'}
          />
        }
        footer={pages ? <PageFooter onRetry={loadMore} status={pageStatus} /> : null}
        isPullingToRefresh={isPullingToRefresh}
        key={isHiddenShown ? 'private' : order}
        onEndReached={pages && pageStatus !== 'failed' ? loadMore : undefined}
        onPullToRefresh={pull}
        topics={isHiddenShown ? topics : withPromotions(topics)}
      />
    );
  }

  return (
    <View style={styles.screen}>
      <ChannelHeader
        channelId={channelId}
        onShowHidden={isHiddenShown ? undefined : showHidden}
        onSort={sort}
        order={order}
      />
      {isHiddenShown && <HiddenChip onClose={() => setIsHiddenShown(false)} />}
      <View style={styles.body}>
        {renderTopics()}
        {hasBanner && <JoinBanner channelId={channelId} />}
        {isMember && <NewTopicButton channelId={channelId} />}
      </View>
    </View>
  );
}

interface PageFooterProps {
  status: ReturnType<typeof useChannelTopics>['pageStatus'];
  onRetry: () => void;
}

function PageFooter({ status, onRetry }: PageFooterProps) {
  const styles = themed.useThemedStyles();
  if (status === 'failed')
    return <RetryNotice onPress={onRetry} text="Older topics didn’t load. Try again" />;
  return <View style={styles.page}>{status === 'loading' && <CenteredLoader />}</View>;
}

const themed = createThemedStyleSheet((theme) => ({
  screen: { flex: 1, backgroundColor: theme.backgroundBase },
  body: { flex: 1 },
  page: { height: 48 },
}));
