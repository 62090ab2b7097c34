/*
 * Holds the picks board and the layers over it: the entry slip, the notice of a full slip and the
 * payout notice. One state value names the open layer, so opening one closes another; picks
 * events, the slip bar and the layers' own callbacks all change it. Loading and refreshing run in
 * a circle: the board asks for a refresh, the data initializer sees the flag, and its completion
 * clears it. Further loaders without a view of their own fetch odds, pick totals and the user's
 * profile.
 */
import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useState } from 'react';
import { Animated, View } from 'react-native';
import { showToast } from '@/core/message_bus';
import { useAppSelector } from '@/core/store';
import type { PlacedEntry } from '@/features/contests/entry/log_share_exit';
import { DataInitializer } from '@/features/data_initializer';
import { WalletCurrenciesLoader } from '@/features/wallet/balance/wallet_currencies_loader';
import { navigateMain, useAppNavigation, useBottomTabBarControls } from '@/navigation';
import { getGameDay } from '@/rules/games';
import { formatMoney } from '@/rules/wallet';
import { gamePickTotalsByDate, gamePickTotalsByWeek, overUnderOdds } from '@/state/dfs';
import { myUserProfile } from '@/state/wallet';
import { useLoadWhenMissing, useReturns } from '@/ui/hooks';
import { BelowStatusBar } from '@/ui/layout';
import { BottomSheetModal, SHEET_LOOK } from '@/ui/sheets';
import { createThemedStyleSheet } from '@/ui/theme';
import { PicksBoardContent } from './board/picks_board_content';
import { SlipBar } from './board/slip_bar';
import { SquadChatButton } from './board/squad_chat_button';
import { PicksService } from './lines/picks_service';
import { PreGameOverUnderDataHandler } from './lines/pre_game_over_under_data_handler';
import { ActiveContestDecision } from './slip/active_contest_decision';
import { EntrySlipSheet } from './slip/entry_slip_sheet';
import { MaxDynamicPayoutModal } from './slip/max_dynamic_payout_modal';
import { type SelectedLine, usePicksEvents } from './slip/picks_events';
import { type LinkedEntry, useLinkedEntry } from './start/use_linked_entry';

/**
 * The linked entry's own fields are gathered by the rest parameter and passed on as one object.
 */
interface PicksContainerProps extends LinkedEntry {
  header?: ReactNode;
  /** False while a push leads elsewhere: the links of this tab wait. */
  isReady: boolean;
  deepLinkSport?: string;
}

/**
 * Undefined, the starting value, means that no layer is open.
 */
type Layer = 'slip' | 'full' | 'max_payout';

/**
 * Height and margin also go into the board's footer offset, so the list's end can clear the
 * floating row.
 */
const ROW_HEIGHT = 56;
const ROW_MARGIN = 8;

