/*
 * Changes an existing draft: its settings, metadata, type, status, start time, order and slots,
 * and who takes part. Most changes go through changeDraft, which adds the ids to the request,
 * derives the action types from one name and puts the draft from the answer into the completed
 * action. Joining and leaving are written out, because their actions also carry a user. All of
 * them pass a full getDraft, picks included, to serverOperation as their reload.
 */
import type { Answered } from '@/core/api';
import { type Operation, type Outcome, serverOperation } from '@/core/store';
import type { Draft, DraftMetadata, DraftSettings, DraftStatus, DraftType } from '@/rules/draft';
import { encodeKeyValueLists } from '@/utils/key_value_lists';
import * as requests from '../requests';
import { selectOwnDraftUser } from '../selectors/people';
import { getDraft } from './reading';

/**
 * These changes also dispatch a start action under their bare name, such as
 * draft/RANDOMIZE_DRAFT_ORDER.
 */
type AnnouncedChange = 'UPDATE_DRAFT_ORDER' | 'RANDOMIZE_DRAFT_ORDER';
type DraftChange =
  | AnnouncedChange
  | 'CLAIM_DRAFT_SLOT'
  | `UPDATE_DRAFT_${'SETTINGS' | 'METADATA' | 'TYPE' | 'STATUS' | 'TIME'}`;

/**
 * Tests the ending only, and the compiler trusts the result. A new DraftChange ending in _ORDER
 * would count as announced, so it belongs in AnnouncedChange too.
 */
const isAnnounced = (name: DraftChange): name is AnnouncedChange => name.endsWith('_ORDER');

const changeDraft = (
  name: DraftChange,
  sport: string,
  draftId: string,
  request: (args: requests.InDraft) => Promise<Answered<Draft>>,
) =>
  serverOperation({
    start: isAnnounced(name) ? { type: `draft/${name}`, draftId } : undefined,
    // The callback receives the two ids and adds its own fields, so a caller cannot address one
    // draft in the request and reload another.
    request: () => request({ sport, draft_id: draftId }),
    // An answer without a draft yields no completed action, as there would be nothing to store.
    completed: (draft) => draft && { type: `draft/${name}_COMPLETED`, draft },
    failed: { type: `draft/${name}_ERROR` as const },
    reload: getDraft(sport, draftId, true),
  });

/** Takes the whole new map. */
export const updateDraftSettings = (draftId: string, sport: string, settings: DraftSettings) =>
  changeDraft('UPDATE_DRAFT_SETTINGS', sport, draftId, (args) =>
    requests.settingsRequest({ ...args, ...encodeKeyValueLists('settings', settings) }),
  );

/**
 * Here draftId comes before sport, but updateDraftType and claimDraftSlot take sport first. Both
 * are strings, so check the order at each call: the compiler accepts either.
 */
export const updateDraftMetadata = (draftId: string, sport: string, metadata: DraftMetadata) =>
  changeDraft('UPDATE_DRAFT_METADATA', sport, draftId, (args) =>
    requests.metadataRequest({ ...args, ...encodeKeyValueLists('metadata', metadata) }),
  );

export const updateDraftType = (sport: string, draftId: string, type: DraftType) =>
  changeDraft('UPDATE_DRAFT_TYPE', sport, draftId, (args) =>
    requests.typeRequest({ ...args, type }),
  );

export const updateDraftStatus = (draftId: string, sport: string, status: DraftStatus) =>
  changeDraft('UPDATE_DRAFT_STATUS', sport, draftId, (args) =>
    requests.statusRequest({ ...args, status }),
  );

/** In milliseconds; null takes the appointment away. */
export const updateDraftTime = (sport: string, draftId: string, startTime: number | null) =>
  changeDraft('UPDATE_DRAFT_TIME', sport, draftId, (args) =>
    requests.startTimeRequest({ ...args, start_time: startTime }),
  );

/** The user ids by slot, "0" for an empty one. */
export const updateDraftOrder = (draftId: string, draftOrder: readonly string[], sport: string) =>
  changeDraft('UPDATE_DRAFT_ORDER', sport, draftId, (args) =>
    requests.orderRequest({ ...args, draft_order: draftOrder }),
  );

/**
 * Passes the request function itself, since the ids are its whole input; the new order comes back
 * with the draft.
 */
export const randomizeDraftOrder = (draftId: string, sport: string) =>
  changeDraft('RANDOMIZE_DRAFT_ORDER', sport, draftId, requests.randomizeRequest);

export const claimDraftSlot = (sport: string, draftId: string, slot: number) =>
  changeDraft('CLAIM_DRAFT_SLOT', sport, draftId, (args) =>
    requests.claimRequest({ ...args, slot }),
  );

export const joinDraft =
  (draftId: string, sport: string): Operation<Promise<Outcome<'draft/JOIN_DRAFT_COMPLETED'>>> =>
  (dispatch, getState) => {
    // The own user is read before the request leaves, because the completed action needs it beside
    // the draft.
    const user = selectOwnDraftUser(getState());
    return dispatch(
      serverOperation({
        start: { type: 'draft/JOIN_DRAFT', draftId },
        request: () => requests.joinRequest({ sport, draft_id: draftId }),
        // Both are required: when the store knows no own user, even a good answer yields no
        // completed action.
        completed: (draft) => draft && user && { type: 'draft/JOIN_DRAFT_COMPLETED', draft, user },
        failed: { type: 'draft/JOIN_DRAFT_ERROR' },
        reload: getDraft(sport, draftId, true),
      }),
    );
  };

/**
 * The userId goes into the start and completed actions alone; the request below names just the
 * draft.
 */
export const leaveDraft = (draftId: string, sport: string, userId: string) =>
  serverOperation({
    start: { type: 'draft/LEAVE_DRAFT', draftId, userId },
    request: () => requests.leaveRequest({ sport, draft_id: draftId }),
    completed: (draft) => draft && { type: 'draft/LEAVE_DRAFT_COMPLETED', draft, userId },
    failed: { type: 'draft/LEAVE_DRAFT_ERROR' },
    reload: getDraft(sport, draftId, true),
  });
