/*
 * Shows topics and promoted entries in one recycling list with pull to refresh. The topics go
 * through useStrip first, and its result is what the list draws, so an entry is either a topic or
 * an object with a promoted key, and each callback here tells them apart by that key. What comes
 * into view goes two ways: to the channel's read receipts, and into a flag that tells promoted
 * slots whether the strip is out of sight.
 */
import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import { type ReactElement, type Ref, useState } from 'react';
import { Platform, RefreshControl } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useHeldPlace } from '@/ui/hooks';
import { useAppTheme } from '@/ui/theme';
import { PromotedItemSlot, STRIP, type TopicEntry, useStrip } from './promotions';
import { readTopic } from './read_topic';
import { TopicListItem } from './topic_list_item';
import { useChannelReceipts } from './use_channel_receipts';

export type TopicListRef = FlashListRef<TopicEntry>;

interface TopicListProps extends Pick<FlashListProps<TopicEntry>, 'onScroll' | 'onEndReached'> {
  topics: readonly TopicEntry[];
  /** Whose topics they are, if they are one channel's. */
  channelId?: string;
  /**
   * Handed on to the rows, where it chooses the heading that names the channel.
   */
  isShowChannelFrom?: boolean;
  /** Room for what lies over the list's top. */
  contentPaddingTop?: number;
  /** In place of topics, where there are none. */
  empty?: ReactElement;
  header?: ReactElement | null;
  footer?: ReactElement | null;
  isPullingToRefresh: boolean;
  onPullToRefresh: () => void;
  scrollRef?: Ref<TopicListRef>;
}

/**
 * Added to the safe area below: with an inset of 34 the list ends in 154 points of free room.
 */
const BELOW_LAST = 120;
/** Only rows of one kind take each other's place. */
const getKind = (entry: TopicEntry) =>
  'promoted' in entry ? entry.type : readTopic(entry).topicType;

/** Topics below each other. New ones come in at the top, and below it move nothing that is in sight. */
export function TopicList({
  topics,
  channelId,
  isShowChannelFrom,
  scrollRef,
  ...props
}: TopicListProps) {
  // The rows begin 8 points below this room, while the refresh spinner is offset by the room
  // alone: with 56 the padding is 64 and the spinner's offset 56.
  const { contentPaddingTop = 0 } = props;
  const { aqua, backgroundCard } = useAppTheme();
  const { bottom } = useSafeAreaInsets();
  const noteSeen = useChannelReceipts(channelId);
  const entries = useStrip(topics);
  const heldPlace = useHeldPlace();
  const [isStripAway, setIsStripAway] = useState(false);
  const noteInView = (inView: readonly TopicEntry[]) => {
    // Promoted entries have no topic_id, so they go in as empty objects and name no topic to the
    // receipts.
    noteSeen(inView.map((entry) => ('promoted' in entry ? {} : entry)));
    // Looks for the very STRIP object, not for one like it, so useStrip's entries must hold that
    // same object. When nothing is in view, the strip counts as away too.
    setIsStripAway(!inView.includes(STRIP));
  };
  return (
    <FlashList
      contentContainerStyle={{
        paddingTop: contentPaddingTop + 8,
        paddingBottom: BELOW_LAST + bottom,
      }}
      data={entries}
      estimatedItemSize={250}
      getItemType={getKind}
      keyboardShouldPersistTaps="handled"
      keyExtractor={(entry) => ('promoted' in entry ? entry.type : entry.topic_id)}
      ListEmptyComponent={props.empty}
      ListFooterComponent={props.footer}
      ListHeaderComponent={props.header}
      onEndReached={props.onEndReached}
      onEndReachedThreshold={Platform.OS === 'ios' ? 0 : 2}
      maintainVisibleContentPosition={heldPlace.maintainVisibleContentPosition}
      onScroll={(event) => {
        // The list takes one scroll handler, so the held place and the caller share it. Without
        // the first call, useHeldPlace would not hear of any scrolling.
        heldPlace.onScroll(event);
        props.onScroll?.(event);
      }}
      onViewableItemsChanged={({ viewableItems }) =>
        noteInView(viewableItems.map(({ item }) => item))
      }
      ref={scrollRef}
      refreshControl={
        <RefreshControl
          colors={[aqua]}
          onRefresh={props.onPullToRefresh}
          progressBackgroundColor={backgroundCard}
          progressViewOffset={contentPaddingTop}
          refreshing={props.isPullingToRefresh}
          tintColor={aqua}
        />
      }
      renderItem={({ item }) =>
        'promoted' in item ? (
          <PromotedItemSlot
            currentChannelId={channelId}
            isScrolledAway={isStripAway}
            type={item.type}
          />
        ) : (
          <TopicListItem isShowChannelFrom={isShowChannelFrom} topic={item} />
        )
      }
    />
  );
}
