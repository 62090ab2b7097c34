import type { Failure } from '@/core/api';
import type { Operation } from '@/core/store';
import { isOfferExpired } from '@/rules/league';
import { isSameTrade, type TradeSelection, toProposal } from '@/rules/trades';
import {
  filterLeagueIdTransactions,
  makeMoveOnce,
  proposeTrade,
  rejectTrade,
} from '@/state/league';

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
const WITHDRAWN = 'Your earlier offer has been withdrawn.';
const ONLY_WITHDRAWN = 'Your earlier offer has been withdrawn, but the new one was not sent.';

/** A modified offer goes out only when the old one is withdrawn, so that never both stand. */
export const sendProposal =
  (proposal: Proposal, expiresAt?: number, isAfterLoss?: boolean): Operation<Promise<Sent>> =>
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

    let madeId: string | undefined;
    async function make(): Promise<Partial<Failure>> {
      if (findMade()) return { errors: [ALREADY_MADE] };
      if (modified && !isWithdrawn(modified.transactionId)) {
        const { transactionId, leg } = modified;
        const { errors } = await dispatch(rejectTrade(transactionId, leagueId, leg));
        if (errors && !isWithdrawn(transactionId)) return { errors };
      }
      const { adds, drops, draft_picks: picks, waiver_budget: budget } = goods;
      const { transactionId, leg } = countered ?? {};
      const { transaction, errors, isLost } = await dispatch(
        proposeTrade(leagueId, adds, drops, picks, budget, expiresAt, transactionId, leg),
      );
      madeId = transaction?.transaction_id;
      if (!errors || !modified) return { errors, isLost };
      return { errors: [...errors, isLost ? WITHDRAWN : ONLY_WITHDRAWN], isLost };
    }

    const isMade = () => !!findMade();
    const result = await dispatch(makeMoveOnce({ leagueId, isAfterLoss, isMade, make }));
    return result.errors ? result : { transactionId: madeId ?? findMade()?.transaction_id };
  };
