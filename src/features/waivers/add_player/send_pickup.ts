/*
 * Turns a chosen pickup into a request to the store. A free agent is added at once, while a claim
 * goes through makeOnce, which gets the means to recognize an equal claim among the team's own.
 */
import type { Failure } from '@/core/api';
import type { Operation } from '@/core/store';
import { addAndDropPlayers, claimWaiver, reloadMoves, type Transaction } from '@/state/league';
import { makeOnce } from '@/state/make_once';
import { getOwnClaimsFor } from '../own_team';

export interface Pickup {
  leagueId: string;
  rosterId: number;
  week: number;
  playerId: string;
  dropIds: readonly string[];
  isClaim: boolean;
  /** Of a claim in a league that bids. */
  bid?: number;
}

/**
 * Sorted, so that the order of the keys doesn't matter: drops of 7 and 3 give '3,7' either way.
 * Missing drops equal an empty set.
 */
const listIds = (moves: Transaction['drops']) =>
  Object.keys(moves ?? {})
    .sort()
    .join();

export const sendPickup =
  (pickup: Pickup): Operation<Promise<Partial<Failure>>> =>
  (dispatch, getState) => {
    const { leagueId, rosterId, week, playerId, dropIds, isClaim, bid } = pickup;
    const adds = { [playerId]: rosterId };
    const drops = Object.fromEntries(dropIds.map((id) => [id, rosterId]));
    if (!isClaim) return dispatch(addAndDropPlayers(leagueId, 'free_agent', adds, drops, week));

    const settings = bid === undefined ? undefined : { waiver_bid: bid };
    // The bid is compared only if this claim has one; otherwise equal drops are enough.
    const isThisClaim = (claim: Transaction) =>
      listIds(claim.drops) === listIds(drops) && (!settings || claim.settings?.waiver_bid === bid);

    return dispatch(
      makeOnce({
        name: `claim of ${playerId} in ${leagueId}`,
        details: JSON.stringify(pickup),
        question: 'Your last claim may still be on its way. Send another?',
        makes: 'transaction',
        id: 'transaction_id',
        // Calls getState anew each time, so it sees claims that a reload has brought in.
        list: () => getOwnClaimsFor(getState(), leagueId, playerId).filter(isThisClaim),
        reload: reloadMoves(leagueId),
        make: () => dispatch(claimWaiver(leagueId, adds, drops, settings)),
      }),
    );
  };
