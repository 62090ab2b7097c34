/*
 * Lays teams out side by side in a horizontal list inside a trade page, with a header laid over
 * it. The load hook decides between a loading, failed or empty page and the board itself.
 * Horizontal scrolling is tracked here and vertical scrolling comes from the page; both offsets go
 * to the header so it can follow the columns.
 */
import type { ReactElement } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { EmptyView, FailedView, LoadingView } from '@/ui/feedback';
import { useScrollOffset } from '@/ui/hooks';
import { PAGE_MARGIN, TradePage, type TradePageProps } from '../trade_page';
import type { PartnerChoice } from './column_head';
import { COLUMN_GAP, TradeCenterStickyHeader } from './trade_center_sticky_header';
import { useTradeCenterLoad } from './use_trade_rosters';

/** Beside its button. */
const ROOM_FOR_TITLE = 412;

interface RosterBoardProps extends Omit<TradePageProps, 'maxWidth' | 'renderOverlay' | 'children'> {
  leagueId: string;
  rosterIds: readonly number[];
  columnWidth: number;
  /**
   * Called for the columns being drawn, even before loading is done; isReady tells the column
   * whether to show placeholders.
   */
  renderColumn: (rosterId: number, isReady: boolean) => ReactElement;
  getPartnerChoice?: (rosterId: number) => PartnerChoice;
}

/** A page of teams side by side. Only the columns near the window are drawn. */
export function RosterBoard({
  leagueId,
  rosterIds,
  columnWidth,
  renderColumn,
  getPartnerChoice,
  ...page
}: RosterBoardProps) {
  const { isReady, loading, hasFailed, isHeld, knowsPicks, retry } = useTradeCenterLoad(leagueId);
  const { offset: scrollX, onScroll } = useScrollOffset('x');
  // The distance from the start of one column to the start of the next. The page width and the
  // list's layout both rest on it.
  const length = columnWidth + COLUMN_GAP;

  // A failed load does not hide the board if the rosters are held and the picks are known.
  // Otherwise a load in progress comes first, then the failure with its retry, then the empty
  // message.
  if (rosterIds.length === 0 || (hasFailed && !(isHeld && knowsPicks))) {
    const ending = hasFailed ? (
      <FailedView onRetry={retry} />
    ) : (
      <EmptyView icon="people-outline" title="No teams to trade with yet" />
    );
    return <TradePage {...page}>{loading ? <LoadingView /> : ending}</TradePage>;
  }

  // Three columns need three lengths less one gap, plus both margins, since no gap follows the
  // last one. The layout given to the list must agree with the real column width, right margin and
  // left padding, or columns would be placed wrongly while scrolling.
  return (
    <TradePage
      {...page}
      maxWidth={Math.max(ROOM_FOR_TITLE, 2 * PAGE_MARGIN + rosterIds.length * length - COLUMN_GAP)}
      renderOverlay={(scrollY) =>
        isReady && (
          <TradeCenterStickyHeader
            leagueId={leagueId}
            rosterIds={rosterIds}
            columnWidth={columnWidth}
            scrollX={scrollX}
            scrollY={scrollY}
            getPartnerChoice={getPartnerChoice}
          />
        )
      }
    >
      <Animated.FlatList
        contentContainerStyle={styles.columns}
        data={[...rosterIds]}
        getItemLayout={(_, index) => ({ index, length, offset: PAGE_MARGIN + index * length })}
        horizontal
        initialNumToRender={4}
        keyboardShouldPersistTaps="handled"
        keyExtractor={String}
        maxToRenderPerBatch={2}
        onScroll={onScroll}
        renderItem={({ item }) => (
          <View style={{ width: columnWidth, marginRight: COLUMN_GAP }}>
            {renderColumn(item, isReady)}
          </View>
        )}
        scrollEventThrottle={16}
        showsHorizontalScrollIndicator={false}
        windowSize={3}
      />
    </TradePage>
  );
}

/**
 * Each column, the last included, has a gap on its right, so the right padding is shorter by that
 * gap and both ends get the same margin.
 */
const styles = StyleSheet.create({
  columns: { paddingLeft: PAGE_MARGIN, paddingRight: PAGE_MARGIN - COLUMN_GAP },
});
