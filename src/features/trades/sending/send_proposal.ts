/*
 * Builds the operation that sends a trade proposal in such a way that a repeated or unanswered
 * attempt does not leave two equal offers. It hands makeOnce a way to list matching offers in the
 * store, a way to reload them, a preparing step and the request itself. Preparing stops at a
 * duplicate and withdraws the offer being modified; the request for the new one comes after that.
 * The store is read anew at each check, since a reload or the withdrawal may have changed it.
 */
import type { Operation } from '@/core/store';
import { isOfferExpired } from '@/rules/league';
import { isSameTrade, type TradeSelection, toProposal } from '@/rules/trades';
import {
  filterLeagueIdTransactions,
  proposeTrade,
  rejectTrade,
  reloadMoves,
  type Transaction,
} from '@/state/league';
import { type Made, makeOnce } from '@/state/make_once';

/**
 * Requests on an offer take its leg along with its id, so the two travel together.
 */
interface OfferReference {
  transactionId: string;
  leg: number;
}

/** The offer that a new one takes the place of: the user's own, or one made to them. */
export interface EarlierOffer {
  modifyTradeData?: OfferReference;
  counterTradeData?: OfferReference;
}

export interface Proposal extends TradeSelection, EarlierOffer {
  leagueId: string;
  /** All of them, the user's first. */
  rosterIds: readonly number[];
}

const ALREADY_MADE = 'You have already made this offer.';
/**
 * Used when the answer to the new offer was lost and nobody can say whether it went out; the text
 * below is for a definite refusal.
 */
const WITHDRAWN = 'Your earlier offer has been withdrawn.';
const ONLY_WITHDRAWN = 'Your earlier offer has been withdrawn, but the new one was not sent.';

/** A modified offer goes out only when the old one is withdrawn, so that never both stand. */
export const sendProposal =
  (
    proposal: Proposal,
    expiresAt?: number,
  ): Operation<Promise<Made<{ transaction: Transaction }>>> =>
  (dispatch, getState) => {
    const {
      leagueId,
      rosterIds,
      modifyTradeData: modified,
      counterTradeData: countered,
    } = proposal;
    const goods = toProposal(proposal);
    // Offers that count as this one already made. The one being modified is left out, or else
    // sending the same goods with another expiry would be stopped as a duplicate. Being a
    // function, it sees the store as it is at each call.
    const listMade = () =>
      filterLeagueIdTransactions(getState(), leagueId).filter(
        (offer) =>
          offer.status === 'proposed' &&
          offer.creator === getState().auth.user?.user_id &&
          offer.transaction_id !== modified?.transactionId &&
          !isOfferExpired(offer) &&
          isSameTrade(offer, goods),
      );
    // An offer missing from the map gives false and so counts as still standing.
    const isWithdrawn = (id: string) =>
      getState().league.transactionsMap[id]?.status === 'rejected';

    // For rosters 1 and 4 in league 77 the name is "trade of 1,4 in 77". Another player in the
    // trade changes the details but not the name.
    return dispatch(
      makeOnce({
        name: `trade of ${rosterIds} in ${leagueId}`,
        details: JSON.stringify([goods, modified, countered]),
        question: 'Your last offer may still be on its way. Send another?',
        makes: 'transaction',
        id: 'transaction_id',
        list: listMade,
        reload: reloadMoves(leagueId),
        // Returned errors stop the sending; undefined lets it go on to make.
        async prepare() {
          if (listMade().length > 0) return { errors: [ALREADY_MADE] };
          // A retry after a failed proposal finds the old offer rejected already and does not
          // withdraw it twice.
          if (!modified || isWithdrawn(modified.transactionId)) return undefined;
          const { transactionId, leg } = modified;
          const { errors } = await dispatch(rejectTrade(transactionId, leagueId, leg));
          // What the store says outweighs a failed answer: if the offer shows as rejected all the
          // same, the new one may go out.
          return errors && !isWithdrawn(transactionId) ? { errors } : undefined;
        },
        async make() {
          const { adds, drops, draft_picks: picks, waiver_budget: budget } = goods;
          // With no countered offer both are undefined, and the request is a plain proposal.
          const { transactionId, leg } = countered ?? {};
          const sent = await dispatch(
            proposeTrade(leagueId, adds, drops, picks, budget, expiresAt, transactionId, leg),
          );
          // By now the old offer is gone, so a failure must say that too: "Not now." is followed
          // by the text on the withdrawal.
          if (!sent.errors || !modified) return sent;
          const { errors, isLost } = sent;
          return { errors: [...errors, isLost ? WITHDRAWN : ONLY_WITHDRAWN], isLost };
        },
      }),
    );
  };
