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
import { usePanel, usePool } from '../panel';
import { tellRoom, useRoom } from '../room';
import { DraftPlayerRow, ROW_HEIGHT } from './draft_player_row';
import { useAuctionValues, usePointsKey } from './stat_columns';

const WIDTHS: Partial<Record<string, number>> = { nba: 894 };
const USUAL_WIDTH = 1110;

/** What the lowered panel hides of the list is drawn as well, so browsers need no more than phones. */
const DRAW_DISTANCE = 250;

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
      <View style={{ width: WIDTHS[sport] ?? USUAL_WIDTH }}>
        <FlashList
          contentContainerStyle={{
            paddingBottom: paddingBottom + 100 + bottom,
            // On a ground of their own, browsers draw all rows on one layer.
            backgroundColor: backgroundDark,
          }}
          data={shownIds}
          drawDistance={DRAW_DISTANCE}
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
