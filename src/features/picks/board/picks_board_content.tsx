/*
 * Puts the picks board together: a header with sports, games, tabs and wager chips, and beneath it
 * the one list that fits the current choice. `useBoard` holds that choice; only the search text
 * and the measured header height are kept here. Each choice in the header goes through `restart`,
 * which first brings the hidden bars back, then changes the board, and `renderContent` picks the
 * list anew. The lists share one set of offsets and scroll handling, because the header lies over
 * them in an upright window and beside them in a low one.
 */
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { InitialPromoBanner } from '@/features/contests/promotions/initial_promo_banner';
import { PicksInviteContainer } from '@/features/contests/referrals/picks_invite_container';
import { TavolenCastOverlay } from '@/features/scores/game/cast/tavolen_cast_overlay';
import { useBottomTabBarControls } from '@/navigation';
import type { LineGroup } from '@/rules/picks';
import { IconButton } from '@/ui/buttons';
import { SidewaysGradient } from '@/ui/decoration';
import {
  AppWindowDimensions,
  useAppWindowDimensions,
  useDidUpdateEffect,
  useIsWindowLow,
} from '@/ui/hooks';
import { CLIPPED } from '@/ui/layout';
import { AppTabControl } from '@/ui/options';
import { GLOW_ROOM } from '@/ui/text';
import { createThemedStyleSheet, Fonts, toLegible, useAppTheme } from '@/ui/theme';
import type { ById } from '@/utils/records';
import { MyOverUnderEntriesList } from '../entries/my_over_under_entries_list';
import { PicksService } from '../lines/picks_service';
import type { Slip } from '../slip/entry_slip';
import { useSlip } from '../slip/slip_context';
import { BoardHeader, HEADER_SHARE } from './board_header';
import {
  BROWSE,
  WrappedGamesTodayHorizontalSelector,
} from './games/games_today_horizontal_selector';
import { PicksGameStats } from './picks_game_stats';
import { INVITE, PicksSportSwitcher } from './picks_sport_switcher';
import { NoPlayersFound, PlayerSearch, SEARCH_HEIGHT } from './player_search';
import { BoardPlaceProvider } from './players/board_place';
import { BrowsePlayerPropsList } from './players/browse_player_props_list';
import { InGamePlayerPropsList } from './players/in_game_player_props_list';
import { PicksLinesPlaceholder } from './players/picks_lines_placeholder';
import { PreGamePlayerPropsList } from './players/pre_game_player_props_list';
import { PromotedLines } from './players/promoted_lines';
import { type BoardTab, useBoard } from './use_board';
import { WagerTypeHorizontalSelector } from './wagers/wager_type_horizontal_selector';

interface PicksBoardContentProps {
  /** The tab's title; it leaves with the rest when the players are scrolled. */
  header: ReactNode;
  /** The sport that a link asks for. */
  deepLinkSport?: string;
  /** So much lies over the lists' end. */
  footerOffset: number;
  /** Its games are being asked for the first time. */
  isLoading: boolean;
  isRefreshing: boolean;
  onRefresh: () => void;
  /** The user's referrals take the place of the players. */
  isInviting: boolean;
  /**
   * Called with true for the invitation and false for a real sport. The owner keeps the flag and
   * hands it back as `isInviting`.
   */
  onInvite: (isInviting: boolean) => void;
  /** Told which sport is shown. */
  renderLoaders: (sport: string) => ReactNode;
}

/**
 * They are shown in this order. `satisfies` checks each value against `BoardTab` and still keeps
 * the literal types.
 */
const TABS = [
  { name: 'LINES', value: 'lines' },
  { name: 'ENTRIES', value: 'entries' },
  { name: 'STATS', value: 'stats' },
] as const satisfies { name: string; value: BoardTab }[];

/** Until it is measured. */
const USUAL_HEADER = 330;

/**
 * Kept outside the component, so `useSlip` gets the same function at every render.
 */
const readGroups = ({ lineGroupsMap }: Slip) => lineGroupsMap;

