import { StyleSheet, View } from 'react-native';
import { TRANSACTION_STATUS } from '@/constants/league';
import { useAppSelector } from '@/core/store';
import { getTeamAvatar } from '@/rules/teams';
import { getTradeAcceptedMessage, getTradeSelection, putFirst } from '@/rules/trades';
import type { Transaction } from '@/state/league';
import { Avatar } from '@/ui/avatars';
import { EmptyView, FailedView, LoadingView } from '@/ui/feedback';
import { useIsWindowLow } from '@/ui/hooks';
import { Row } from '@/ui/layout';
import { ValidationMessageBlock, ValidationMessageBlockConstants } from '@/ui/rows';
import { useLeagueValue, useMyRosterId } from '@/v2/fantasy_tab/hooks';
import { useTradeCenterLoad } from '../columns/use_trade_rosters';
import { TradeCenterTradeSummary } from '../summary/trade_center_trade_summary';
import { TradeOfferCountdown } from '../summary/trade_offer_countdown';
import { PAGE_MARGIN, TradePage } from '../trade_page';
import { TradeText } from '../trade_text';
import { TradeOfferVetoContainer } from '../veto/trade_offer_veto_container';
import { OfferActionBar } from './offer_action_bar';
import { useDecisions } from './use_decisions';
import { useOffer } from './use_offer';

interface TradeCenterTransactionScreenProps {
  leagueId: string;
  transactionId: string;
}

const TITLE = 'Trade Offer';

/** One trade: how it stands, what each team gets, and what the viewer can do about it. */
export function TradeCenterTransactionScreen(props: TradeCenterTransactionScreenProps) {
  const { leagueId, transactionId } = props;
  const { offer: stored, pollId, ...offerLoad } = useOffer(leagueId, transactionId);
  const teamsLoad = useTradeCenterLoad(leagueId);
  const myRosterId = useMyRosterId(leagueId);
  const isLow = useIsWindowLow();
  const decisions = useDecisions(stored);
  const offer = decisions.shown;

  if (!offer || !teamsLoad.isHeld) {
    const { loading, hasFailed, retry } = offer ? teamsLoad : offerLoad;
    return (
      <TradePage title={TITLE}>
        {loading && <LoadingView />}
        {hasFailed && <FailedView onRetry={retry} />}
        {!loading && !hasFailed && <EmptyView icon="swap-horizontal" title="This trade is gone" />}
      </TradePage>
    );
  }

  const isReviewed = offer.status === TRANSACTION_STATUS.PENDING && !!pollId;
  // On a turned phone the vote would cover the trade that it is about.
  const scrollsVote = isLow && isReviewed;
  const footer = (
    <>
      <ValidationMessageBlock
        isInset
        messages={decisions.errors}
        type={ValidationMessageBlockConstants.MessageType.Warning}
      />
      {isReviewed ? (
        <TradeOfferVetoContainer offer={offer} pollId={pollId} decisions={decisions} />
      ) : (
        <OfferActionBar offer={offer} myRosterId={myRosterId} decisions={decisions} />
      )}
    </>
  );
  return (
    <TradePage footer={!scrollsVote && footer} title={TITLE} titleRight={<Creator offer={offer} />}>
      <View style={styles.page}>
        <Standing offer={offer} />
        <TradeCenterTradeSummary
          leagueId={leagueId}
          transactionId={transactionId}
          {...getTradeSelection(offer)}
          rosterIds={putFirst(offer.roster_ids, myRosterId)}
        />
      </View>
      {scrollsVote && footer}
    </TradePage>
  );
}

function Creator({ offer }: { offer: Transaction }) {
  const member = useAppSelector(
    ({ league }) => league.usersInLeagueMap[offer.league_id]?.[offer.creator],
  );
  if (!member) return null;
  return (
    <Row style={styles.creator}>
      <Avatar avatar={getTeamAvatar(member)} displayName={member.display_name} width={24} />
      <TradeText look="item" style={styles.name}>
        {member.display_name}
      </TradeText>
    </Row>
  );
}

/** The time that an offer has left, what becomes of an accepted one, or how it has ended. */
function Standing({ offer }: { offer: Transaction }) {
  const { status, status_updated: updated, settings, metadata } = offer;
  const review = useLeagueValue(offer.league_id, (league) =>
    updated ? getTradeAcceptedMessage(updated, league?.settings) : undefined,
  );
  if (status === TRANSACTION_STATUS.PROPOSED) {
    return <TradeOfferCountdown expiresAt={settings?.expires_at} />;
  }
  const texts: Partial<Record<typeof status, string>> = {
    pending: review,
    complete: 'This trade has been completed.',
    rejected: metadata?.notes ?? 'This trade was rejected.',
    failed: `This trade could not be completed. ${metadata?.notes ?? ''}`,
  };
  return texts[status] ? (
    <TradeText isQuiet look="body" numberOfLines={3}>
      {texts[status]}
    </TradeText>
  ) : null;
}

const styles = StyleSheet.create({
  page: { gap: 14, paddingHorizontal: PAGE_MARGIN },
  creator: { gap: 6, maxWidth: '45%' },
  name: { flexShrink: 1 },
});
