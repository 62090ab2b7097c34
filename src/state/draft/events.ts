import { messageStream } from '@/core/message_bus';
import { type Operation, storeAction } from '@/core/store';
import type { Draft, DraftOffer, DraftPick, DraftUser } from '@/rules/draft';
import type { RosterDraftPick } from '@/rules/league';
import type { Comment } from '@/state/comment';
import type { DraftPresences } from './state';

type Told<Record> = Record & { draft_id: string };
type Offered = { draft: Draft; offer: DraftOffer };
type PickMoved = RosterDraftPick & { league_id: string };

export const onDraftUpdated = (draft: Draft) =>
  storeAction({ type: 'draft/ON_DRAFT_UPDATED', draft });

export const onDraftDeleted = (draft: Draft) =>
  storeAction({ type: 'draft/ON_DRAFT_DELETED', draft });

export const onDraftUpdatedByPick = ({ draft, pick }: { draft: Draft; pick: DraftPick }) =>
  storeAction({ type: 'draft/ON_DRAFT_UPDATED_BY_PICK', draft, pick });

export const onDraftUpdatedByNomination = ({ draft, offer }: Offered) =>
  storeAction({ type: 'draft/ON_DRAFT_UPDATED_BY_NOMINATION', draft, offer });

export const onDraftUpdatedByOffer = ({ draft, offer }: Offered) =>
  storeAction({ type: 'draft/ON_DRAFT_UPDATED_BY_OFFER', draft, offer });

export const onPlayerPicked = (pick: Told<DraftPick>) =>
  storeAction({ type: 'draft/ON_PLAYER_PICKED', draftId: pick.draft_id, pick });

export const onPickRemoved = ({ draft_id, pick_no }: Told<DraftPick>) =>
  storeAction({ type: 'draft/ON_PICK_REMOVED', draftId: draft_id, pickNumber: pick_no });

export const onUserJoined = ({ draft_id, ...user }: Told<DraftUser>) =>
  storeAction({ type: 'draft/ON_USER_JOINED', draftId: draft_id, user });

export const onUserLeft = ({ draft_id, user_id }: Told<DraftUser>) =>
  storeAction({ type: 'draft/ON_USER_LEFT', draftId: draft_id, userId: user_id });

export const onAutopickersUpdated = ({ draft_id, user_ids }: Told<{ user_ids: string[] }>) =>
  storeAction({ type: 'draft/ON_AUTOPICKERS_UPDATED', draftId: draft_id, userIds: user_ids });

/** Only the topic tells which draft a presence event is about. */
export const onDraftPresenceState = (draftId: string, presences: DraftPresences) =>
  storeAction({ type: 'draft/ON_PRESENCE_STATE', draftId, presences });

export const onDraftPresenceDiff = (
  draftId: string,
  { joins, leaves }: { joins: DraftPresences; leaves: DraftPresences },
) => storeAction({ type: 'draft/ON_PRESENCE_DIFF', draftId, joins, leaves });

/** A pick has gone to another roster. */
export const onRosterDraftPickAdded = ({ league_id, ...pick }: PickMoved) =>
  storeAction({ type: 'draft/ON_ROSTER_DRAFT_PICK_MOVED', leagueId: league_id, pick });

/** It is back with the roster that it came from. */
export const onRosterDraftPickRemoved = (pick: PickMoved) =>
  onRosterDraftPickAdded({ ...pick, owner_id: pick.roster_id });

/** No slice holds a queue: the draft room that shows it takes the new one from the bus. */
export const onDraftQueueUpdated =
  ({ draft_id, player_ids }: Told<{ player_ids: string[] }>): Operation<void> =>
  () =>
    messageStream.onNext({
      type: 'draft_queue',
      action: 'update',
      draftId: draft_id,
      playerIds: player_ids,
    });

/** The chat keeps its messages itself; the draft's panel shows the latest one for a moment. */
export const tellDraftMessage = (draftId: string, message: Comment) =>
  messageStream.onNext({ type: 'draftboard_panel', action: 'new_message', draftId, message });
