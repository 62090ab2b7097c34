import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef, useState } from 'react';
import { Animated, type ScrollView, type ScrollViewProps, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAppSelector } from '@/core/store';
import { getDraftboardData } from '@/state/draft';
import { DragScrollView } from '@/ui/drag';
import { EmptyView } from '@/ui/feedback';
import { HAS_NATIVE_DRIVER } from '@/ui/native_driver';
import { usePanel, usePool } from '../panel';
import { tellRoom, useRoom } from '../room';
import { DraftPlayerRow } from './draft_player_row';
import { useAuctionValues, usePointsKey } from './stat_columns';

const WIDTHS: Partial<Record<string, number>> = { nba: 894 };
const USUAL_WIDTH = 1110;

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
  const pointsKey = usePointsKey();
  const getAuctionValue = useAuctionValues();
  const upcoming = useAppSelector(
    (state) => getDraftboardData(state, draftId, leagueId, ownerId).userUpcomingPicks,
  );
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
          contentContainerStyle={{ paddingBottom: paddingBottom + 100 + bottom }}
          data={ids}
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
            const pick = showsUpcoming && !isAuction && upcoming[index];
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
