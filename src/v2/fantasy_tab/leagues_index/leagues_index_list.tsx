/*
 * Shows the events of managed leagues and then the user's own leagues, in one or two columns, with
 * pull to refresh. The list is keyed by its column count, so crossing the width threshold mounts a
 * new `FlatList`, and a ref outside it carries the scroll offset over. With no items it shows the
 * view for starting a league; the mock draft card follows only a filled list.
 */
import { useScrollToTop } from '@react-navigation/native';
import { useRef, useState } from 'react';
import {
  FlatList,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  RefreshControl,
  StyleSheet,
} from 'react-native';
import { showNetworkActionFailureToastIfNeeded } from '@/core/message_bus';
import { useAppDispatch, useAppSelector, useAppSelectorShallowEqual } from '@/core/store';
import { FantasyTabDefaultView } from '@/features/league_creation/chooser/fantasy_tab_default_view';
import { useLeagueRequestsPreviewHeight } from '@/features/requests';
import { useBottomTabBarControls } from '@/navigation';
import { initializeApp } from '@/state/bootstrap';
import type { ScheduledEvent } from '@/state/event';
import { useAppWindowDimensions } from '@/ui/hooks';
import { useAppTheme } from '@/ui/theme';
import { getListedLeagueIds } from './listed_leagues';
import { LeagueNavListItem } from './rows/league_nav_list_item';
import { ManagedLeagueNavListItem } from './rows/managed_league_nav_list_item';
import { MockDraftCard } from './rows/mock_draft_card';
import { OpenTransactionsLoader } from './rows/open_transactions_count';

/** Two cards stand side by side where both have room. */
const TWO_COLUMNS_WIDTH = 720;

/** A league by its id, or the event of a managed one. */
type Item = string | ScheduledEvent;

export function LeaguesIndexList() {
  const list = useRef<FlatList<Item>>(null);
  // A tap on the tab that is already open scrolls the list to its top.
  useScrollToTop(list);
  const theme = useAppTheme();
  const { width } = useAppWindowDimensions();
  const { height, scrollViewProps } = useBottomTabBarControls();
  const previewHeight = useLeagueRequestsPreviewHeight();
  // Compared item by item, so a new array with the same ids causes no render.
  const leagueIds = useAppSelectorShallowEqual(getListedLeagueIds);
  const events = useAppSelector(({ event }) => event.myEventsMap.league_group);
  // Events stand first, and count as none until they are loaded.
  const items: Item[] = [...(events ?? []), ...leagueIds];
  const { isRefreshing, refresh } = useRefresh();
  const columns = width >= TWO_COLUMNS_WIDTH ? 2 : 1;

  // With other columns it is another list, which goes on at the league where the last one was.
  const place = useRef({ offset: 0, columns });
  // Takes the place of the `onScroll` spread from `scrollViewProps`, so it must pass the event on,
  // or the tab bar controls would no longer hear of scrolling.
  const onScroll = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    place.current.offset = event.nativeEvent.contentOffset.y;
    scrollViewProps.onScroll(event);
  };
  // The new list can be scrolled once it has content, hence this callback and not an effect on
  // `columns`. Content also changes size for other reasons; the column counts are then equal and
  // nothing moves.
  const onContentSizeChange = () => {
    const { offset, columns: before } = place.current;
    if (columns === before) return;
    place.current.columns = columns;
    // Twice the columns make about half the height: an offset of 1200 in one column becomes 1200 *
    // 1 / 2 = 600 in two, and 600 * 2 / 1 = 1200 on the way back.
    list.current?.scrollToOffset({ animated: false, offset: (offset * before) / columns });
  };

  return (
    <>
      <OpenTransactionsLoader />
      <FlatList
        keyboardShouldPersistTaps="handled"
        {...scrollViewProps}
        onContentSizeChange={onContentSizeChange}
        onScroll={onScroll}
        columnWrapperStyle={columns > 1 ? styles.columns : undefined}
        contentContainerStyle={[styles.content, { paddingBottom: height + previewHeight + 12 }]}
        data={items}
        key={columns}
        ListEmptyComponent={<FantasyTabDefaultView />}
        ListFooterComponent={items.length > 0 ? <MockDraftCard /> : undefined}
        keyExtractor={(item) => (typeof item === 'string' ? item : item.event_id)}
        numColumns={columns}
        ref={list}
        refreshControl={
          <RefreshControl
            colors={[theme.mint]}
            onRefresh={refresh}
            progressBackgroundColor={theme.backgroundCard}
            refreshing={isRefreshing}
            tintColor={theme.mint}
          />
        }
        renderItem={({ item }) =>
          typeof item === 'string' ? (
            <LeagueNavListItem leagueId={item} />
          ) : (
            <ManagedLeagueNavListItem eventItem={item} />
          )
        }
      />
    </>
  );
}

function useRefresh() {
  const dispatch = useAppDispatch();
  const [isRefreshing, setIsRefreshing] = useState(false);
  const refresh = async () => {
    // A pull while a refresh is running starts no second one.
    if (isRefreshing) return;
    setIsRefreshing(true);
    const { errors } = await dispatch(initializeApp(true));
    showNetworkActionFailureToastIfNeeded({ errors });
    setIsRefreshing(false);
  };
  return { isRefreshing, refresh };
}

/**
 * The gap in `content` parts the rows, the one in `columns` the two cards within a row.
 */
const styles = StyleSheet.create({
  content: { padding: 12, gap: 12 },
  columns: { gap: 12 },
});
