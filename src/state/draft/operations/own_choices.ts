/*
 * Handles what a user sets for themselves in a draft: autopick, the queue of wanted players and
 * the push settings. Reads replace missing data with an empty value, while updates of the queue
 * and the push settings build a completed action only from data that came back. Switching autopick
 * reloads the list of autopickers, and saving push settings reloads those settings.
 */
import { type Operation, type Outcome, serverOperation } from '@/core/store';
import * as requests from '../requests';

export const getAutopickers = (sport: string, draftId: string) =>
  serverOperation({
    request: () => requests.autopickersRequest({ sport, draft_id: draftId }),
    completed: (userIds = []) => ({ type: 'draft/GET_AUTOPICKERS', draftId, userIds }),
    failed: { type: 'draft/GET_AUTOPICKERS_ERROR', draftId },
  });

const switchAutopick =
  (
    name: 'PUT_USER_ON_AUTOPICK' | 'REMOVE_USER_FROM_AUTOPICK',
    send: typeof requests.autopickOnRequest,
  ) =>
  (draftId: string): Operation<Promise<Outcome<`draft/${typeof name}_COMPLETED`>>> =>
  (dispatch, getState) => {
    const { auth, draft } = getState();
    // Computed once and spread into the start, completed and failed actions, so they name the same
    // draft and user even if the store changes during the request.
    const mark = { draftId, userId: auth.user?.user_id ?? '' };
    // The request does without the sport, but the reload needs it; for a draft the store does not
    // hold, no reload is given.
    const sport = draft.draftsMap[draftId]?.sport;
    return dispatch(
      serverOperation({
        start: { type: `draft/${name}`, ...mark, isSuccess: true },
        // The start action has already said isSuccess: true at this point.
        request: () => send({ draft_id: draftId }),
        // The server's own answer replaces that early value, and an answer without data counts as
        // false.
        completed: (isSuccess = false) => ({ type: `draft/${name}_COMPLETED`, ...mark, isSuccess }),
        failed: { type: `draft/${name}_ERROR` as const, ...mark },
        reload: sport ? getAutopickers(sport, draftId) : undefined,
      }),
    );
  };

export const turnOnAutopick = switchAutopick('PUT_USER_ON_AUTOPICK', requests.autopickOnRequest);

export const turnOffAutopick = switchAutopick(
  'REMOVE_USER_FROM_AUTOPICK',
  requests.autopickOffRequest,
);

export const getDraftQueue = (draftId: string) =>
  serverOperation({
    request: () => requests.queueRequest({ draft_id: draftId }),
    completed: (draftQueue = []) => ({
      type: 'draft/GET_DRAFT_QUEUE_COMPLETED',
      draftId,
      draftQueue,
    }),
    failed: { type: 'draft/GET_DRAFT_QUEUE_ERROR' },
  });

/** Where its answer is lost, the live event still tells the draft room what has been stored. */
export const updateDraftQueue = (draftId: string, playerIds: readonly string[]) =>
  serverOperation({
    request: () => requests.updateQueueRequest({ draft_id: draftId, player_ids: playerIds }),
    // The list in the action is the one the server returned, not the playerIds sent, so the two
    // may differ.
    completed: (draftQueue) =>
      draftQueue && { type: 'draft/UPDATE_DRAFT_QUEUE_COMPLETED', draftQueue },
    failed: { type: 'draft/UPDATE_DRAFT_QUEUE_ERROR' },
  });

export const getUserDraftSettings = (draftId: string) =>
  serverOperation({
    request: () => requests.pushSettingsRequest({ draft_id: draftId }),
    // Null and undefined both become an empty object, so the action carries an object in either
    // case.
    completed: (settings) => ({
      type: 'draft/GET_USER_DRAFT_NOTIFICATION_SETTINGS_COMPLETED',
      user_settings: settings ?? {},
    }),
    failed: { type: 'draft/GET_USER_DRAFT_NOTIFICATION_SETTINGS_ERROR' },
  });

/**
 * Both flags are sent together, so a caller that changes one must pass the present value of the
 * other.
 */
export const updateUserDraftSettings = (draftId: string, allowPn: boolean, mentionPn: boolean) =>
  serverOperation({
    request: () =>
      requests.updatePushSettingsRequest({
        draft_id: draftId,
        allow_pn: allowPn,
        mention_pn: mentionPn,
      }),
    completed: (user_settings) =>
      user_settings && {
        type: 'draft/UPDATE_USER_DRAFT_NOTIFICATION_SETTINGS_COMPLETED',
        user_settings,
      },
    failed: { type: 'draft/UPDATE_USER_DRAFT_NOTIFICATION_SETTINGS_ERROR' },
    reload: getUserDraftSettings(draftId),
  });
