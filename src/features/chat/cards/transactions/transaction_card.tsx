import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { openGlobalModal } from '@/core/message_bus';
import { DailyDraftPromoBanner } from '@/features/contests/promotions/daily_draft_promo_banner';
import { TradeVetoPoll } from '@/features/trades/veto/trade_veto_poll';
import { parseWaiverTransactions, type WaiverResult } from '@/rules/league';
import { Pill } from '@/ui/buttons';
import { useAppWindowDimensions } from '@/ui/hooks';
import { FlexFill, Row } from '@/ui/layout';
import { useAppTheme, useGetTheme } from '@/ui/theme';
import type { ById } from '@/utils/records';
import { ChatText } from '../../row/chat_text';
import { CardFrame } from '../card_frame';
import { listOf } from '../sent_data';
import type { CardProps } from '../types';
import { Manager, Pairs, renderPlayers, TradeSides } from './trade_sides';
import type { RosterSide, TransactionSummary } from './types';

interface LayoutProps extends Pick<CardProps<unknown>, 'showReactionsOnLongPress'> {
  messageId?: string;
  /** Of the first summary. */
  sides: ById<RosterSide>;
  summaries: readonly TransactionSummary[];
  leagueId: string;
}

const renderMoves = (side: RosterSide) => [
  ...renderPlayers(side, 'add'),
  ...renderPlayers(side, 'drop'),
];

const FreeAgentMove = ({ sides }: LayoutProps) =>
  Object.entries(sides).map(([rosterId, side]) => (
    <CardFrame key={rosterId}>
      <Pairs>{renderMoves(side)}</Pairs>
    </CardFrame>
  ));

const CommissionerMove = ({ sides }: LayoutProps) => (
  <CardFrame style={styles.teams}>
    {Object.entries(sides).map(([rosterId, side]) => (
      <View key={rosterId} style={styles.team}>
        {!!side.user?.display_name && <Manager rosterId={rosterId} side={side} />}
        {renderMoves(side)}
      </View>
    ))}
  </CardFrame>
);

function Trade({ summaries: [summary], messageId, ...card }: LayoutProps) {
  const { transaction_id: transactionId, poll_id: pollId } = summary;
  const { leagueId, sides } = card;
  return (
    <TradeSides {...card} transactionId={transactionId}>
      {!!pollId && !!transactionId && !!leagueId && (
        <TradeVetoPoll
          leagueId={leagueId}
          transactionId={transactionId}
          pollId={pollId}
          messageId={messageId}
          transaction={Object.values(sides)[0]}
        />
      )}
    </TradeSides>
  );
}

const StillProcessing = () => (
  <ChatText isQuiet>{localize(KEYS.commentEmbedLeagueTransaction.waivers)}</ChatText>
);

/** What the player went for, and how many wanted him. */
function ClaimPill(result: WaiverResult<RosterSide>) {
  const { complete, failed } = result;
  const theme = useGetTheme();
  const { green } = useAppTheme();
  const bid = complete.settings?.waiver_bid;
  const hasBid = typeof bid === 'number';
  const count = failed.length + 1;
  if (!hasBid && count === 1) return null;
  return (
    <Pill
      height={24}
      onPress={() =>
        openGlobalModal({
          modal: 'league_waiver_claims',
          modalParams: result,
          modalPosition: 'bottom',
        })
      }
      style={[styles.pill, { backgroundColor: theme.chatBackgroundColor }]}
    >
      {hasBid && <ChatText look="title">{`$${bid}`}</ChatText>}
      {count > 1 && (
        <ChatText color={green} look="label">
          {hasBid
            ? localize(KEYS.commentEmbedLeagueTransaction.bids, { bids: count })
            : localize(KEYS.common.numberClaims, { number: count })}
        </ChatText>
      )}
    </Pill>
  );
}

function WaiverItem(result: WaiverResult<RosterSide>) {
  if (result.complete.status === 'pending') return <StillProcessing />;
  return (
    <View style={styles.team}>
      <Row style={styles.team}>
        <FlexFill>
          <Manager rosterId={result.rosterId} side={result.complete} />
        </FlexFill>
        <ClaimPill {...result} />
      </Row>
      <Pairs>{renderMoves(result.complete)}</Pairs>
    </View>
  );
}

/** A card's distance from both edges of the screen. */
const BESIDE_CARD = 76;

function Waivers({ summaries }: LayoutProps) {
  const { width } = useAppWindowDimensions();
  const results = parseWaiverTransactions(summaries);
  if (results.length === 0) return null;
  if (results[0].complete.status === 'pending') return <StillProcessing />;
  return (
    <>
      <CardFrame style={styles.claims}>
        {results.map((result) => (
          <WaiverItem {...result} key={result.complete.adds?.[0].player_id} />
        ))}
      </CardFrame>
      {results.length > 1 && (
        <DailyDraftPromoBanner
          analyticsSource="chat_embed_waivers"
          containerStyle={styles.promotion}
          width={width - BESIDE_CARD}
        />
      )}
    </>
  );
}

const LAYOUTS = new Map<string, ComponentType<LayoutProps>>([
  ['free_agent', FreeAgentMove],
  ['commissioner', CommissionerMove],
  ['trade', Trade],
  ['waiver', Waivers],
]);

/** One transaction of a league, or all the claims of one run of its waivers. */
export function CommentEmbedLeagueTransaction(props: CardProps<unknown>) {
  const { data, leagueId = '', comment, showReactionsOnLongPress } = props;
  const summaries = listOf<TransactionSummary>(data);
  const sides = summaries[0]?.transactions_by_roster;
  const Layout = LAYOUTS.get(summaries[0]?.type);
  return sides && Layout ? (
    <Layout
      sides={sides}
      summaries={summaries}
      leagueId={leagueId}
      showReactionsOnLongPress={showReactionsOnLongPress}
      messageId={comment.message_id}
    />
  ) : null;
}

const styles = StyleSheet.create({
  teams: { gap: 20 },
  claims: { gap: 12 },
  promotion: { marginTop: 8 },
  team: { gap: 6 },
  pill: { gap: 6, paddingHorizontal: 10 },
});
