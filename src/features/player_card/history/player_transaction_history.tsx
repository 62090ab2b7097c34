import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store';
import {
  getLeagueRosters,
  getTransactionsByPlayer,
  getUsersInLeague,
  type Transaction,
} from '@/state/league';
import { Touchable } from '@/ui/buttons';
import { FailedView, LoadingView } from '@/ui/feedback';
import { useLoadWhenMissing } from '@/ui/hooks';
import { Icon } from '@/ui/icons';
import { AppText } from '@/ui/text';
import { Fonts, useGetTheme } from '@/ui/theme';
import { CARD_INSET } from '../card_section';
import { TransactionHistoryItem } from './transaction_history_item';

const AT_FIRST = 5;

interface HistoryProps {
  leagueId: string;
  playerId: string;
}

/** One season's rows. They don't wait for its managers, whose names fill in. */
function LeagueTransactionHistory(props: HistoryProps & { transactions: readonly Transaction[] }) {
  const { leagueId, playerId, transactions } = props;
  useLoadWhenMissing(
    `members ${leagueId}`,
    (dispatch) => dispatch(getUsersInLeague(leagueId)),
    useAppSelector(({ league }) => !league.usersInLeagueMap[leagueId]),
  );
  useLoadWhenMissing(
    `rosters ${leagueId}`,
    (dispatch) => dispatch(getLeagueRosters(leagueId)),
    useAppSelector(({ league }) => !league.rostersInLeagueMap[leagueId]),
  );
  return transactions.map(
    (transaction, index) =>
      transaction.league_id === leagueId && (
        <TransactionHistoryItem
          isStriped={index % 2 === 0}
          key={transaction.transaction_id}
          playerId={playerId}
          transaction={transaction}
        />
      ),
  );
}

/** What has happened to a player in a league and its earlier seasons, the latest first. */
export function PlayerTransactionHistory({ leagueId, playerId }: HistoryProps) {
  const theme = useGetTheme();
  const [isExpanded, setIsExpanded] = useState(false);
  const { loading, hasFailed, result, retry } = useLoadWhenMissing(
    `transactions ${leagueId} ${playerId}`,
    (dispatch) => dispatch(getTransactionsByPlayer(leagueId, playerId)),
  );
  if (loading) return <LoadingView />;
  if (hasFailed) return <FailedView onRetry={retry} />;
  const all = result?.transactions ?? [];
  if (!all.length) {
    const backgroundColor = theme.transHistoryRowHighlightColor;
    return (
      <AppText color={theme.transHistoryBodyTextColor} style={[styles.none, { backgroundColor }]}>
        No transaction history
      </AppText>
    );
  }

  const shown = isExpanded ? all : all.slice(0, AT_FIRST);
  const divider = (
    <View style={[styles.divider, { backgroundColor: theme.transHistoryViewAllDivider }]} />
  );
  return (
    <View>
      {[...new Set(shown.map(({ league_id }) => league_id))].map((id) => (
        <LeagueTransactionHistory key={id} leagueId={id} playerId={playerId} transactions={shown} />
      ))}
      {shown.length < all.length && (
        <Touchable onPress={() => setIsExpanded(true)} style={styles.viewAll}>
          {divider}
          <AppText color={theme.transHistoryViewAllColor} style={styles.viewAllText}>
            View All
          </AppText>
          <Icon color={theme.transHistoryViewAllColor} name="chevron-down" size={14} />
          {divider}
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  none: { ...Fonts.Styles.Body2, padding: CARD_INSET, textAlign: 'center' },
  viewAll: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: CARD_INSET,
  },
  viewAllText: { ...Fonts.Styles.TextCtaSmall, textTransform: 'uppercase' },
  divider: { flex: 1, height: 1 },
});
