/*
 * Shows ranked players in a recycling list, with a row component picked by sport, and in table
 * mode wraps that list in a sideways scroll view. Two short cuts spare work: during a fast scroll
 * rows draw only a rank and a name, and after a change of filter the rows out of sight are held
 * back for a moment. Both count on rows of known height, so they are off for the other row
 * components. One animated value carries the sideways offset to the rows.
 */
import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { type ComponentType, useDeferredValue, useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { type BySport, forEachCompetition } from '@/constants/sports';
import { LEAGUE_HEADER_HEIGHT } from '@/navigation';
import { DEFAULT_STAT_KEYS } from '@/rules/stats';
import { NavigationGestureView } from '@/ui/drag';
import { useDidUpdateEffect, useIsScreenAndTabFocused } from '@/ui/hooks';
import { HAS_NATIVE_DRIVER } from '@/ui/native_driver';
import { useIsAllowAddPlayerForLeague } from '@/v2/fantasy_tab/hooks';
import { LolPlayerScheduleRow } from '../../lol/lol_player_schedule_row';
import { PlayerListRow } from '../../rows/player_list_row';
import { CHIP_WIDTH } from '../../rows/player_stat_summary_row_item';
import { useSubTabList } from '../../tab/use_sub_tab_list';
import { EPlayerListType, type RankedLine } from '../ranking/types';
import {
  getIdentityWidth,
  NbaPlayerStatRow,
  PlayerStatGridRow,
  ROW_HEIGHTS,
} from './player_stat_grid_row';
import type { RowSettings, StatRowProps } from './row_props';
import { RushingRow } from './rushing_row';
import { useIsRushing } from './use_is_rushing';

/**
 * Without a week, showSchedule is false and the 1 merely fills the week prop.
 */
const LolRow = ({ week, isShowAverageStats, ...row }: StatRowProps) => (
  <LolPlayerScheduleRow
    {...row}
    isAverage={isShowAverageStats}
    showSchedule={week !== undefined}
    week={week ?? 1}
  />
);

const ROWS: BySport<ComponentType<StatRowProps>> = {
  nfl: PlayerStatGridRow,
  nba: NbaPlayerStatRow,
  ...forEachCompetition(() => LolRow),
};

const WatchedRow = ({ player: line, ...row }: StatRowProps) => (
  <PlayerListRow {...row} playerData={line.player} playerId={line.player_id} />
);

const LEAST_TABLE_WIDTH = 800;

/** Wide enough for the position that has the most columns, and for the sort value before them. */
function getTableWidth({ sport, leagueId, statKeysForPosition }: RowSettings): number {
  // Each position counts one cell for the sort value plus its player and team columns: 7 and 2
  // make 10, so the table needs the identity width plus 10 chips if no position has more. With no
  // positions Math.max gives -Infinity, and the least width wins.
  const counts = Object.values(statKeysForPosition ?? DEFAULT_STAT_KEYS[sport] ?? {}).map(
    (keys) => 1 + (keys?.player.length ?? 0) + (keys?.team?.length ?? 0),
  );
  return Math.max(LEAST_TABLE_WIDTH, getIdentityWidth(leagueId) + CHIP_WIDTH * Math.max(...counts));
}

interface SportPlayerListProps extends RowSettings {
  players: readonly RankedLine[];
  listType?: EPlayerListType;
  isMini?: boolean;
  /** Stands for the filters and the order: when it changes, the list goes back to its top. */
  positionType?: string;
}

/** A ranking's rows, as a list or as a table. */
export function SportPlayerList({
  players,
  listType,
  isMini,
  positionType,
  ...row
}: SportPlayerListProps) {
  const { sport, minMode } = row;
  const list = useRef<FlashListRef<RankedLine>>(null);
  const listProps = useSubTabList(isMini);
  const rush = useIsRushing();
  const isAllowAddPlayerForLeague = useIsAllowAddPlayerForLeague(row.leagueId);
  const [xOffset] = useState(() => new Animated.Value(0));
  // Infinite until the first layout, so no row is held back before the height is known.
  const [height, setHeight] = useState(Number.POSITIVE_INFINITY);
  // The deferred value lags behind: this is true in the urgent render after a change and false in
  // the one that follows at low priority, which lets the waiting rows catch up.
  const isOrderNew = useDeferredValue(positionType) !== positionType;
  const { isScreenAndTabFocused } = useIsScreenAndTabFocused();
  useDidUpdateEffect(() => {
    list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [positionType, isScreenAndTabFocused]);
  // Puts the header back in full view, since the old offset would leave a newly opened table with
  // its names faded out.
  useDidUpdateEffect(() => xOffset.setValue(0), [minMode]);

  const isMiniWatchlist = isMini && listType === EPlayerListType.WATCHLIST;
  const Row = isMiniWatchlist && sport === 'nfl' ? WatchedRow : ROWS[sport];
  if (!Row) return null;

  // Only these rows have the fixed heights that the two short cuts need.
  const hasFixedRows = Row === PlayerStatGridRow;
  // Basketball's row is the same component under another name, so it passes this test too.
  const isRushing = rush.isRushing && hasFixedRows;
  // A new filter or order is drawn for the rows in sight first. The closed chat hides the last one.
  const rowHeight = ROW_HEIGHTS[minMode ? 'table' : 'list'];
  const inSight = height - (row.leagueId && !isMini ? LEAGUE_HEADER_HEIGHT : 0);
  // With 700 in sight and rows of 110 this is about 6.36: rows 0 to 6 are drawn at once and those
  // from index 7 on wait. Infinity means that none waits.
  const firstWaiting = isOrderNew && hasFixedRows ? inSight / rowHeight : Number.POSITIVE_INFINITY;

  // Rows have neither key nor kind: the list keeps a stock of each kind, and refills them all.
  const rows = (
    <FlashList
      keyboardShouldPersistTaps="handled"
      {...listProps}
      data={players}
      estimatedItemSize={rowHeight}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      onScroll={(event) => {
        // This handler replaces the one spread in from listProps, so that one has to be called by
        // hand.
        rush.onScroll(event);
        listProps.onScroll(event);
      }}
      ref={list}
      testID="ranking"
      renderItem={({ item, index }) => (
        <RushingRow
          index={index}
          isRushing={isRushing}
          isWaiting={index >= firstWaiting}
          line={item}
          minMode={minMode}
        >
          <Row
            {...row}
            index={index}
            isAllowAddPlayerForLeague={isAllowAddPlayerForLeague}
            player={item}
            xOffset={xOffset}
          />
        </RushingRow>
      )}
    />
  );
  if (!minMode) return rows;
  return (
    <NavigationGestureView allowed={[]} style={styles.fill}>
      <Animated.ScrollView
        bounces={false}
        horizontal
        keyboardShouldPersistTaps="handled"
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { x: xOffset } } }], {
          useNativeDriver: HAS_NATIVE_DRIVER,
        })}
        scrollEventThrottle={1}
        showsHorizontalScrollIndicator={false}
      >
        <View style={{ width: getTableWidth(row) }}>{rows}</View>
      </Animated.ScrollView>
    </NavigationGestureView>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
