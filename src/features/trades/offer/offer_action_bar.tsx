import { StyleSheet } from 'react-native';
import { TRANSACTION_STATUS } from '@/constants/league';
import { useAppSelector } from '@/core/store';
import { useAppNavigation } from '@/navigation';
import { getIsOfferMaker, getIsTransactionActionable, getTradeSelection } from '@/rules/trades';
import type { Transaction } from '@/state/league';
import { useSecondsUntil } from '@/ui/indicators';
import { Row } from '@/ui/layout';
import { Duration } from '@/utils/duration';
import { useIsCommish } from '@/v2/fantasy_tab/hooks';
import { TradeFooter } from '../trade_page';
import { DecisionButton, JoinedButtons, OfferButton } from './offer_buttons';
import type { Decisions } from './use_decisions';

interface OfferActionBarProps {
  offer: Transaction;
  myRosterId: number | undefined;
  decisions: Decisions;
}

/** What the viewer can do about a trade: as commissioner, as its maker, or as one who must answer. */
export function OfferActionBar({ offer, myRosterId, decisions }: OfferActionBarProps) {
  const { league_id: leagueId, transaction_id: transactionId, leg } = offer;
  const navigation = useAppNavigation();
  const userId = useAppSelector(({ auth }) => auth.user?.user_id);
  const isCommish = useIsCommish(leagueId);
  const isInReview = offer.status === TRANSACTION_STATUS.PENDING;
  const expiresAt = isInReview ? undefined : offer.settings?.expires_at;
  const secondsLeft = useSecondsUntil(expiresAt && Duration.seconds(expiresAt));
  if (expiresAt && !secondsLeft) return null;
  if (!getIsTransactionActionable(offer, myRosterId, userId, isCommish)) return null;

  const rework = (purpose: 'modifyTradeData' | 'counterTradeData') => () => {
    if (myRosterId === undefined || decisions.running) return;
    navigation.navigate('TradeCenterPlayersScreen', {
      ...{ leagueId, myRosterId, isAllowGoBack: true, [purpose]: { transactionId, leg } },
      rosterIds: offer.roster_ids.filter((id) => id !== myRosterId),
      ...getTradeSelection(offer),
    });
  };

  const buttons = {
    commissioner: (
      <>
        <DecisionButton decisions={decisions} look="solid" name="remove" text="REMOVE TRADE" />
        <DecisionButton
          decisions={decisions}
          look="mintOutline"
          name="process"
          text="PROCESS TRADE"
        />
      </>
    ),
    maker: (
      <>
        <DecisionButton decisions={decisions} look="solid" name="withdraw" text="WITHDRAW" />
        <OfferButton look="mintOutline" onPress={rework('modifyTradeData')} text="MODIFY" />
      </>
    ),
    partner: (
      <>
        <DecisionButton decisions={decisions} look="solid" name="decline" text="DECLINE" />
        <JoinedButtons>
          <OfferButton look="mint" onPress={rework('counterTradeData')} isJoined text="COUNTER" />
          <DecisionButton decisions={decisions} look="mint" name="accept" isJoined text="ACCEPT" />
        </JoinedButtons>
      </>
    ),
  };
  const party = getIsOfferMaker(offer, myRosterId, userId) ? 'maker' : 'partner';
  return (
    <TradeFooter>
      <Row style={styles.bar}>{buttons[isInReview ? 'commissioner' : party]}</Row>
    </TradeFooter>
  );
}

const styles = StyleSheet.create({ bar: { gap: 10 } });
