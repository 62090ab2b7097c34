/*
 * Builds the operations of an auction draft, from reading the bids on a pick to nominating,
 * bidding, hovering, passing and forcing a sale. Nominations and bids share makeOffer, passing and
 * resuming share changeInterest, and withNominee looks up the nominated player for operations that
 * depend on one. What changes the auction hands reloadAuction to serverOperation, which reads the
 * draft first and then the bids of the pick found there. Reading bids and hovering name no reload.
 */
import { type Operation, type Outcome, serverOperation, storeAction } from '@/core/store';
import * as requests from '../requests';
import { followUp } from './picks';
import { getDraft } from './reading';

/** The server knows which pick is being sold, and wants a number all the same. */
const ANY_PICK = 1;

/**
 * An answer without data becomes an empty list, so the completed action carries an array for a
 * pick that has no bids yet.
 */
export const getPlayerBids = (sport: string, draftId: string, pickNo: number) =>
  serverOperation({
    request: () => requests.offersRequest({ sport, draft_id: draftId, pick_no: pickNo }),
    completed: (bids = []) => ({ type: 'draft/GET_PLAYER_BIDS_COMPLETED', draftId, bids }),
    failed: { type: 'draft/GET_PLAYER_BIDS_ERROR' },
  });

const reloadAuction =
  (sport: string, draftId: string): Operation =>
  async (dispatch, getState) => {
    // The order matters: the pick number is read from the store after this await, not before. If
    // the reloaded draft stands at pick 14, the bids of pick 14 are fetched; a number read earlier
    // could belong to a pick already sold.
    const loaded = await dispatch(getDraft(sport, draftId, true));
    const pickNo = getState().draft.draftsMap[draftId]?.currentPickNumber;
    // Errors, or a pick number that is missing or 0, end the reload with the draft's own outcome,
    // and no bids are requested.
    return loaded.errors || !pickNo ? loaded : dispatch(getPlayerBids(sport, draftId, pickNo));
  };

/**
 * The name chooses the request and also forms the action types: BID_PLAYER leads to bidRequest and
 * to draft/BID_PLAYER_COMPLETED or draft/BID_PLAYER_ERROR. The outer function exists because
 * followUp needs dispatch.
 */
const makeOffer =
  (
    name: 'NOMINATE_PLAYER' | 'BID_PLAYER',
    args: requests.InDraft & { player_id: string; slot: number; amount: number },
    skipFollowUp: boolean,
  ): Operation<Promise<Outcome<`draft/${typeof name}_COMPLETED`>>> =>
  (dispatch) => {
    const { sport, draft_id: draftId } = args;
    const send = name === 'BID_PLAYER' ? requests.bidRequest : requests.nominateRequest;
    return dispatch(
      serverOperation({
        // followUp runs inside the request's own promise, so draft/FOLLOW_UP_PICK reaches the
        // store before the completed action is built from the same answer.
        request: () =>
          send({ ...args, pick_no: ANY_PICK }).then(followUp(dispatch, draftId, skipFollowUp)),
        completed: (offer) => offer && { type: `draft/${name}_COMPLETED`, draftId, offer },
        failed: { type: `draft/${name}_ERROR` as const },
        reload: reloadAuction(sport, draftId),
      }),
    );
  };

/**
 * Takes slot before amount, the reverse of bidPlayer; both are numbers, so the compiler does not
 * notice a swap. A missing or zero amount opens at 1.
 */
export const nominatePlayer = (
  sport: string,
  draftId: string,
  playerId: string,
  slot: number,
  amount?: number,
  skipFollowUp = false,
) =>
  makeOffer(
    'NOMINATE_PLAYER',
    { sport, draft_id: draftId, player_id: playerId, slot, amount: amount || 1 },
    skipFollowUp,
  );

/**
 * Sends the amount as given, without the fallback to 1 that a nomination has.
 */
export const bidPlayer = (
  sport: string,
  draftId: string,
  playerId: string,
  amount: number,
  slot: number,
  skipFollowUp = false,
) =>
  makeOffer(
    'BID_PLAYER',
    { sport, draft_id: draftId, player_id: playerId, slot, amount },
    skipFollowUp,
  );

