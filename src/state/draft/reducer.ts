import { type Change, createReducer } from '@/core/store';
import type { Draft, DraftOffer, DraftPick, UserDraftSettings } from '@/rules/draft';
import { mergePresences } from '@/state/presence/merge';
import { withEntry, withoutEntry } from '@/utils/records';
import { autopickChanges } from './autopick_changes';
import {
  addOffer,
  changeDraft,
  dropOffers,
  fileOffers,
  hover,
  listDrafts,
  markHeard,
  placePick,
  removePick,
  seatUser,
  takeDraft,
  takeDrafts,
  unlistDraft,
  unseatUser,
} from './merge';
import { type DraftState, initialState } from './state';

type On<Action> = (state: DraftState, action: Action) => Partial<DraftState>;

const update: On<{ draft: Draft }> = (state, { draft }) => takeDraft(state, draft);
const updateAuction: On<{ data: Draft }> = (state, { data }) => takeDraft(state, data);

const forget: On<{ draft: Draft }> = (state, { draft }) => ({
  ...unlistDraft(state, draft.draft_id),
  draftsMap: withoutEntry(state.draftsMap, draft.draft_id),
});

const takePick: On<{ draftId: string; pick: DraftPick }> = (state, { draftId, pick }) =>
  placePick(state, draftId, pick);

const hearPick = (state: DraftState, draftId: string, pick: DraftPick) =>
  markHeard(placePick(state, draftId, pick), draftId, pick);

const takeOffer: On<{ draftId: string; offer: DraftOffer }> = (state, { draftId, offer }) =>
  addOffer(state, draftId, offer);

const takeUserSettings: On<{ user_settings: Partial<UserDraftSettings> }> = (state, action) => {
  const { draft_id = '', allow_pn = false, mention_pn = false } = action.user_settings;
  const user_settings = { draft_id, allow_pn, mention_pn };
  return changeDraft(state, draft_id, () => ({ user_settings }));
};

/** A league's draft that is reset keeps its id, and the people in it. */
const takeNewDraft: Change<DraftState, 'draft/NEW_DRAFT_COMPLETED'> = (state, { draft }) => {
  const usersInDraft = state.draftsMap[draft.draft_id]?.usersInDraft ?? draft.usersInDraft;
  return listDrafts(state, [{ ...draft, usersInDraft }]);
};

