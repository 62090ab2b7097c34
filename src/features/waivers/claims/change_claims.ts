import type { Failure } from '@/core/api';
import type { Operation } from '@/core/store';
import { type NumberMap, type Transaction, updateWaiver } from '@/state/league';
import { getOwnClaims } from '../own_team';

/** The server takes whole settings: those that the claim has now, which a co-owner may have changed. */
export const changeClaim =
  (claim: Transaction, change: NumberMap): Operation<Promise<Partial<Failure>>> =>
  (dispatch, getState) => {
    const { league_id: leagueId, transaction_id: id, leg } = claim;
    const { settings } = getState().league.transactionsMap[id] ?? claim;
    return dispatch(updateWaiver(leagueId, id, leg, { ...settings, ...change }));
  };

/** Numbers the claims from the top, but for those that have been decided or cancelled meanwhile. */
export const saveClaimOrder =
  (leagueId: string, order: readonly Transaction[]): Operation<Promise<Partial<Failure>>> =>
  async (dispatch, getState) => {
    const pendingIds = getOwnClaims(getState(), leagueId).map((claim) => claim.transaction_id);
    const results = await Promise.all(
      order
        .filter((claim) => pendingIds.includes(claim.transaction_id))
        .map((claim, priority) => dispatch(changeClaim(claim, { priority }))),
    );
    const failures = results.filter(({ errors }) => errors);
    if (failures.length === 0) return {};
    return { errors: [...new Set(failures.flatMap(({ errors }) => errors ?? []))] };
  };
