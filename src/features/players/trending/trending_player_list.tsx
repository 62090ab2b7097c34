/*
 * Draws the most added and the most dropped players of a sport as one scrolling list under two
 * sticky headers. Loading puts the trends into the store, a selector reads them back, and both
 * directions are flattened into one array of typed items for FlashList. While the load runs, an
 * array of the same shape holds placeholders instead. The component also moves the user to other
 * sub-tabs: to the one a link asked for, or to the available players when a league opens without
 * trends.
 */
import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { type Operation, useAppDispatch, useAppSelector } from '@/core/store';
import { getPresentWeek } from '@/rules/league';
import { getLeaguePlayersStatus, getTrendingPlayersData } from '@/state/league';
import { getTrendingPlayers, loadPlayerDatabase, TRENDING_PLAYERS_SIZE } from '@/state/player';
import { FailedView } from '@/ui/feedback';
import { useDidUpdateEffect, useLoadWhenMissing } from '@/ui/hooks';
import { InTurn } from '@/ui/layout';
import { AppTabView, type TabSceneProps } from '@/ui/tabs';
import { AppText, useTextScale } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import {
  useIsAllowAddPlayerForLeague,
  useLeagueValue,
  useOwnedPlayers,
} from '@/v2/fantasy_tab/hooks';
import { PlaceholderRows } from '../tab/placeholders';
import { SubTabNotice } from '../tab/sub_tab_notice';
import { useSubTabList } from '../tab/use_sub_tab_list';
import { TRENDING_ROW_HEIGHT, type TrendingItem, TrendingPlayerRow } from './trending_player_row';

/**
 * The `type` field tells the kinds apart, and it has to be checked before `player` is read, since
 * headers and placeholders have none.
 */
type Item = TrendingItem | { type: 'header'; title: string } | { type: 'placeholder' };

/**
 * One array serves both directions, so a loading list has twice this many rows plus the two
 * headers.
 */
const PLACEHOLDERS = Array.from(
  { length: TRENDING_PLAYERS_SIZE },
  (): Item => ({ type: 'placeholder' }),
);

/** Rows begin as light placeholders: the list needn't draw and measure them two at a time. */
const SCREENFUL = { initialDrawBatchSize: 16 };

/**
 * With nothing in either direction a single header carries the message. If just one is empty both
 * headers stay: 3 up and 0 down give 5 items, with headers at 0 and 4.
 */
function listItems(up: readonly Item[], down: readonly Item[]): Item[] {
  const header = (title: string): Item => ({ type: 'header', title });
  if (up.length + down.length === 0) return [header('No Results')];
  return [header('Trending Up'), ...up, header('Trending Down'), ...down];
}

/** The lists hold ids only. The week's games are asked for by the rows that show them. */
const loadTrends =
  (sport: string, leagueId?: string): Operation<Promise<unknown>> =>
  (dispatch, getState) =>
    Promise.all([
      dispatch(getTrendingPlayers(sport)),
      !getState().player.playerInfoMap[sport] && dispatch(loadPlayerDatabase(sport)),
      leagueId && dispatch(getLeaguePlayersStatus(leagueId)),
    ]);

interface TrendingPlayerListProps extends Pick<TabSceneProps, 'isFocused' | 'jumpTo'> {
  sport: string;
  leagueId?: string;
  isMini?: boolean;
}