export const reducer = createReducer(initialState, {
  ...autopickChanges,

  'draft/GET_DRAFT_COMPLETED': (state, { draft, withPicks }) => {
    const heldPicks = withPicks ? undefined : state.draftsMap[draft.draft_id]?.draftPicks;
    return takeDraft(state, { ...draft, draftPicks: heldPicks ?? draft.draftPicks });
  },
  'draft/GET_DRAFTS_BY_LEAGUE_COMPLETED': (state, { drafts }) => takeDrafts(state, drafts),
  'draft/GET_USER_DRAFTS_COMPLETED': (state, { sport, drafts }) => {
    const ofOthers = state.drafts.filter((id) => state.draftsMap[id]?.sport !== sport);
    return listDrafts({ ...state, drafts: ofOthers }, drafts);
  },
  'draft/GET_USER_LEAGUE_MOCKS': (state, { drafts }) => listDrafts(state, drafts),

  'league/GET_LEAGUE_DRAFT_PICKS_COMPLETED': (state, { draftId, rosterDraftPicks }) =>
    draftId
      ? { pickTradesByDraft: withEntry(state.pickTradesByDraft, draftId, rosterDraftPicks) }
      : undefined,
  'draft/NEW_DRAFT_COMPLETED': takeNewDraft,
  'draft/CLONE_DRAFT_COMPLETED': (state, { draft }) => listDrafts(state, [draft]),
  'draft/DELETE_DRAFT_COMPLETED': forget,
  'draft/ON_DRAFT_DELETED': forget,
  'draft/UPDATE_DRAFT_SETTINGS_COMPLETED': update,
  'draft/UPDATE_DRAFT_METADATA_COMPLETED': update,
  'draft/UPDATE_DRAFT_TYPE_COMPLETED': update,
  'draft/UPDATE_DRAFT_STATUS_COMPLETED': update,
  'draft/UPDATE_DRAFT_TIME_COMPLETED': update,
  'draft/UPDATE_DRAFT_ORDER_COMPLETED': update,
  'draft/RANDOMIZE_DRAFT_ORDER_COMPLETED': update,
  'draft/CLAIM_DRAFT_SLOT_COMPLETED': update,
  'draft/ON_DRAFT_UPDATED': update,

  'draft/JOIN_DRAFT_COMPLETED': (state, { draft, user }) =>
    seatUser(listDrafts(state, [draft]), draft.draft_id, user),
  'draft/LEAVE_DRAFT_COMPLETED': (state, { draft, userId }) =>
    unlistDraft(unseatUser(takeDraft(state, draft), draft.draft_id, userId), draft.draft_id),
  'draft/ON_USER_JOINED': (state, { draftId, user }) => seatUser(state, draftId, user),
  'draft/ON_USER_LEFT': (state, { draftId, userId }) => unseatUser(state, draftId, userId),
  'draft/ON_PRESENCE_STATE': ({ draftPresencesMap }, { draftId, presences }) => ({
    draftPresencesMap: withEntry(draftPresencesMap, draftId, presences),
  }),
  'draft/ON_PRESENCE_DIFF': ({ draftPresencesMap }, { draftId, joins, leaves }) => {
    const presences = mergePresences(draftPresencesMap[draftId] ?? {}, { joins, leaves });
    return { draftPresencesMap: withEntry(draftPresencesMap, draftId, presences) };
  },
  'draft/GET_USER_DRAFT_NOTIFICATION_SETTINGS_COMPLETED': takeUserSettings,
  'draft/UPDATE_USER_DRAFT_NOTIFICATION_SETTINGS_COMPLETED': takeUserSettings,

  'draft/FOLLOW_UP_PICK': (state, { draftId }) => hover(state, draftId),
  'draft/DRAFT_PLAYER_COMPLETED': takePick,
  'draft/DRAFT_CPU_PICK_COMPLETED': takePick,
  'draft/FORCE_AUCTION_PICK_COMPLETED': (state, { draftId, offer }) =>
    placePick(state, draftId, offer),
  'draft/UNDO_PICK': (state, { draftId, pickNumber }) => removePick(state, draftId, pickNumber),
  'draft/ON_PLAYER_PICKED': (state, { draftId, pick }) => hearPick(state, draftId, pick),
  'draft/ON_DRAFT_UPDATED_BY_PICK': (state, { draft, pick }) =>
    hearPick(takeDraft(state, draft), draft.draft_id, pick),
  'draft/ON_PICK_REMOVED': (state, { draftId, pickNumber }) =>
    markHeard(removePick(state, draftId, pickNumber), draftId),

  'draft/HOVER_PLAYER_COMPLETED': (state, { draftId, playerId }) => hover(state, draftId, playerId),
  'draft/GET_PLAYER_BIDS_COMPLETED': (state, { draftId, bids }) => fileOffers(state, draftId, bids),
  'draft/NOMINATE_PLAYER_COMPLETED': takeOffer,
  'draft/BID_PLAYER_COMPLETED': takeOffer,
  'draft/DRAFT_PASS_OFFERING_COMPLETE': updateAuction,
  'draft/DRAFT_RESUME_OFFERING_COMPLETE': updateAuction,
  'draft/DRAFT_END_PHASE_COMPLETED': updateAuction,
  'draft/DRAFT_SET_NOMINATOR_COMPLETED': (state, { draftId, playerId, data }) =>
    takeDraft(dropOffers(state, draftId, playerId), data),
  'draft/ON_DRAFT_UPDATED_BY_NOMINATION': (state, { draft, offer }) => {
    const cleared = dropOffers(takeDraft(state, draft), draft.draft_id, offer.player_id);
    return addOffer(cleared, draft.draft_id, offer);
  },
  'draft/ON_DRAFT_UPDATED_BY_OFFER': (state, { draft, offer }) =>
    addOffer(takeDraft(state, draft), draft.draft_id, offer),
});
