import {
  type NavigationProp,
  type ParamListBase,
  useNavigation,
  useScrollToTop,
} from '@react-navigation/native';
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { IndexScreenHeader, withTabIndexScreenControls } from '@/navigation';
import { type FeedFilter, LatestTrendingToggle } from '@/ui/buttons';
import { type NavigationGesture, NavigationGestureView } from '@/ui/drag';
import { CLIPPED } from '@/ui/layout';
import { createThemedStyleSheet } from '@/ui/theme';
import { FeedChannelSelection } from '../channels/feed_channel_selection';
import type { TopicListRef } from '../list/topic_list';
import { useSortToast } from '../sort_toast';
import { FeedMenu } from './feed_menu';
import { FeedTopicList } from './feed_topic_list';
import { SlidingHeader, useHeaderSlide } from './sliding_header';

/** The drawer. */
const SWIPES: NavigationGesture[] = [{ origin: 'edge:left', direction: 'right' }];

/** Where the feed tab starts: what people say in the user's channels. */
export const FeedIndexScreen = withTabIndexScreenControls(
  function FeedIndexScreen() {
    const navigation = useNavigation<NavigationProp<ParamListBase>>();
    const styles = themed.useThemedStyles();
    const [channelFilter, setChannelFilter] = useState<FeedFilter>('trending');
    const list = useRef<TopicListRef>(null);
    useScrollToTop(list);
    const { slide, onScroll, bringBack } = useHeaderSlide();

    const showSortToast = useSortToast();
    function sort(filter: FeedFilter) {
      setChannelFilter(filter);
      bringBack();
      showSortToast(filter);
    }

    return (
      <View style={styles.screen}>
        <IndexScreenHeader.Component
          navigation={navigation}
          rightContent={
            <>
              <LatestTrendingToggle initialFilter={channelFilter} onPressFilter={sort} />
              <FeedMenu />
            </>
          }
          title={localize(KEYS.navigation.feed)}
        />
        <NavigationGestureView allowed={SWIPES} style={styles.body}>
          <FeedTopicList channelFilter={channelFilter} onScroll={onScroll} scrollRef={list} />
          <SlidingHeader slide={slide}>
            <FeedChannelSelection />
          </SlidingHeader>
        </NavigationGestureView>
      </View>
    );
  },
  { tabName: 'FeedTab' },
);

const themed = createThemedStyleSheet((theme) => ({
  screen: { flex: 1, backgroundColor: theme.backgroundBase },
  body: { flex: 1, overflow: CLIPPED },
}));