/** Whom the platform's leagues add most, and whom they drop most. */
export function TrendingPlayerList({
  sport,
  leagueId,
  isMini,
  isFocused,
  jumpTo,
}: TrendingPlayerListProps) {
  const styles = themed.useThemedStyles();
  const dispatch = useAppDispatch();
  const list = useRef<FlashListRef<Item>>(null);
  const listProps = useSubTabList(isMini);
  const trends = useAppSelector((state) => getTrendingPlayersData(state, leagueId, sport));
  const calendar = useAppSelector(({ sportInfo }) => sportInfo[sport]);
  const settings = useLeagueValue(leagueId, (league) => league?.settings);
  const leagueSeason = useLeagueValue(leagueId, (league) => league?.season);
  const ownedPlayers = useOwnedPlayers(leagueId);
  const isAllowAddPlayerForLeague = useIsAllowAddPlayerForLeague(leagueId);
  // The key names both values that the load depends on, the sport and the league.
  const { loading, hasFailed, retry } = useLoadWhenMissing(`trends ${sport} ${leagueId}`, () =>
    dispatch(loadTrends(sport, leagueId)),
  );
  // Gaining focus jumps to the top and asks for the trends again, but not for the player database
  // or the league's statuses. The list may be absent here, as the failure notice takes its place,
  // hence the optional call.
  useDidUpdateEffect(() => {
    if (!isFocused) return;
    list.current?.scrollToOffset({ offset: 0, animated: false });
    dispatch(getTrendingPlayers(sport));
  }, [isFocused]);

  // As the first sub-tab, it carries out a link to any of them.
  AppTabView.useDeepLinkSubTabKeyNavigation({ enabled: !isMini });
  const { innerKey, setInnerKey } = AppTabView.useInnerTabViewContext();
  // A linked key waits until loading is over. It is cleared after the jump, because this effect
  // runs again when its dependencies change and would otherwise pull the user back to that
  // sub-tab.
  useEffect(() => {
    if (!innerKey || loading || isMini) return;
    jumpTo(innerKey);
    setInnerKey(undefined);
  }, [innerKey, loading, isMini, jumpTo, setInnerKey]);

  const { trendingUpPlayers: up, trendingDownPlayers: down } = trends;
  const isEmpty = up.length + down.length === 0;
  // A league's players open here. Without trends, as before a season, they go on to those available.
  const isOpening = useRef(!isMini);
  // This decision is made once, when loading is first seen to be over. The flag falls whether or
  // not a jump followed, so a later empty result, or a retry after a failure, leaves the user here
  // with "No Results". A mini starts with the flag down and stays put.
  useEffect(() => {
    if (loading) return;
    if (isOpening.current && isFocused && isEmpty && !hasFailed) jumpTo('available');
    isOpening.current = false;
  }, [loading, isFocused, isEmpty, hasFailed, jumpTo]);

  const rowHeight = TRENDING_ROW_HEIGHT * useTextScale();
  // A failure takes over the screen only when there is nothing to show. Trends already in the
  // store stay visible.
  if (hasFailed && isEmpty) {
    return (
      <SubTabNotice>
        <FailedView onRetry={retry} />
      </SubTabNotice>
    );
  }
  const items = loading ? listItems(PLACEHOLDERS, PLACEHOLDERS) : listItems(up, down);

  const placeholder = (
    <PlaceholderRows count={1} hasButton={!!leagueId} height={TRENDING_ROW_HEIGHT} />
  );
  const renderItem = ({ item }: { item: Item }) => {
    if (item.type === 'header') {
      return (
        <View style={styles.header}>
          <AppText role="heading" style={styles.title}>
            {item.title}
          </AppText>
        </View>
      );
    }
    // A placeholder item passes no row. The calendar may not be there yet, so the week falls back
    // to 1, as it also does for week 0.
    return (
      <InTurn placeholder={placeholder}>
        {item.type !== 'placeholder' && (
          <TrendingPlayerRow
            isAllowAddPlayerForLeague={isAllowAddPlayerForLeague}
            item={item}
            leagueId={leagueId}
            leagueLeg={getPresentWeek({ settings }, calendar)}
            leagueSeason={leagueSeason}
            leagueType={settings?.type}
            playerOwner={ownedPlayers[item.player.player_id]}
            season={calendar?.season}
            sport={sport}
            week={calendar?.week || 1}
          />
        )}
      </InTurn>
    );
  };

  // Placeholders and players share the item type "row", so a cell can be recycled from one to the
  // other, while the lower headers are kept apart. The sticky indices come from the items
  // themselves: 3 up and 2 down give 0 and 4. Props written after the spread win over the shared
  // ones.
  return (
    <FlashList
      keyboardShouldPersistTaps="handled"
      {...listProps}
      data={items}
      estimatedItemSize={rowHeight}
      getItemType={({ type }) => (type === 'header' ? type : 'row')}
      overrideProps={SCREENFUL}
      ref={list}
      renderItem={renderItem}
      stickyHeaderIndices={items.flatMap(({ type }, index) => (type === 'header' ? index : []))}
    />
  );
}

/**
 * The header needs its own background, since rows pass beneath it while it sticks.
 */
const themed = createThemedStyleSheet((theme) => ({
  header: {
    height: 48,
    justifyContent: 'flex-end',
    paddingHorizontal: 16,
    paddingBottom: 10,
    backgroundColor: theme.backgroundBase,
  },
  title: { ...Fonts.Styles.Subhead, color: theme.primaryText },
}));