/** Shows everybody at whom the nominating user looks; a commissioner's own choice stays here. */
export function hoverPlayer(
  sport: string,
  draftId: string,
  playerId: string,
  slot: number,
  isOutOfOrderPick = false,
): Operation<Promise<Outcome<'draft/HOVER_PLAYER_COMPLETED'>>> {
  const hovered = storeAction({ type: 'draft/HOVER_PLAYER_COMPLETED', draftId, playerId });
  // No request is made in this case. The async wrapper keeps the result a promise, so callers can
  // await both branches alike.
  if (isOutOfOrderPick) return async (dispatch) => dispatch({ ...hovered, isOutOfOrderPick });
  const args = { sport, draft_id: draftId, player_id: playerId, slot, pick_no: ANY_PICK };
  return serverOperation({
    request: () => requests.hoverRequest(args),
    completed: () => hovered,
    failed: { type: 'draft/HOVER_PLAYER_ERROR' },
  });
}

/**
 * The type ends in _COMPLETE here, while offers end in _COMPLETED; a reducer has to match the
 * exact spelling.
 */
const changeInterest =
  (name: `DRAFT_${'PASS' | 'RESUME'}_OFFERING`, send: typeof requests.passRequest) =>
  (sport: string, draftId: string) =>
    serverOperation({
      request: () => send({ sport, draft_id: draftId }),
      completed: (data) => data && { type: `draft/${name}_COMPLETE`, draftId, data },
      failed: { type: `draft/${name}_ERROR` as const },
      reload: reloadAuction(sport, draftId),
    });

export const draftPassOffering = changeInterest('DRAFT_PASS_OFFERING', requests.passRequest);
export const draftResumeOffering = changeInterest('DRAFT_RESUME_OFFERING', requests.resumeRequest);

/** An operation that depends on who is nominated at the moment it starts. */
const withNominee =
  <Result>(
    draftId: string,
    create: (playerId?: string) => Operation<Promise<Result>>,
  ): Operation<Promise<Result>> =>
  (dispatch, getState) =>
    dispatch(create(getState().draft.draftsMap[draftId]?.metadata?.nominated_player_id));

/**
 * The nominee is read before the request leaves, so the completed action names the player who was
 * up when the operation started, or undefined if there was none.
 */
export const draftSetNominator = (sport: string, draftId: string, slot: number) =>
  withNominee(draftId, (playerId) =>
    serverOperation({
      request: () => requests.nominatorRequest({ sport, draft_id: draftId, slot }),
      completed: (data) =>
        data && { type: 'draft/DRAFT_SET_NOMINATOR_COMPLETED', draftId, playerId, data },
      failed: { type: 'draft/DRAFT_SET_NOMINATOR_ERROR' },
      reload: reloadAuction(sport, draftId),
    }),
  );

/** Sells the nominated player at once; without one, the server nominates. */
export const draftEndPhase = (sport: string, draftId: string) =>
  withNominee(draftId, (playerId) => {
    // Fixed at the start as well: a nominee who appears while the request is under way does not
    // change the phase sent.
    const phase = playerId ? 'offering' : 'nominating';
    return serverOperation({
      request: () => requests.endPhaseRequest({ sport, draft_id: draftId, phase }),
      completed: (data) => data && { type: 'draft/DRAFT_END_PHASE_COMPLETED', draftId, data },
      failed: { type: 'draft/DRAFT_END_PHASE_ERROR' },
      reload: reloadAuction(sport, draftId),
    });
  });

/** A commissioner gives a player to a slot, at a price. */
export const draftForceAuctionPick = (
  sport: string,
  draftId: string,
  playerId: string,
  amount: number | undefined,
  slot: number,
  isKeeper = false,
) =>
  serverOperation({
    // The amount may be passed as undefined because slot follows it in the list; undefined and 0
    // both become a price of 1.
    request: () =>
      requests.forcePickRequest({
        sport,
        draft_id: draftId,
        player_id: playerId,
        slot,
        amount: amount || 1,
        is_keeper: isKeeper,
      }),
    completed: (offer) => offer && { type: 'draft/FORCE_AUCTION_PICK_COMPLETED', draftId, offer },
    failed: { type: 'draft/FORCE_AUCTION_PICK_ERROR' },
    reload: reloadAuction(sport, draftId),
  });
