/*
 * Makes picks, undoes them and sets keepers, reloading the draft with its picks as the fallback in
 * each case. followUp is a step for a request's promise chain: it dispatches an extra action on
 * success and hands the answer on untouched, so serverOperation sees the same errors or data.
 * draftPlayer uses it here, and it is exported for other requests of that kind.
 */
import type { Answered } from '@/core/api';
import { type AppDispatch, type Operation, type Outcome, serverOperation } from '@/core/store';
import * as requests from '../requests';
import { getDraft } from './reading';

/** Passes an answer on, having told the store first when it is a good one. */
export const followUp =
  (dispatch: AppDispatch, draftId: string, isSkipped: boolean) =>
  <Answer>(answer: Answered<Answer>) => {
    // An answer with an errors field, even an empty list, dispatches nothing, because an array is
    // truthy.
    if (!answer.errors && !isSkipped) dispatch({ type: 'draft/FOLLOW_UP_PICK', draftId });
    return answer;
  };

export const draftPlayer =
  (
    sport: string,
    draftId: string,
    pickNo: number,
    playerId: string,
    skipFollowUp = false,
  ): Operation<Promise<Outcome<'draft/DRAFT_PLAYER_COMPLETED'>>> =>
  (dispatch) =>
    dispatch(
      serverOperation({
        // The extra action is dispatched before the completed one, since it sits inside the
        // request. Pass skipFollowUp to leave it out.
        request: () =>
          requests
            .pickRequest({ sport, draft_id: draftId, pick_no: pickNo, player_id: playerId })
            .then(followUp(dispatch, draftId, skipFollowUp)),
        completed: (pick) => pick && { type: 'draft/DRAFT_PLAYER_COMPLETED', draftId, pick },
        failed: { type: 'draft/DRAFT_PLAYER_ERROR' },
        reload: getDraft(sport, draftId, true),
      }),
    );

/** The server chooses the player. */
export const draftCpuPick = (sport: string, draftId: string, pickNo: number) =>
  serverOperation({
    // Has no follow-up step, unlike draftPlayer; the pick in the answer tells who was chosen.
    request: () => requests.cpuPickRequest({ sport, draft_id: draftId, pick_no: pickNo }),
    completed: (pick) => pick && { type: 'draft/DRAFT_CPU_PICK_COMPLETED', draftId, pick },
    failed: { type: 'draft/DRAFT_CPU_PICK_ERROR' },
    reload: getDraft(sport, draftId, true),
  });

export const undoPick = (sport: string, draftId: string, pickNo: number) =>
  serverOperation({
    request: () => requests.removePickRequest({ sport, draft_id: draftId, pick_no: pickNo }),
    // The action is built even when the answer holds no pick: the number comes from the argument,
    // and playerId is then undefined.
    completed: (pick) => ({
      type: 'draft/UNDO_PICK',
      draftId,
      pickNumber: pickNo,
      playerId: pick?.player_id,
    }),
    failed: { type: 'draft/UNDO_PICK_ERROR' },
    reload: getDraft(sport, draftId, true),
  });

/** For snake and linear drafts; an auction's keeper is a forced pick. */
export const setDraftKeeper = (sport: string, draftId: string, playerId: string, pickNo: number) =>
  serverOperation({
    request: () =>
      requests.keeperRequest({ sport, draft_id: draftId, player_id: playerId, pick_no: pickNo }),
    // Carries neither the draft nor the pick, so a reducer cannot place the keeper from this
    // action.
    completed: () => ({ type: 'draft/SET_DRAFT_KEEPER_COMPLETED' }),
    failed: { type: 'draft/SET_DRAFT_KEEPER_ERROR' },
    reload: getDraft(sport, draftId, true),
  });
