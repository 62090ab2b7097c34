/*
 * Sends roster moves and waiver claims to the server as operations for the store to dispatch. An
 * immediate add or drop builds its own server operation, because after a refusal it still has to
 * compare the store with what was asked. The claims need no such comparison and go through the
 * shared steps for transactions.
 */
import { AnalyticsTracker } from '@/core/analytics';
import type { Failure } from '@/core/api';
import { type Operation, serverOperation } from '@/core/store';
import { encodeKeyValueLists } from '@/utils/key_value_lists';
import * as requests from '../requests/transactions';
import { getLeagueOwnedPlayers } from '../selectors/rosters';
import type { NumberMap, Transaction } from '../types';
import { getLeaguePlayersStatus } from './player_statuses';
import { reloadMoves } from './reloads';
import { changeTransaction, encodeMove, endTransaction } from './transaction_steps';

/**
 * `adds` and `drops` are player → the roster that he joins, or leaves. Who has moved already doesn't
 * move again: the server refuses it, and it is done all the same.
 */
export const addAndDropPlayers =
  (
    leagueId: string,
    type: 'free_agent' | 'commissioner',
    adds: NumberMap,
    drops: NumberMap,
    round?: number,
  ): Operation<Promise<{ transaction?: Transaction } & Partial<Failure>>> =>
  async (dispatch, getState) => {
    const joining = Object.entries(adds);
    // Drops are looked at only when nobody joins: adds `{ 7: 2 }` with drops `{ 9: 2 }` gives
    // `[['7', 2]]`.
    const moving = joining.length ? joining : Object.entries(drops);
    // Reads the state anew at each call, so a check made after the reload sees the reloaded
    // rosters.
    const isOn = ([playerId, rosterId]: [string, number]) =>
      getLeagueOwnedPlayers(getState(), leagueId)[playerId]?.roster_id === rosterId;

    const send = serverOperation({
      request: async () => {
        const answer = await requests.createTransactionRequest({
          type,
          ...encodeMove(leagueId, adds, drops),
        });
        // Reached once the request has resolved, so a rejected one is not counted. `claimWaiver`
        // counts in `finally`, whatever the outcome.
        AnalyticsTracker.trackLeagueFreeAgent();
        // Whoever is dropped goes on waivers.
        if (Object.keys(drops).length) dispatch(getLeaguePlayersStatus(leagueId));
        return answer;
      },
      completed: (transaction) =>
        transaction && { type: 'league/ADD_DROP_PLAYERS_COMPLETED', leagueId, transaction, round },
      failed: { type: 'league/ADD_DROP_PLAYERS_ERROR' },
      reload: reloadMoves(leagueId),
    });
    const sent = await dispatch(send);
    if (!sent.errors) return sent;
    // The comparison below needs fresh rosters, so this reload is awaited. With `isLost` set it is
    // skipped, and the rosters in the store are compared as they are.
    if (!sent.isLost) await dispatch(reloadMoves(leagueId));
    // Joining players must be on their roster, and dropped ones off theirs. The success found this
    // way is `{}`, so a caller can't count on a `transaction`.
    return moving.every((one) => isOn(one) === !!joining.length) ? {} : sent;
  };

/** `settings` holds the `waiver_bid` in leagues that bid. */
export const claimWaiver = (
  leagueId: string,
  adds: NumberMap,
  drops: NumberMap,
  settings?: NumberMap,
) =>
  changeTransaction('SUBMIT_WAIVER_CLAIM', leagueId, () =>
    requests
      .submitClaimRequest({
        ...encodeMove(leagueId, adds, drops),
        ...encodeKeyValueLists('settings', settings),
      })
      .finally(AnalyticsTracker.trackLeagueWaiver),
  );

/** Takes the claim's whole settings, with the changed `waiver_bid` or `priority` among them. */
export const updateWaiver = (
  leagueId: string,
  transactionId: string,
  leg: number,
  settings: NumberMap,
) =>
  changeTransaction('UPDATE_WAIVER_CLAIM', leagueId, () =>
    requests.updateClaimRequest({
      league_id: leagueId,
      transaction_id: transactionId,
      leg,
      ...encodeKeyValueLists('settings', settings),
    }),
  );

/**
 * The arguments change their order here: league, leg, transaction come in, and transaction,
 * league, leg go on.
 */
export const cancelWaiver = (leagueId: string, leg: number, transactionId: string) =>
  endTransaction('CANCEL_WAIVER_CLAIM', requests.cancelClaimRequest)(transactionId, leagueId, leg);
