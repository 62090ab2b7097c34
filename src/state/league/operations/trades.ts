/*
 * Proposes, accepts, ends and carries out trades. Apart from accepting, the operations are built
 * on the shared transaction steps, which supply the action names and the reload. All of them
 * reload the league's moves when an answer is lost, and all but the proposal then have a
 * `findMade` that looks in the state for a sign that the change went through. A proposal has no
 * transaction id yet to look for.
 */
import { AnalyticsTracker } from '@/core/analytics';
import { type Operation, type Outcome, serverOperation } from '@/core/store';
import * as requests from '../requests/transactions';
import { getMyRosterId } from '../selectors/members';
import type { NumberMap } from '../types';
import { reloadMoves } from './reloads';
import { changeTransaction, encodeMove, endTransaction, findWithStatus } from './transaction_steps';

/** `expiresAt` is in seconds. A counter-offer names the offer that it replaces. */
export const proposeTrade = (
  leagueId: string,
  adds: NumberMap,
  drops: NumberMap,
  draftPicks: readonly string[] = [],
  waiverBudget: readonly string[] = [],
  expiresAt?: number,
  rejectTransactionId?: string,
  rejectTransactionLeg?: number,
) =>
  changeTransaction('PROPOSE_TRADE', leagueId, async () => {
    const answer = await requests.proposeTradeRequest({
      ...encodeMove(leagueId, adds, drops),
      draft_picks: draftPicks,
      waiver_budget: waiverBudget,
      expires_at: expiresAt,
      reject_transaction_id: rejectTransactionId,
      reject_transaction_leg: rejectTransactionLeg,
    });
    // Reached only once the request has resolved; if it throws, neither tracker runs.
    AnalyticsTracker.trackLeagueTrade();
    // Counts only offers with a time limit; a missing time and 0 are both passed over.
    if (expiresAt) AnalyticsTracker.trackLeagueTradeExplode();
    return answer;
  });

export const acceptTrade =
  (
    transactionId: string,
    leagueId: string,
    leg: number,
  ): Operation<Promise<Outcome<'league/ACCEPT_TRADE_COMPLETED'>>> =>
  (dispatch, getState) => {
    // Read before the request goes out, so the action names the user who accepted even if the
    // signed-in user changes meanwhile.
    const userId = getState().auth.user?.user_id;
    return dispatch(
      serverOperation({
        request: () =>
          requests.acceptTradeRequest({ league_id: leagueId, transaction_id: transactionId, leg }),
        completed: (transaction) =>
          transaction && { type: 'league/ACCEPT_TRADE_COMPLETED', leagueId, transaction, userId },
        failed: { type: 'league/ACCEPT_TRADE_ERROR' },
        reload: reloadMoves(leagueId),
        // Acceptance shows in the consenters, not in one status, since an agreed trade may still
        // be waiting. With `consenter_ids` [1, 4] and own roster 4 the offer itself is returned,
        // unless its status is 'failed'. An offer that is not in the state, or lacks this roster's
        // consent, gives a falsy result.
        findMade(state) {
          const offer = state.league.transactionsMap[transactionId];
          const hasAgreed = offer?.consenter_ids?.includes(getMyRosterId(state, leagueId) ?? 0);
          return hasAgreed && offer.status !== 'failed' && offer;
        },
      }),
    );
  };

/** Declines an offer, or withdraws one's own. */
export const rejectTrade = endTransaction('REJECT_TRADE', requests.rejectTradeRequest);

/** A commissioner stops a trade. */
export const forceCancelTrade = endTransaction('FORCE_CANCEL_TRADE', requests.forceCancelRequest);

/** A commissioner carries out a trade without waiting for the end of its review. */
export const processTransaction = (transactionId: string, leagueId: string, leg: number) =>
  changeTransaction(
    'PROCESS_TRANSACTION',
    leagueId,
    () =>
      requests.processTransactionRequest({
        league_id: leagueId,
        transaction_id: transactionId,
        leg,
      }),
    findWithStatus(transactionId, 'complete'),
  );
