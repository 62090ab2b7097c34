/*
 * Shows the veto vote on one trade: the time left, the tally and the choices. The trade supplies
 * the status and the time of its last update, from which the end of the review is reckoned with
 * the league's settings; the poll is read from the store by its id. Loading and voting both go
 * through `refresh`, and the selector brings the new counts back into view. Until there is a poll,
 * a spinner or a retry link takes its place, but the countdown is shown regardless.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { TRANSACTION_STATUS } from '@/constants/league';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { PollChoices } from '@/features/chat/cards/poll/poll_choices';
import { getReviewEnd, getVetoVotesNeeded } from '@/rules/trades';
import { getPoll, type Poll } from '@/state/poll';
import { useLoadWhenMissing } from '@/ui/hooks';
import { Center } from '@/ui/layout';
import { useAppTheme } from '@/ui/theme';
import { counted } from '@/utils/text';
import { useLeagueValue } from '@/v2/fantasy_tab/hooks';
import { useOffer } from '../offer/use_offer';
import { TradeLink } from '../trade_link';
import { TradeText } from '../trade_text';
import { VetoReviewCountdown } from './veto_review_countdown';

interface TradeVetoPollProps {
  leagueId: string;
  transactionId: string;
  pollId: string;
  /** As a message remembers it. It serves until the trade itself is there: it may have ended since. */
  transaction?: { status?: string | null; status_updated?: number };
  messageId?: string;
}

/** The league's vote on a trade under review. Its first choice is the veto. */
export function TradeVetoPoll({ leagueId, transactionId, pollId, ...told }: TradeVetoPollProps) {
  const dispatch = useAppDispatch();
  const { mint } = useAppTheme();
  const trade = useOffer(leagueId, transactionId).offer ?? told.transaction;
  const poll = useAppSelector((state): Poll | undefined => state.poll.pollsMap[pollId]);
  // With no trade the update time falls back to 0, but `isPending` is then false as well, and the
  // countdown disregards `endsAt`.
  const endsAt = useLeagueValue(leagueId, (league) =>
    getReviewEnd(trade?.status_updated ?? 0, league?.settings),
  );
  // There is no number while the league is missing, and `describeVote` then leaves the tally out.
  const needed = useLeagueValue(leagueId, (league) => league && getVetoVotesNeeded(league));
  // Only an open chat hears of votes, so the counts are asked for each time, and after the user's.
  const refresh = () => dispatch(getPoll(pollId));
  const { hasFailed, retry } = useLoadWhenMissing(`poll ${pollId}`, refresh);
  // An unknown status counts as not pending, so the choices stay closed until a pending trade is
  // known.
  const isPending = trade?.status === TRANSACTION_STATUS.PENDING;

  // The veto message named in the poll's metadata comes before the `messageId` prop, which serves
  // only when the poll names none.
  return (
    <View style={styles.poll}>
      <VetoReviewCountdown endsAt={endsAt} isPending={isPending} />
      {poll ? (
        <View>
          <TradeText look="name" numberOfLines={2}>
            {poll.prompt}
          </TradeText>
          <TradeText isQuiet look="body" numberOfLines={2}>
            {describeVote(poll, needed)}
          </TradeText>
          <PollChoices
            isClosed={!isPending}
            isSingle
            messageId={poll.metadata?.veto_msg_id ?? told.messageId ?? ''}
            onVoted={refresh}
            parentId={leagueId}
            poll={poll}
          />
        </View>
      ) : (
        <Center style={styles.waiting}>
          {hasFailed ? (
            <>
              <TradeText isQuiet look="body">
                The vote could not be loaded.
              </TradeText>
              <TradeLink onPress={retry} text="TRY AGAIN" />
            </>
          ) : (
            <ActivityIndicator accessibilityLabel="Loading the vote" color={mint} />
          )}
        </Center>
      )}
    </View>
  );
}

/**
 * The first entry of `choices_order` is taken as the veto, so the order of the choices matters
 * here and not their wording.
 */
function describeVote({ votes, choices_order: [veto], metadata }: Poll, needed?: number): string {
  // A choice that has no entry in `votes` counts as 0. With 3 votes for the veto the text starts
  // with "3 of"; a missing or zero `needed` makes `count` falsy, and the filter below drops it.
  const count = needed && `${votes[veto] ?? 0} of ${counted(needed, 'vote')} needed to veto`;
  // Anything but an explicit 'public' is labelled anonymous, even a poll without metadata.
  return [count, metadata?.privacy !== 'public' && 'Anonymous'].filter(Boolean).join(' · ');
}

const styles = StyleSheet.create({
  poll: { gap: 6 },
  // As high as the vote that is coming, so that nothing jumps.
  waiting: { height: 124 },
});
