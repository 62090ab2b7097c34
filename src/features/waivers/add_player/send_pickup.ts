import type { Failure } from '@/core/api';
import type { Operation } from '@/core/store';
import { addAndDropPlayers, claimWaiver, getLeagueOwnedPlayers } from '@/state/league';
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

/** When the answer is lost, what has been reloaded tells whether the pickup was made all the same. */
export const sendPickup =
  (pickup: Pickup): Operation<Promise<Partial<Failure> | undefined>> =>
  async (dispatch, getState) => {
    const { leagueId, rosterId, week, playerId, dropIds, isClaim, bid } = pickup;
    const adds = { [playerId]: rosterId };
    const drops = Object.fromEntries(dropIds.map((id) => [id, rosterId]));
    const settings = bid === undefined ? undefined : { waiver_bid: bid };
    const countClaims = () => getOwnClaimsFor(getState(), leagueId, playerId).length;
    const claimsBefore = countClaims();

    const result = isClaim
      ? await dispatch(claimWaiver(leagueId, adds, drops, settings))
      : await dispatch(addAndDropPlayers(leagueId, 'free_agent', adds, drops, week));
    const isMade = isClaim
      ? countClaims() > claimsBefore
      : getLeagueOwnedPlayers(getState(), leagueId)[playerId]?.roster_id === rosterId;
    return result.isLost && isMade ? undefined : result;
  };
