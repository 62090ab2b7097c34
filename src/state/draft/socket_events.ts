import { mainSocket, presenceSocket, type SocketEvents } from '@/core/realtime';
import { noted, type Operation, type RootState, type StoreAction } from '@/core/store';
import * as events from './events';

export const draftSocketEvents: SocketEvents = {
  user: { draft_queue_updated: events.onDraftQueueUpdated },
  // A league's own screens show when its draft starts, and in which order.
  league: { draft_updated: noted(events.onDraftUpdated) },
};

const ROOM_EVENTS = {
  draft_updated: noted(events.onDraftUpdated),
  draft_deleted: noted(events.onDraftDeleted),
  draft_updated_by_pick: noted(events.onDraftUpdatedByPick),
  draft_updated_by_nomination: noted(events.onDraftUpdatedByNomination),
  draft_updated_by_offer: noted(events.onDraftUpdatedByOffer),
  player_picked: noted(events.onPlayerPicked),
  pick_removed: noted(events.onPickRemoved),
  user_joined: noted(events.onUserJoined),
  user_left: noted(events.onUserLeft),
  autopickers_updated: noted(events.onAutopickersUpdated),
  roster_draft_pick_added: noted(events.onRosterDraftPickAdded),
  roster_draft_pick_removed: noted(events.onRosterDraftPickRemoved),
};

export type DraftRoomEvent = keyof typeof ROOM_EVENTS;

interface RoomListener {
  /** From now on every change is heard: what came before has to be loaded. */
  onJoined?: () => void;
  /** A change has reached the store. */
  onChange?: (event: DraftRoomEvent, before: RootState) => void;
}

/** Keeps a draft live in the store, and the user among those present, until the result is called. */
export const followDraft =
  (draftId: string, { onJoined, onChange }: RoomListener = {}): Operation<() => void> =>
  (dispatch, getState) => {
    const room = mainSocket.openChannel(`draft:${draftId}`);
    for (const event of Object.keys(ROOM_EVENTS) as DraftRoomEvent[]) {
      const createAction: (payload: never) => StoreAction = ROOM_EVENTS[event];
      room.on(event, (payload) => {
        const before = getState();
        dispatch(createAction(payload as never));
        onChange?.(event, before);
      });
    }
    room.on('message_created', (message) => events.tellDraftMessage(draftId, message));
    if (onJoined) room.on('topic_joined', onJoined);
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
