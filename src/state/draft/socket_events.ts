import { mainSocket, presenceSocket, type SocketEvents } from '@/core/realtime';
import type { Operation, StoreAction } from '@/core/store';
import * as events from './events';

export const draftSocketEvents: SocketEvents = {
  user: { draft_queue_updated: events.onDraftQueueUpdated },
  // A league's own screens show when its draft starts, and in which order.
  league: { draft_updated: events.onDraftUpdated },
};

const ROOM_EVENTS: Record<string, (payload: never) => StoreAction> = {
  draft_updated: events.onDraftUpdated,
  draft_deleted: events.onDraftDeleted,
  draft_updated_by_pick: events.onDraftUpdatedByPick,
  draft_updated_by_nomination: events.onDraftUpdatedByNomination,
  draft_updated_by_offer: events.onDraftUpdatedByOffer,
  player_picked: events.onPlayerPicked,
  pick_removed: events.onPickRemoved,
  user_joined: events.onUserJoined,
  user_left: events.onUserLeft,
  autopickers_updated: events.onAutopickersUpdated,
  roster_draft_pick_added: events.onRosterDraftPickAdded,
  roster_draft_pick_removed: events.onRosterDraftPickRemoved,
};

/** Keeps a draft live in the store, and the user among those present, until the result is called. */
export const followDraft =
  (draftId: string): Operation<() => void> =>
  (dispatch) => {
    const room = mainSocket.openChannel(`draft:${draftId}`);
    for (const [event, createAction] of Object.entries(ROOM_EVENTS)) {
      room.on(event, (payload) => dispatch(createAction(payload as never)));
    }
    const presence = presenceSocket.openChannel(`presence_draft:${draftId}`);
    presence.on('presence_state', (all) => dispatch(events.onDraftPresenceState(draftId, all)));
    presence.on('presence_diff', (diff) => dispatch(events.onDraftPresenceDiff(draftId, diff)));
    room.join();
    presence.join();
    return () => {
      room.leave();
      presence.leave();
    };
  };
