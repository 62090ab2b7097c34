/*
 * Lists the user's trades of one type, or tells that there are none. The type goes through the
 * whole chain: it selects the trades in the hook, the text for an empty list and whether a link to
 * propose a trade may appear. The title and the empty state are exported, so that a list with its
 * own scrolling can build the same sections from them.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppImages } from '@/assets/catalogues/general';
import { useAppSelector } from '@/core/store';
import { navigateMain } from '@/navigation';
import { getIsShowLeagueTrade } from '@/state/league';
import { LoadingView } from '@/ui/feedback';
import { Picture } from '@/ui/images';
import { Center, Row } from '@/ui/layout';
import { useLeagueTransactionsForRosterId, useMyRosterId } from '@/v2/fantasy_tab/hooks';
import { TradeLink } from '../trade_link';
import { PAGE_MARGIN } from '../trade_page';
import { TradeText } from '../trade_text';
import { TradeCard } from './trade_card';

/**
 * The keys double as the list types, so a new type needs its text here, and the hook that fetches
 * the trades has to accept it as well.
 */
const EMPTY_TEXTS = { active: 'No active trades...', history: 'No trade history yet...' };

export type TradeListType = keyof typeof EMPTY_TEXTS;

interface TradeCenterListsProps {
  leagueId: string;
  type: TradeListType;
  title?: string;
  /**
   * Left out, no limit is handed to the hook.
   */
  limit?: number;
  /** The trades are still on their way. */
  initLoading?: boolean;
}

/** The user's open or past trades, for a page that scrolls by itself. */
export function TradeCenterLists({
  leagueId,
  type,
  title,
  limit,
  initLoading,
}: TradeCenterListsProps) {
  // The trades are read from the store and not requested here, so whoever shows this list must see
  // to the loading.
  const trades = useLeagueTransactionsForRosterId(leagueId, useMyRosterId(leagueId), type, limit);
  const propose = () => navigateMain('TradeCenterPartnersScreen', { leagueId });
  // Loading shows only while the list is empty. Trades that are already in the store stay visible
  // even if initLoading is set.
  return (
    <View>
      {!!title && <TradeListTitle title={title} />}
      {trades.map((trade) => (
        <TradeCard key={trade.transaction_id} leagueId={leagueId} transaction={trade} />
      ))}
      {trades.length === 0 &&
        (initLoading ? (
          <LoadingView />
        ) : (
          <NoTrades leagueId={leagueId} type={type} onPropose={propose} />
        ))}
    </View>
  );
}

/**
 * The children stand at the right end, since the title takes up the free width.
 */
export const TradeListTitle = ({ title, children }: { title: string; children?: ReactNode }) => (
  <Row style={styles.title}>
    <TradeText look="name" role="heading" style={styles.titleText}>
      {title}
    </TradeText>
    {children}
  </Row>
);

interface NoTradesProps extends Pick<TradeCenterListsProps, 'leagueId' | 'type'> {
  onPropose: () => void;
}

export function NoTrades({ leagueId, type, onPropose }: NoTradesProps) {
  // The link needs both an active list and a league that shows trading; an empty history never
  // offers it.
  const canTrade = useAppSelector((state) => getIsShowLeagueTrade(state, leagueId));
  return (
    <Center style={styles.empty}>
      <Picture size={60} source={AppImages.trade_circle2} />
      <TradeText isQuiet look="body">
        {EMPTY_TEXTS[type]}
      </TradeText>
      {type === 'active' && canTrade && <TradeLink onPress={onPropose} text="PROPOSE A TRADE" />}
    </Center>
  );
}

const styles = StyleSheet.create({
  title: { minHeight: 48, marginTop: 4, paddingHorizontal: PAGE_MARGIN },
  titleText: { flex: 1, fontSize: 16 },
  empty: { gap: 8, paddingVertical: 12 },
});
