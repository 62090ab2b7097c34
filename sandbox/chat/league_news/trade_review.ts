import type { Happenings, World } from '../../domain';
import type { LeagueState, Transaction } from '../../leagues/types';
import type { TradeStep } from '../../transactions/trades/course';
import { addPoll } from '../post';
import type { Poll } from '../types';
import { postNews } from './post_news';
import { transactionNews } from './transactions';

/** Tells the league of a trade that waits out its review; gives the poll, if the league votes. */
export function announceReview(
  world: World,
  state: LeagueState,
  trade: Transaction,
  created?: number,
): Poll | undefined {
  const { league_id: id, settings } = state.league;
  const { poll_id } = trade.metadata;
  const privacy = settings.veto_show_votes ? 'public' : 'private';
  // It must be there before the message that names it.
  const poll = poll_id
    ? addPoll(world, 'Should this trade be vetoed?', ['Veto the trade', 'Let it stand'], {
        poll_id,
        metadata: { poll_type: 'veto', privacy },
        chat: { type: 'league', id },
      })
    : undefined;
  const text = 'A trade has been accepted and is under review.';
  const message = postNews(world, state, transactionNews(world, state, [trade], text), created);
  if (poll && message) poll.metadata.veto_msg_id = message.message_id;
  return poll;
}

/** Offers are the teams' own affair, and a completed trade is told like every other move. */
const BAD_ENDS: Partial<Record<TradeStep, string>> = {
  vetoed: 'A trade has been vetoed by the league.',
  removed: 'A trade has been canceled by the commissioner.',
  failed: 'A trade could not be completed.',
};

export function followTrade(world: World, { state, trade, step }: Happenings['trade_moved']): void {
  const poll = step === 'under_review' ? undefined : world.polls.get(trade.metadata.poll_id);
  if (poll) poll.isClosed = true;
  if (step === 'under_review') announceReview(world, state, trade);
  if (BAD_ENDS[step])
    postNews(world, state, transactionNews(world, state, [trade], BAD_ENDS[step]));
}
