/*
 * Lays out the panel below an offer under review: the league's poll first and, for a commissioner,
 * two decision buttons under a dividing line. The poll is given ids alone and finds its own data,
 * while the buttons work through the `decisions` object from the parent. No state is held here.
 */
import { View } from 'react-native';
import type { Transaction } from '@/state/league';
import { Row } from '@/ui/layout';
import { createThemedStyleSheet } from '@/ui/theme';
import { useIsCommish } from '@/v2/fantasy_tab/hooks';
import { DecisionButton } from '../offer/offer_buttons';
import type { Decisions } from '../offer/use_decisions';
import { TradeFooter } from '../trade_page';
import { TradeText } from '../trade_text';
import { TradeVetoPoll } from './trade_veto_poll';

interface TradeOfferVetoContainerProps {
  offer: Transaction;
  /**
   * Handed on to TradeVetoPoll, which looks the poll up in the store by it.
   */
  pollId: string;
  /**
   * Both buttons share this object, and each picks its decision from it by `name`.
   */
  decisions: Decisions;
}

/** The panel under a trade on which the league votes. A commissioner can end the review at once. */
export function TradeOfferVetoContainer({
  offer,
  pollId,
  decisions,
}: TradeOfferVetoContainerProps) {
  const { league_id: leagueId, transaction_id: transactionId } = offer;
  const styles = themed.useThemedStyles();
  const isCommish = useIsCommish(leagueId);
  // TradeFooter limits its own width and centres itself, so the background and the rounded corners
  // belong to the outer View: in a wide parent they reach past the footer's content.
  return (
    <View style={styles.panel}>
      <TradeFooter>
        <TradeVetoPoll leagueId={leagueId} transactionId={transactionId} pollId={pollId} />
        {isCommish && (
          <View style={styles.powers}>
            <TradeText isQuiet look="label">
              COMMISH POWERS: OVERRULE VETO PROCESS
            </TradeText>
            <Row style={styles.buttons}>
              <DecisionButton decisions={decisions} look="outline" name="remove" text="REMOVE" />
              <DecisionButton decisions={decisions} look="green" name="process" text="PROCESS" />
            </Row>
          </View>
        )}
      </TradeFooter>
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  panel: {
    paddingTop: 6,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: theme.backgroundDark,
  },
  powers: { gap: 8, marginTop: 6, paddingTop: 10, borderTopWidth: 1, borderColor: theme.gray600 },
  buttons: { gap: 12 },
}));
