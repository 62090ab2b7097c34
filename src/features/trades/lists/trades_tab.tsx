/*
 * Puts the trade block and two sections of trades into one scrolling list. The component flattens
 * them into items with a kind and a key, and renderItem draws each by its kind. The trades come
 * from the store, while useTradesOnceSeen requests them once the tab has been selected and reports
 * loading and failure. Those two states are shown only in place of an empty history.
 */
import { FlashList } from '@shopify/flash-list';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppImages } from '@/assets/catalogues/general';
import { AnalyticsTracker } from '@/core/analytics';
import { LEAGUE_HEADER_HEIGHT, useBottomTabBarControls } from '@/navigation';
import { getAllLeagueTransactions, getLeaguePlayersStatus, type Transaction } from '@/state/league';
import { Touchable } from '@/ui/buttons';
import { FailedView, LoadingView } from '@/ui/feedback';
import { useDidUpdateEffect, useHasBeen, useLoadWhenMissing, useReturns } from '@/ui/hooks';
import { Picture } from '@/ui/images';
import { AppTabView } from '@/ui/tabs';
import { useAppTheme } from '@/ui/theme';
import {
  useLeagueSport,
  useLeagueTransactionsForRosterId,
  useMyRosterId,
} from '@/v2/fantasy_tab/hooks';
import { TradeBlockList } from '../block/trade_block_list';
import { startTrade } from '../open_trade_center';
import { TradeText } from '../trade_text';
import { TradeCard } from './trade_card';
import { NoTrades, TradeListTitle, type TradeListType } from './trade_center_lists';

/**
 * Holds for each section by itself, so the list has at most 2 + 11 + 11 = 24 items, headers
 * included, and at least 6.
 */
const MOST_TRADES = 10;
const TAB_KEY = 'trade';

/**
 * The keys share one list and must not collide: trades use their id, headers their title or a
 * fixed word, and empty sections their type.
 */
type Item = { key: string } & (
  | { kind: 'header'; title: string; hasButton?: boolean }
  | { kind: 'trade_block' }
  | { kind: 'empty'; type: TradeListType }
  | { kind: 'trade'; trade: Transaction }
);

/**
 * A section is never without a row below its header: if there are no trades, a single 'empty' item
 * takes their place.
 */
function listSection(title: string, type: TradeListType, trades: readonly Transaction[]): Item[] {
  const cards = trades.map((trade): Item => ({ kind: 'trade', key: trade.transaction_id, trade }));
  const empty: Item = { kind: 'empty', key: type, type };
  return [{ kind: 'header', key: title, title }, ...(cards.length ? cards : [empty])];
}

/** A league's trade block and the user's trades, open and past. */
export function TradesTab({ leagueId, isMini }: { leagueId: string; isMini?: boolean }) {
  const { height, scrollViewProps } = useBottomTabBarControls();
  const rosterId = useMyRosterId(leagueId);
  const active = useLeagueTransactionsForRosterId(leagueId, rosterId, 'active', MOST_TRADES);
  const past = useLeagueTransactionsForRosterId(leagueId, rosterId, 'history', MOST_TRADES);
  const { loading, hasFailed, retry } = useTradesOnceSeen(leagueId);

  AppTabView.useDeepLinkSubTabKeyNavigation({ enabled: !isMini });
  const { innerKey, setInnerKey } = AppTabView.useInnerTabViewContext();
  // Clearing the key runs the effect once more, and that run finds nothing left to do.
  useEffect(() => {
    if (innerKey === TAB_KEY) setInnerKey(undefined);
  }, [innerKey, setInnerKey]);

  const items: Item[] = [
    { kind: 'header', key: 'title', title: 'Trade Block', hasButton: true },
    { kind: 'trade_block', key: 'block' },
    ...listSection('Active Trades', 'active', active),
    ...listSection('Trade History', 'history', past),
  ];

  const renderItem = ({ item }: { item: Item }) => {
    if (item.kind === 'trade') return <TradeCard leagueId={leagueId} transaction={item.trade} />;
    if (item.kind === 'trade_block')
      return <TradeBlockList leagueId={leagueId} showTitle={false} />;
    if (item.kind === 'header') {
      return (
        <TradeListTitle title={item.title}>
          {item.hasButton && <TradeButton leagueId={leagueId} />}
        </TradeListTitle>
      );
    }
    // The open trades come with the league; only the past ones wait for this tab's request.
    if (item.type === 'history' && loading) return <LoadingView />;
    // Reached only without past trades. If some are already in the store, a failed request goes
    // unseen here and is repeated when the tab is selected again.
    if (item.type === 'history' && hasFailed) return <FailedView onRetry={retry} />;
    return <NoTrades leagueId={leagueId} onPropose={() => startTrade(leagueId)} type={item.type} />;
  };

  // The padding stands after the spread props and so wins over a content style among them, while
  // the setting for taps stands before and can be overridden. The item type lets the list reuse a
  // row only for another of the same kind.
  return (
    <View style={styles.tab}>
      <FlashList
        keyboardShouldPersistTaps="handled"
        {...scrollViewProps}
        contentContainerStyle={{ paddingBottom: height + LEAGUE_HEADER_HEIGHT + 16 }}
        data={items}
        getItemType={({ kind }) => kind}
        keyExtractor={({ key }) => key}
        maintainVisibleContentPosition={{ disabled: true }}
        renderItem={renderItem}
        showsVerticalScrollIndicator={false}
      />
    </View>
  );
}

/** Loads when the tab is first selected, and at the next time if that failed. Then the league's events keep it right. */
function useTradesOnceSeen(leagueId: string) {
  const sport = useLeagueSport(leagueId);
  // Outside a tab view there is no context; the list then counts as focused and loads at once.
  const isFocused = AppTabView.useTabViewContext()?.isFocused ?? true;
  const isSeen = useHasBeen(isFocused);
  // Tracked once the tab is seen, and again if the sport changes after that.
  useEffect(() => {
    if (isSeen) AnalyticsTracker.trackViewRightPanel(`trade_${sport}`);
  }, [isSeen, sport]);
  // Both requests count as one load: if either fails, the whole has failed and a retry sends both
  // again. The key holds the league and the value of useReturns, so a change in either makes it a
  // different load.
  const load = useLoadWhenMissing(
    `trades and trade block ${leagueId} ${useReturns()}`,
    (dispatch) =>
      Promise.all([
        dispatch(getAllLeagueTransactions(leagueId)),
        dispatch(getLeaguePlayersStatus(leagueId)),
      ]),
    isSeen,
  );
  // Depends on the focus alone. A request that fails while the tab stays selected is not repeated
  // at once, but waits for the retry button or the next selection.
  useDidUpdateEffect(() => isFocused && load.hasFailed && load.retry(), [isFocused]);
  return load;
}

function TradeButton({ leagueId }: { leagueId: string }) {
  // One colour for the word and the icon, taken from the league's sport.
  const color = useAppTheme().getColorForSport(useLeagueSport(leagueId));
  return (
    <Touchable hitSlop={8} onPress={() => startTrade(leagueId)} style={styles.button}>
      <TradeText color={color} look="item">
        TRADE
      </TradeText>
      <Picture size={24} source={AppImages.trade} tintColor={color} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tab: { flex: 1 },
  button: { flexDirection: 'row', alignItems: 'center', gap: 6, height: 32 },
});
