import { type BusEvent, messageStream } from '@/core/message_bus';
import type { Comment } from '@/state/comment';
import { type BusHandlers, useBusActions } from '@/ui/hooks';
import { useRoom } from './room_place';

type Nothing = Record<never, never>;
type OfPlayer = { playerId: string };

/** What the views of a draft room tell each other: by type and action, what an event carries. */
interface RoomActions {
  /** The amount that is typed for a nomination or an offer. */
  auction_draft: {
    show_num_pad: Nothing;
    hide_num_pad: Nothing;
    num_pad_entry: { num: number };
    num_pad_back: Nothing;
  };
  draftboard_panel: {
    expand: Nothing;
    default: Nothing;
    collapse: Nothing;
    /** The user begins to drag the panel. */
    drag: Nothing;
    sortPlayer: { sort: string; label: string };
    new_message: { message: Comment };
  };
  /** The commissioner fills a pick in somebody's place: `slot` is the index of its column. */
  draftboard: {
    allowCommishSetPlayer: { pickNumber: number; slot: number };
    hideCommishSetPlayer: Nothing;
  };
  draft_queue: {
    add: OfPlayer & { playerName: string };
    remove: OfPlayer & { playerName?: string };
    moveUp: OfPlayer;
    moveDown: OfPlayer;
    /** The queue's row that is being moved. */
    select: OfPlayer;
    cancel: Nothing;
    /** The queue has been changed on this or another device. */
    update: { playerIds: readonly string[] };
    /** Another device may have changed it unheard. */
    reload: Nothing;
  };
}

type RoomEventType = keyof RoomActions;

type OfDraft<Type extends RoomEventType> = {
  [Action in keyof RoomActions[Type]]: RoomActions[Type][Action] & { draftId: string };
};

declare module '@/core/message_bus/message_stream' {
  interface BusEvents {
    auction_draft: OfDraft<'auction_draft'>;
    draftboard_panel: OfDraft<'draftboard_panel'>;
    draftboard: OfDraft<'draftboard'>;
    draft_queue: OfDraft<'draft_queue'>;
  }
}

export const tellRoom = (event: BusEvent<RoomEventType>) => messageStream.onNext(event);

/** Hears the events of the type in the draft room that the view stands in. */
export function useRoomEvents<Type extends RoomEventType>(type: Type, handlers: BusHandlers<Type>) {
  const { draftId } = useRoom();
  useBusActions(type, 'draftId', draftId, handlers);
}
