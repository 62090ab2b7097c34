/*
 * Loads a league's transactions into the store, then filters what the store holds for the
 * statuses, team and type asked for, and draws trades and other moves with different rows. The
 * number of pages decides both how many rows show and how many are requested, so asking for more
 * changes the load key. What stands below the rows, be it an error, a spinner, a note or a button,
 * is chosen in one place.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { TRANSACTION_STATUS, TRANSACTION_TYPE } from '@/constants/league';
import { type AppDispatch, useAppDispatch, useAppSelector } from '@/core/store';
import { openOffer } from '@/features/trades/open_trade_center';
import {
  filterLeagueIdTransactions,
  getAllLeagueTransactions,
  type Transaction,
} from '@/state/league';
import { OutlineButton, Touchable } from '@/ui/buttons';
import { FailedView, LoadingView } from '@/ui/feedback';
import { useLoadWhenMissing } from '@/ui/hooks';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { useLeagueSport, useMyRosterId, useOnTopicReturn } from '../hooks';
import { RosterMovesItem } from './roster_moves_item';
import { TradeTransactionItem } from './trade_transaction_item';
import { TransactionTotals } from './transaction_totals';

const PAGE_SIZE = 25;

interface LeagueTransactionListProps {
  leagueId: string;
  includeStatus: readonly Transaction['status'][];
  rosterId?: number;
  type?: Transaction['type'];
  /** Only so many of the latest. Without it, the list goes on page by page. */
  maxNumber?: number;
  hideDivider?: boolean;
  showTotalCountsForRoster?: boolean;
}

/** An open claim is its maker's secret, and has a list of its own. */
const isOpenClaim = ({ type, status }: Transaction) =>
  type === TRANSACTION_TYPE.WAIVER && status === TRANSACTION_STATUS.PENDING;

/** A league's transactions, the latest first. It scrolls with its host. */
export function LeagueTransactionList(props: LeagueTransactionListProps) {
  const { leagueId, includeStatus, rosterId, type, maxNumber } = props;
  const styles = themed.useThemedStyles();
  const sport = useLeagueSport(leagueId) ?? '';
  const myRosterId = useMyRosterId(leagueId);
  const [pages, setPages] = useState(1);
  // Without a maximum, two pages show 50 rows and 51 are requested.
  const shown = maxNumber ?? pages * PAGE_SIZE;
  // Totals need a team as well as the flag. The request then names no type and no limit, and the
  // type is applied only to the rows further down.
  const hasTotals = !!props.showTotalCountsForRoster && !!rosterId;

  // Totals count all that a team has done; otherwise one more than is shown tells of a next page.
  const [types, limit] = hasTotals ? [[]] : [type ? [type] : [], shown + 1];
  const rosterIds = rosterId ? [rosterId] : [];
  const load = (dispatch: AppDispatch) =>
    dispatch(getAllLeagueTransactions(leagueId, rosterIds, types, [], includeStatus, limit));
  // The key holds all that the request depends on. Going from a limit of 26 to 51 makes a new key,
  // and so a new load.
  const { loading, hasFailed, retry } = useLoadWhenMissing(
    ['transactions', leagueId, rosterIds, types, includeStatus, limit].join('/'),
    load,
  );
  const dispatch = useAppDispatch();
  // Runs the same request again without going through the loading hook, so the rows stay in view
  // meanwhile.
  useOnTopicReturn(leagueId, () => void load(dispatch));

  // The selector knows only the league, so status and team are checked here. With a team chosen, a
  // transaction without roster ids drops out.
  const ofAllTypes = useAppSelector((state) => filterLeagueIdTransactions(state, leagueId)).filter(
    (transaction) =>
      includeStatus.includes(transaction.status) &&
      !isOpenClaim(transaction) &&
      (!rosterId || transaction.roster_ids?.includes(rosterId)),
  );
  const matching = ofAllTypes.filter((transaction) => !type || transaction.type === type);

  function renderItem(transaction: Transaction) {
    const item = { transaction, sport, displayStatus: true, displayDate: true };
    if (transaction.type !== TRANSACTION_TYPE.TRADE) return <RosterMovesItem {...item} />;
    // The trade is told whose side to take only when the list is of the user's own team.
    const forRosterId = rosterId === myRosterId ? rosterId : undefined;
    return (
      <Touchable onPress={() => openOffer(leagueId, transaction.transaction_id)}>
        <TradeTransactionItem {...item} forRosterId={forRosterId} />
      </Touchable>
    );
  }

  // Failure comes first, so a retry is offered even below rows that are already there.
  function renderEnd() {
    if (hasFailed) return <FailedView onRetry={retry} />;
    if (matching.length === 0) {
      return loading ? <LoadingView /> : <AppText style={styles.none}>No transactions yet</AppText>;
    }
    // After a tap 50 rows may show while only 26 are held. The count alone would then hide the
    // button, so it stays, with its spinner, until the load ends.
    const isGrowing = loading && pages > 1;
    if (maxNumber || (matching.length <= shown && !isGrowing)) return null;
    return (
      <OutlineButton loading={isGrowing} onPress={() => setPages(pages + 1)} text="SHOW MORE" />
    );
  }

  return (
    <View>
      {hasTotals && !loading && !hasFailed && <TransactionTotals transactions={ofAllTypes} />}
      {matching.slice(0, shown).map((transaction, index) => (
        <View
          key={transaction.transaction_id}
          style={[styles.row, index > 0 && !props.hideDivider && styles.divided]}
        >
          {renderItem(transaction)}
        </View>
      ))}
      {renderEnd()}
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  row: { paddingVertical: 12 },
  divided: { borderTopWidth: 1, borderColor: theme.gray600 },
  none: { ...Fonts.Styles.Body2, paddingVertical: 16, color: theme.secondaryText },
}));
