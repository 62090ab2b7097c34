import type { Failure } from '@/core/api';
import type { Operation } from '@/core/store';
import {
  addAndDropPlayers,
  claimWaiver,
  getLeagueOwnedPlayers,
  makeMoveOnce,
  type Transaction,
} from '@/state/league';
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
  (pickup: Pickup, isAfterLoss: boolean): Operation<Promise<Partial<Failure>>> =>
  (dispatch, getState) => {
    const { leagueId, rosterId, week, playerId, dropIds, isClaim, bid } = pickup;
    const adds = { [playerId]: rosterId };
    const drops = Object.fromEntries(dropIds.map((id) => [id, rosterId]));
    const settings = bid === undefined ? undefined : { waiver_bid: bid };
    const isThisClaim = (claim: Transaction) =>
      listIds(claim.drops) === listIds(drops) && (!settings || claim.settings?.waiver_bid === bid);

    const claim = {
      make: () => dispatch(claimWaiver(leagueId, adds, drops, settings)),
      isMade: () => getOwnClaimsFor(getState(), leagueId, playerId).some(isThisClaim),
    };
    const add = {
      make: () => dispatch(addAndDropPlayers(leagueId, 'free_agent', adds, drops, week)),
      isMade: () => getLeagueOwnedPlayers(getState(), leagueId)[playerId]?.roster_id === rosterId,
    };
    return dispatch(makeMoveOnce({ leagueId, isAfterLoss, ...(isClaim ? claim : add) }));
  };
