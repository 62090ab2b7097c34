import { StyleSheet, View } from 'react-native';
import { useAppNavigation } from '@/navigation';
import { GradientButton } from '@/ui/buttons';
import { EmptyView } from '@/ui/feedback';
import { TradeLink } from '../trade_link';
import { TradePage } from '../trade_page';
import { useTradeCenterExit } from './use_trade_center_exit';

interface OfferSentProps {
  leagueId: string;
  transactionId: string;
}

/** What the composer has become when the user is back from sending its trade. */
export function OfferSent({ leagueId, transactionId }: OfferSentProps) {
  const navigation = useAppNavigation();
  const exit = useTradeCenterExit();
  // A second press while the trade center leaves must not take the league along.
  const done = () => navigation.isFocused() && exit.close();
  // In this screen's place: once the offer is withdrawn, there is nothing to come back to.
  const view = () => exit.turnTo('TradeCenterTransactionScreen', { leagueId, transactionId });
  return (
    <TradePage onLeave={done} title="Trade Proposal">
      <EmptyView
        icon="checkmark"
        message="Until it is answered, you can modify or withdraw it under Active Trades."
        title="Your offer has been sent"
      >
        <View style={styles.ways}>
          <GradientButton onPress={done} style={styles.done} text="DONE" />
          <TradeLink onPress={view} text="VIEW OFFER" />
        </View>
      </EmptyView>
    </TradePage>
  );
}

const styles = StyleSheet.create({
  ways: { alignItems: 'center', gap: 12, marginTop: 16 },
  done: { minWidth: 180 },
});
