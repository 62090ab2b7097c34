/*
 * Shows a league's pending trades in a card, each opening its offer when pressed. The list is read
 * from the store, and the request made here fills that same store, so a trade disappears by itself
 * once its status changes.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { TRANSACTION_STATUS, TRANSACTION_TYPE } from '@/constants/league';
import { useAppSelector } from '@/core/store';
import { filterLeagueIdTransactions, getAllLeagueTransactions } from '@/state/league';
import { Touchable } from '@/ui/buttons';
import { LeagueSectionCard } from '@/ui/cards';
import { useLoadWhenMissing } from '@/ui/hooks';
import { useLeagueSport } from '@/v2/fantasy_tab/hooks';
import { TradeTransactionItem } from '@/v2/fantasy_tab/transactions/trade_transaction_item';
import { openOffer } from '../open_trade_center';

const { TRADE } = TRANSACTION_TYPE;
const { PENDING } = TRANSACTION_STATUS;

interface TradeReviewProps {
  leagueId: string;
  style?: StyleProp<ViewStyle>;
}

/** The trades that wait out their review; nothing without one. Its host shows it to commissioners only. */
export function TradeReviewForCommissioner({ leagueId, style }: TradeReviewProps) {
  const sport = useLeagueSport(leagueId) ?? '';
  // The filter builds a new array on each call. It stands outside the selector because a result
  // compared by reference would look changed every time.
  const trades = useAppSelector((state) => filterLeagueIdTransactions(state, leagueId)).filter(
    ({ type, status }) => type === TRADE && status === PENDING,
  );
  // Must stay above the early return: an empty list is just the case in which the request is
  // needed, and hooks have to run in every render. It asks for trades with the pending status
  // only.
  useLoadWhenMissing(`trades under review ${leagueId}`, (dispatch) =>
    dispatch(getAllLeagueTransactions(leagueId, [], [TRADE], [], [PENDING])),
  );
  if (trades.length === 0) return null;
  return (
    <LeagueSectionCard icon="swap-horizontal" style={style} title="Trade Review For Commissioner">
      {trades.map((trade) => (
        <Touchable
          key={trade.transaction_id}
          onPress={() => openOffer(leagueId, trade.transaction_id)}
        >
          <TradeTransactionItem displayDate displayStatus sport={sport} transaction={trade} />
        </Touchable>
      ))}
    </LeagueSectionCard>
  );
}