/** Game id → how many of its lines the slip holds. */
function countByGame(groups: ById<LineGroup>): ById<number> {
  // Groups in games a, b and a give { a: 2, b: 1 }. A game without any has no entry, which the
  // strip reads as 0.
  const counts: Record<string, number> = {};
  for (const { game_id } of Object.values(groups)) counts[game_id] = (counts[game_id] ?? 0) + 1;
  return counts;
}

/** Sports, games and kinds of lines over the players who can be picked. */
export function PicksBoardContent(props: PicksBoardContentProps) {
  const { footerOffset, isInviting, isRefreshing, onRefresh } = props;
  const theme = useAppTheme();
  const styles = themed.useThemedStyles();
  const board = useBoard(props.deepLinkSport);
  const { selectedSport, selectedGameId, selectedTabId, selectedWagerType } = board;
  // Three states: undefined is a closed search, '' an open one with nothing typed, and any other
  // text filters the players. Tests for "open" must therefore compare with undefined, not check
  // for truth.
  const [searchText, setSearchText] = useState<string>();
  const isSearching = searchText !== undefined;
  const [headerHeight, setHeaderHeight] = useState(USUAL_HEADER);
  const isLow = useIsWindowLow();
  // In a low window the header stands beside the lists and covers nothing of them.
  const coveredHeight = isLow ? 0 : headerHeight;
  const { width, height, isPanel } = useAppWindowDimensions();
  // While searching, the header is hidden, so the lists get the full width even in a low window.
  const listWidth = isLow && !isSearching ? width * (1 - HEADER_SHARE) : width;
  const { scrollViewProps, show, isAway } = useBottomTabBarControls();
  // What comes in the board's place may have nothing to scroll the bar back with.
  const leaveBar = useEffectEvent(() => show(false, 0, true));
  // There is only a cleanup, run when the board goes away. As an effect event, `leaveBar` uses the
  // `show` of the latest render, so the empty dependency list is enough.
  useEffect(() => () => leaveBar(), []);
  // Upright, the header may have gone too early: beside the players it leaves no hole.
  useDidUpdateEffect(() => show(), [isLow]);
  const counts = countByGame(useSlip(readGroups));
  // One promotion at a time: with that which brought the user in, the players would begin too far down.
  const isPromotionWaiting = useAppSelector(({ dfs }) => !!dfs.initialPromoData.promoId);
  // BROWSE is no game: with it there are no tabs, and the chips and promotions get undefined for
  // the game's id.
  const hasGame = selectedGameId !== BROWSE;
  const isAnySportPlayed = PicksService.Hooks.useEnabledPicksSports().data.length > 0;

  // Until the players have taken its place, the header would leave a hole.
  const followScroll: typeof scrollViewProps.onScroll = (event) => {
    // With a header of 330, an offset of 331 lets the bars follow the scrolling; at 200 they are
    // only brought back, if they were away. In a low window the limit is 0.
    if (event.nativeEvent.contentOffset.y > coveredHeight) scrollViewProps.onScroll(event);
    else if (isAway()) show();
  };

  const closeSearch = () => setSearchText(undefined);
  // Wraps a choice so that the bars are back before the content changes, since the new content may
  // be too short to scroll them back. The comma in `<Value,>` keeps TSX from reading the type
  // parameter as a tag.
  const restart =
    <Value,>(select: (value: Value) => void) =>
    (value: Value) => {
      show();
      select(value);
    };

  // What the lists have in common. Until the header is measured, an upright window gives an offset
  // of 8 + 330 = 338; a low one gives 8, and an open search 8 plus its own height.
  const list = {
    headerOffset: 8 + (isSearching ? SEARCH_HEIGHT : coveredHeight),
    footerOffset,
    onScroll: followScroll,
    isRefreshing,
    onRefresh,
  };

  // INVITE sits among the sports but isn't one, so it never reaches the board, which keeps its
  // sport meanwhile. Any real sport also ends the invitation.
  const selectSport = (next: string) => {
    props.onInvite(next === INVITE);
    if (next !== INVITE) board.selectSport(next);
  };

  // The order of the branches decides: the invitation goes before everything, a missing sport
  // before the players, and typed text before the chosen game and its tab.
  const renderContent = () => {
    if (isInviting) {
      return (
        <PicksInviteContainer
          contentContainerStyle={{ paddingTop: list.headerOffset + 8 }}
          extraTopPadding={list.headerOffset + 8}
        />
      );
    }
    // Clearing sets '' and not undefined, so the search stays open for another name.
    const empty = (
      <NoPlayersFound onClear={() => setSearchText('')} searchText={searchText ?? ''} />
    );
    // No sport is chosen yet or none is on offer: the first shows placeholders, the second the
    // empty notice, which would otherwise flash up at each start.
    if (!selectedSport) {
      return isAnySportPlayed ? (
        <PicksLinesPlaceholder top={list.headerOffset} />
      ) : (
        <View style={{ paddingTop: list.headerOffset }}>{empty}</View>
      );
    }
    const players = {
      ...list,
      sport: selectedSport,
      selectedWagerType,
      isShowSearchBar: isSearching,
      offers: !isSearching && !isPromotionWaiting && (
        <PromotedLines gameId={hasGame ? selectedGameId : undefined} sport={selectedSport} />
      ),
      empty,
    };
    // Typed text searches the whole sport, even with a game chosen. '' counts as false here, so
    // merely opening the search leaves the game's list in place.
    if (!hasGame || searchText) {
      return (
        <BrowsePlayerPropsList
          {...players}
          leagueGroup={board.leagueGroups[selectedSport]}
          searchText={searchText}
        />
      );
    }
    if (selectedTabId === 'stats')
      return <PicksGameStats {...list} gameId={selectedGameId} sport={selectedSport} />;
    if (selectedTabId === 'entries') {
      // This list takes its room as padding and not as `headerOffset`, but both come from the same
      // numbers, so its first entry begins where the players would.
      return (
        <MyOverUnderEntriesList
          contentContainerStyle={{ paddingTop: list.headerOffset, paddingBottom: footerOffset }}
          gameId={selectedGameId}
          hideFilters
          isRefreshing={isRefreshing}
          onRefresh={onRefresh}
          onScroll={list.onScroll}
        />
      );
    }
    // When the game begins, a different component takes over, so the list is mounted afresh and
    // state held within the old one is lost.
    return board.isRunning ? (
      <InGamePlayerPropsList {...players} gameId={selectedGameId} />
    ) : (
      <PreGamePlayerPropsList {...players} gameId={selectedGameId} />
    );
  };

  // The lists come first and the header after them, so upright it is drawn on top; in a low window
  // `row-reverse` puts it to their left. The inner dimensions provider tells the lists the width
  // they really have, not that of the window.
  return (
    <BoardPlaceProvider>
      <View style={[styles.board, isLow && styles.lowBoard]}>
        <AppWindowDimensions.Provider height={height} isPanel={isPanel} width={listWidth}>
          <View style={styles.lists}>{renderContent()}</View>
        </AppWindowDimensions.Provider>
        <BoardHeader
          footerOffset={footerOffset}
          isHidden={isSearching}
          onHeightChange={(height) => {
            // Without its games, or beneath another screen, it is low for a while: the players would jump.
            if (height > 0 && (selectedSport || isInviting)) setHeaderHeight(height);
          }}
          pinned={
            !isInviting &&
            selectedSport &&
            selectedTabId === 'lines' && (
              <View style={styles.chips}>
                <WagerTypeHorizontalSelector
                  contentContainerStyle={styles.chipRow}
                  gameId={hasGame ? selectedGameId : undefined}
                  gameStatus={board.isRunning ? 'in_game' : undefined}
                  onSelectWagerType={restart(board.setWagerType)}
                  selectedWagerType={selectedWagerType}
                  sport={selectedSport}
                />
                <SidewaysGradient
                  colors={[`${theme.backgroundBase}00`, theme.backgroundBase]}
                  stops={FADE}
                  style={styles.fade}
                />
                <IconButton
                  color={theme.primaryText}
                  label="Search players"
                  name="search"
                  onPress={() => setSearchText('')}
                  size={20}
                  style={styles.search}
                />
              </View>
            )
          }
        >
          {props.header}
          <PicksSportSwitcher
            currentSport={isInviting ? INVITE : selectedSport}
            deepLinkSport={props.deepLinkSport}
            onSelectSport={restart(selectSport)}
            openLeagueGroupFilterModal={board.openLeagueGroups}
            showInvite
            sportFilters={board.leagueGroups}
          />
          {!isInviting && <InitialPromoBanner style={styles.promotion} />}
          {!isInviting && selectedSport && (
            <WrappedGamesTodayHorizontalSelector
              gamesSelectedLinesCount={counts}
              isLoading={props.isLoading}
              leagueGroup={board.leagueGroups[selectedSport]}
              onSelectGame={restart(board.selectGame)}
              selectedGameId={selectedGameId}
              sport={selectedSport}
            />
          )}
          {!isInviting && selectedSport && board.isRunning && (
            <LivePlays gameId={selectedGameId} sport={selectedSport} />
          )}
          {!isInviting && hasGame && (
            <AppTabControl
              activeBarStyle={styles.handle}
              activeTabTextStyle={styles.glowing}
              barStyle={styles.noBar}
              containerStyle={styles.tabs}
              controls={board.hasLines ? TABS : TABS.filter(({ value }) => value !== 'lines')}
              onSelect={restart(board.setTab)}
              selected={selectedTabId}
              selectedColor={toLegible(theme.lilac, theme.backgroundBase)}
              textStyle={styles.tabText}
            />
          )}
        </BoardHeader>
        {isSearching && (
          <PlayerSearch onChange={setSearchText} onClose={closeSearch} text={searchText} />
        )}
      </View>
      {selectedSport && props.renderLoaders(selectedSport)}
    </BoardPlaceProvider>
  );
}

