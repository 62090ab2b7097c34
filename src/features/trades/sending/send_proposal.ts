import type { Failure } from '@/core/api';
import type { Operation } from '@/core/store';
import { isOfferExpired } from '@/rules/league';
import { isSameTrade, type TradeSelection, toProposal } from '@/rules/trades';
import { filterLeagueIdTransactions, proposeTrade, rejectTrade } from '@/state/league';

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

type Sent = Partial<Failure> & { transactionId?: string };

const ALREADY_MADE = 'You have already made this offer.';
const ONLY_WITHDRAWN = 'Your earlier offer has been withdrawn, but the new one was not sent.';

/** After a lost answer the league's offers are loaded again, and they say what became of it. */
export const sendProposal =
  (proposal: Proposal, expiresAt?: number): Operation<Promise<Sent>> =>
  async (dispatch, getState) => {
    const { leagueId, modifyTradeData: modified, counterTradeData: countered } = proposal;
    const goods = toProposal(proposal);
    const findMade = () =>
      filterLeagueIdTransactions(getState(), leagueId).find(
        (offer) =>
          offer.status === 'proposed' &&
          offer.creator === getState().auth.user?.user_id &&
          offer.transaction_id !== modified?.transactionId &&
          !isOfferExpired(offer) &&
          isSameTrade(offer, goods),
      );
    const isWithdrawn = (id: string) =>
      getState().league.transactionsMap[id]?.status === 'rejected';

    if (findMade()) return { errors: [ALREADY_MADE] };
    if (modified && !isWithdrawn(modified.transactionId)) {
      const { transactionId, leg } = modified;
      const { errors } = await dispatch(rejectTrade(transactionId, leagueId, leg));
      if (errors && !isWithdrawn(transactionId)) return { errors };
    }

    const { adds, drops, draft_picks: picks, waiver_budget: budget } = goods;
    const {
      transaction,
      errors = [],
      isLost,
    } = await dispatch(
      proposeTrade(
        leagueId,
        adds,
        drops,
        picks,
        budget,
        expiresAt,
        countered?.transactionId,
        countered?.leg,
      ),
    );
    const made = isLost ? findMade() : transaction;
    if (made) return { transactionId: made.transaction_id };
    return { errors: modified && !isLost ? [...errors, ONLY_WITHDRAWN] : errors };
  };