/** The board with the slip, and what the slip has to say or to ask. */
export function PicksContainer({ header, isReady, deepLinkSport, ...link }: PicksContainerProps) {
  const styles = themed.useThemedStyles();
  const { animation, height: barHeight } = useBottomTabBarControls();
  // This is the wish, not what is seen: the slip also needs focus and a finished tutorial, and
  // appears later if those come true while the wish stands.
  const [layer, setLayer] = useState<Layer>();
  const [heldLine, setHeldLine] = useState<SelectedLine>();
  const [placed, setPlaced] = useState<PlacedEntry>();
  // True until the first load completes; later refreshes use the other flag and leave this one
  // alone.
  const [isLoading, setIsLoading] = useState(true);
  const [isRefreshing, setIsRefreshing] = useState(false);
  const [isInviting, setIsInviting] = useState(false);
  const isFocused = useIsFocused();
  const { isFocused: isPageFocused } = useAppNavigation();
  const isIntroduced = useAppSelector((state) => state.nativePopup.hasCompletedSquadTutorial);
  const close = () => setLayer(undefined);
  // Clearing the placed entry first makes the sheet open on the slip and not on the last
  // confirmation.
  const openSlip = () => {
    setPlaced(undefined);
    setLayer('slip');
  };
  // The sheet may have been closed while the answer was on its way.
  const showPlaced = (entry: PlacedEntry) => {
    setPlaced(entry);
    setLayer('slip');
    // Focus is asked for at this moment, not taken from the last render. If the user is elsewhere,
    // a toast tells him, and the layer set above shows the confirmation when he returns.
    if (isPageFocused()) return;
    const text = `Your ${formatMoney(entry.parlay.currency_amount)} entry is in`;
    showToast({ icon: 'success', text });
  };
  // Both notices close through this: true leads back to the slip, false to the bare board.
  const closeNotice = (showSlip: boolean) => (showSlip ? openSlip() : close());

  usePicksEvents({
    // An explicit wish wins; without one the slip toggles. With the full-slip notice open, a
    // toggle therefore opens the slip.
    toggle_slip: (wish) => ((wish?.isVisible ?? layer !== 'slip') ? openSlip() : close()),
    toggle_slip_decision: () => setLayer('full'),
    toggle_max_payout_modal: (line) => {
      // The line is kept beside the layer because the payout notice needs it as long as it is
      // shown.
      setHeldLine(line);
      setLayer('max_payout');
    },
  });
  // While a push leads elsewhere an empty object is passed, so the hook is still called on each
  // render but gets no link.
  useLinkedEntry(isReady ? link : {});
  // Whether the user has shown who he is decides what reminds him of a deposit, and the way there.
  const isIdentityKnown = useAppSelector(({ wallet }) => wallet.hasFetchedUserProfile);
  // The last argument holds the request back once the profile has been fetched.
  useLoadWhenMissing('identity', (dispatch) => dispatch(myUserProfile()), !isIdentityKnown);

  // As the animation goes from 0 to 1 the row moves down by the tab bar's height, from 8 above the
  // bar to 8 above the container's bottom edge.
  const translateY = animation.interpolate({ inputRange: [0, 1], outputRange: [0, barHeight] });
  return (
    <View style={styles.container}>
      <BelowStatusBar style={styles.board}>
        <PicksBoardContent
          deepLinkSport={deepLinkSport}
          footerOffset={barHeight + ROW_HEIGHT + 3 * ROW_MARGIN}
          header={header}
          isInviting={isInviting}
          isLoading={isLoading}
          isRefreshing={isRefreshing}
          onInvite={setIsInviting}
          onRefresh={() => {
            // Two things are renewed: the flag sets off the data initializer, and the call below
            // reloads the shown lines. The flag is cleared by the initializer's completion and
            // doesn't wait for the lines.
            setIsRefreshing(true);
            PicksService.Cache.reloadShownLines();
          }}
          renderLoaders={(sport) => <GameTotalsLoader key={sport} sport={sport} />}
        />
      </BelowStatusBar>
      {!isInviting && (
        <Animated.View
          style={[styles.row, { bottom: barHeight + ROW_MARGIN, transform: [{ translateY }] }]}
        >
          <SlipBar onPress={openSlip} />
          <SquadChatButton />
        </Animated.View>
      )}

      {/* It waits for a newcomer's tutorial, and below whatever else is shown. */}
      <EntrySlipSheet
        isVisible={layer === 'slip' && isFocused && isIntroduced}
        onClose={close}
        onPlaced={showPlaced}
        onShowEntries={() => navigateMain('PicksEntriesModal')}
        placed={placed}
      />
      <BottomSheetModal
        {...SHEET_LOOK}
        icon={undefined}
        label="Entry slip is full"
        padding={0}
        isVisible={layer === 'full'}
        onClose={close}
      >
        <ActiveContestDecision onClose={closeNotice} />
      </BottomSheetModal>
      <MaxDynamicPayoutModal
        isVisible={layer === 'max_payout'}
        onClose={closeNotice}
        selectedLineInfo={heldLine}
      />

      <PreGameOverUnderDataHandler />
      <WalletCurrenciesLoader />
      <DataInitializer
        isRefreshing={isRefreshing}
        onRefreshComplete={() => {
          // The first load and a later refresh end here alike, so both flags are cleared whichever
          // was running.
          setIsLoading(false);
          setIsRefreshing(false);
        }}
        requests={['ScoresForDFS', 'MyParlays', 'Teams', 'LiveScores']}
      />
    </View>
  );
}

/** How often a sport's games are picked, and what entries without a price of their own pay. */
function GameTotalsLoader({ sport }: { sport: string }) {
  // Season, type and week are selected one by one, so other changes to the sport's info cause no
  // redraw.
  const season = useAppSelector(({ sportInfo }) => sportInfo[sport]?.season);
  const seasonType = useAppSelector(({ sportInfo }) => sportInfo[sport]?.season_type);
  const week = useAppSelector(({ sportInfo }) => sportInfo[sport]?.week);
  const returns = useReturns();
  // The count of returns is part of both keys, so coming back to the screen makes a new key and a
  // new load. The odds key names no sport, as the request takes none.
  useLoadWhenMissing(`picks odds ${returns}`, (dispatch) => dispatch(overUnderOdds()));
  useLoadWhenMissing(
    `pick totals ${sport} ${season} ${seasonType} ${week} ${returns}`,
    async (dispatch) => {
      // The condition passed below already waits for season and type; this check also narrows
      // their types for the requests.
      if (!season || !seasonType) return {};
      const period = { sport, season, seasonType };
      // Football is counted by week, other sports by the current game day. Without a week,
      // football falls back to the day too.
      return sport === 'nfl' && week
        ? dispatch(gamePickTotalsByWeek({ ...period, week }))
        : dispatch(gamePickTotalsByDate({ ...period, date: getGameDay() }));
    },
    !!season && !!seasonType,
  );
  return null;
}

/**
 * The row floats over the board, and box-none lets touches in its gaps reach the list beneath
 * while its buttons still respond.
 */
const themed = createThemedStyleSheet((theme) => ({
  container: { flex: 1, backgroundColor: theme.backgroundBase },
  board: { flex: 1 },
  row: {
    position: 'absolute',
    left: 12,
    right: 12,
    height: ROW_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 12,
    pointerEvents: 'box-none',
  },
}));
