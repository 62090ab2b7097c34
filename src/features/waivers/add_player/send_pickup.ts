import type { Failure } from '@/core/api';
import type { Operation } from '@/core/store';
import {
  addAndDropPlayers,
  claimWaiver,
  getLeagueOwnedPlayers,
  reloadMoves,
  type Transaction,
} from '@/state/league';
import { findNew, makeOnce } from '@/state/make_once';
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
    const settings = bid === undefined ? undefined : { waiver_bid: bid };
    const isThisClaim = (claim: Transaction) =>
      listIds(claim.drops) === listIds(drops) && (!settings || claim.settings?.waiver_bid === bid);

    const wish = {
      name: `pickup of ${playerId} in ${leagueId}`,
      details: JSON.stringify(pickup),
      reload: reloadMoves(leagueId),
    };
    if (isClaim) {
      return dispatch(
        makeOnce({
          ...wish,
          question: 'Your last claim may still be on its way. Send another?',
          ...findNew('transaction', 'transaction_id', () =>
            getOwnClaimsFor(getState(), leagueId, playerId).filter(isThisClaim),
          ),
          make: () => dispatch(claimWaiver(leagueId, adds, drops, settings)),
        }),
      );
    }
    return dispatch(
      makeOnce({
        ...wish,
        question: 'Your pickup may still be on its way. Send it again?',
        readBefore: () => rosterId,
        find: (takerId) =>
          getLeagueOwnedPlayers(getState(), leagueId)[playerId]?.roster_id === takerId
            ? {}
            : undefined,
        make: () => dispatch(addAndDropPlayers(leagueId, 'free_agent', adds, drops, week)),
      }),
    );
  };
