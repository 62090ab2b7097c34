import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { useDeferredValue, useEffect, useRef, useState } from 'react';
import { Animated, type ScrollView, type ScrollViewProps, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAppSelector } from '@/core/store';
import { getDraftboardData } from '@/state/draft';
import { DragScrollView } from '@/ui/drag';
import { EmptyView } from '@/ui/feedback';
import { HAS_NATIVE_DRIVER } from '@/ui/native_driver';
import { useAppTheme } from '@/ui/theme';
import { useHiddenHeight, usePanel, usePool } from '../panel';
import { tellRoom, useRoom } from '../room';
import { DraftPlayerRow, ROW_HEIGHT } from './draft_player_row';
import { useAuctionValues, usePointsKey } from './stat_columns';

const WIDTHS: Partial<Record<string, number>> = { nba: 894 };
const USUAL_WIDTH = 1110;

/** Each pick moves every row that is drawn. The window of a lowered panel shows only three. */
const DRAW_DISTANCE = { whole: 250, low: 125 };
/** The rows of a panel that was up don't stay behind when it is lowered. */
const SPARE_ROWS = 4;
/** Below the window, for the moment in which a pulled panel has not yet drawn its whole list. */
const READY_BELOW = 2 * ROW_HEIGHT;

const RowsScrollView = (props: ScrollViewProps) => <DragScrollView {...props} isInSidewaysView />;

interface DraftPlayerListProps {
  ids: readonly string[];
  sortBy: string;
  /** Says where the user's next picks would fall. */
  showsUpcoming: boolean;
  /** Stands for what is shown: when it changes, the list goes back to its beginning. */
  view: string;
}

/** The pool's players with their numbers. It scrolls both ways. */
export function DraftPlayerList({ ids, sortBy, showsUpcoming, view }: DraftPlayerListProps) {
  const { draftId, leagueId, ownerId, sport, type } = useRoom();
  const { players } = usePool();
  const { place, paddingBottom } = usePanel();
  const hidden = Math.max(0, useHiddenHeight() - READY_BELOW);
  const { bottom } = useSafeAreaInsets();
  const { backgroundDark } = useAppTheme();
  const pointsKey = usePointsKey();
  const getAuctionValue = useAuctionValues();
  const upcoming = useAppSelector(
    (state) => getDraftboardData(state, draftId, leagueId, ownerId).userUpcomingPicks,
  );
  // The board and the clock show a pick at once; the list follows a moment later, a bit at a time.
  // But a new filter or order holds at once, or somebody could be drafted whom it leaves out.
  const [laterIds, shownUpcoming] = [useDeferredValue(ids), useDeferredValue(upcoming)];
  const shownIds = useDeferredValue(view) === view ? laterIds : ids;
  const [xOffset] = useState(() => new Animated.Value(0));
  const sideways = useRef<ScrollView>(null);
  const list = useRef<FlashListRef<string>>(null);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new view begins at its beginning
  useEffect(() => {
    list.current?.scrollToOffset({ offset: 0, animated: false });
    sideways.current?.scrollTo({ x: 0, animated: false });
  }, [view]);

  const isAuction = type === 'auction';
  return (
    <Animated.ScrollView
      bounces={false}
      horizontal
      keyboardShouldPersistTaps="handled"
      onScroll={Animated.event([{ nativeEvent: { contentOffset: { x: xOffset } } }], {
        useNativeDriver: HAS_NATIVE_DRIVER,
      })}
      ref={sideways}
      scrollEventThrottle={1}
      showsHorizontalScrollIndicator={false}
      style={{ flex: 1 }}
    >
      <View style={{ width: WIDTHS[sport] ?? USUAL_WIDTH, marginBottom: hidden }}>
        <FlashList
          contentContainerStyle={{
            // Less by what the list itself is lower, so that it scrolls equally far.
            paddingBottom: paddingBottom - hidden + 100 + bottom,
            // On a ground of their own, browsers draw all rows on one layer.
            backgroundColor: backgroundDark,
          }}
          data={shownIds}
          drawDistance={hidden ? DRAW_DISTANCE.low : DRAW_DISTANCE.whole}
          estimatedItemSize={ROW_HEIGHT}
          keyboardShouldPersistTaps="handled"
          keyExtractor={(id) => id}
          ListEmptyComponent={
            <View style={{ width: 320, paddingTop: 24 }}>
              <EmptyView icon="people" title="No players match" />
            </View>
          }
          onLoad={() => {
            // There is something to choose from now.
            if (place === 'collapsed') {
              tellRoom({ type: 'draftboard_panel', action: 'default', draftId });
            }
          }}
          maintainVisibleContentPosition={{ disabled: true }}
          maxItemsInRecyclePool={SPARE_ROWS}
          ref={list}
          renderItem={({ item: id, index }) => {
            const entry = players[id];
            const pick = showsUpcoming && !isAuction && shownUpcoming[index];
            return entry ? (
              <DraftPlayerRow
                auctionValue={isAuction ? getAuctionValue(id) : undefined}
                entry={entry}
                pointsKey={pointsKey}
                sortBy={sortBy}
                upcoming={pick || undefined}
                xOffset={xOffset}
              />
            ) : null;
          }}
          renderScrollComponent={RowsScrollView}
          testID="draft_players"
        />
      </View>
    </Animated.ScrollView>
  );
}