/**
 * The fade is 76 wide: over the first 0.4, about 30, the chips disappear, and the other 46 are
 * solid behind the search button. The `00` put after the background colour is its alpha, which
 * calls for a colour of six hex digits.
 */
const FADE = [0, 0.4] as const;

/** The newest play of the chosen game. */
function LivePlays({ sport, gameId }: { sport: string; gameId: string }) {
  const styles = themed.useThemedStyles();
  const { backgroundBase } = useAppTheme();
  const info = useAppSelector(({ sportInfo }) => sportInfo[sport]);
  // The overlay needs the season, its type and the week, so there is nothing to draw until the
  // store has them for this sport.
  if (!info) return null;
  return (
    <View style={styles.plays}>
      <TavolenCastOverlay
        gameId={gameId}
        season={info.season}
        seasonType={info.season_type}
        sport={sport}
        textBackdropColor={backgroundBase}
        week={info.week}
      />
    </View>
  );
}

/**
 * The 64 at the end of `chipRow` lets the last chip be scrolled out from under the search button.
 * The bar under the active tab is inset by 35% on both sides, which leaves it the middle 30%.
 */
const themed = createThemedStyleSheet((theme) => ({
  board: { flex: 1, overflow: CLIPPED },
  lowBoard: { flexDirection: 'row-reverse' },
  lists: { flex: 1 },
  chips: { height: 48, justifyContent: 'center' },
  chipRow: { paddingRight: 64 },
  fade: { position: 'absolute', top: 0, right: 0, bottom: 0, width: 76, pointerEvents: 'none' },
  search: { position: 'absolute', right: 4, top: 2 },
  promotion: { paddingTop: 4, paddingHorizontal: 12, paddingBottom: 12 },
  plays: { flexDirection: 'row' },
  tabs: { height: 40, marginTop: 8 },
  tabText: { ...Fonts.Styles.Menu },
  glowing: { ...GLOW_ROOM, textShadowColor: theme.lilac, textShadowRadius: 5 },
  noBar: { backgroundColor: 'transparent' },
  handle: { left: '35%', right: '35%', height: 3, backgroundColor: theme.lilac },
}));
