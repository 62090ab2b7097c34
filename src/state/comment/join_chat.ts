import { mainSocket, type SocketChannel } from '@/core/realtime';
import type { Operation, StoreAction } from '@/core/store';
import { type Floatie, onFloatieReceived } from '../floaties';
import { type PollVoteChange, pollUpdatedReceived, pollVoteChangeReceived } from '../poll';
import { receiptReceived } from '../read_receipt';
import * as events from './events';
import type { Comment, ParentType, Reaction } from './types';

type ChatEvents = Record<string, (payload: never) => StoreAction | Operation<unknown>>;

const getChatEvents = (parentId: string, currentUserId?: string | null): ChatEvents => ({
  message_created: (message: Comment) => events.newCommentReceived(parentId, message),
  message_updated: (message: Comment) => events.updateCommentReceived(parentId, message),
  message_deleted: (message: Comment) => events.deleteCommentReceived(parentId, message),
  reaction_created: (reaction: Reaction) =>
    events.newReactionReceived(parentId, { ...reaction, currentUserId }),
  reaction_deleted: (reaction: Reaction) =>
    events.reactionDeletionReceived(parentId, { ...reaction, currentUserId }),
  poll_updated: pollUpdatedReceived,
  poll_vote: (change: PollVoteChange) =>
    pollVoteChangeReceived('vote', change, change.user_id === currentUserId),
  poll_unvote: (change: PollVoteChange) =>
    pollVoteChangeReceived('unvote', change, change.user_id === currentUserId),
  signal: (floatie: Floatie) => onFloatieReceived(floatie, false),
  read_receipt: receiptReceived,
});

interface OpenChat {
  channel: SocketChannel;
  holderCount: number;
}

/** Two views of one chat share its handlers, or every reaction would count twice. */
const openChats = new Map<string, OpenChat>();

/** Feeds a chat's live events to the state, until the function that it gives is called. */
export const joinChat =
  (parentType: ParentType, parentId: string): Operation<() => void> =>
  (dispatch, getState) => {
    const userId = getState().auth.user?.user_id;
    const name = `${userId}:${parentId}`;
    const chat = openChats.get(name) ?? {
      channel: mainSocket.openChannel(`${parentType}:${parentId}`),
      holderCount: 0,
    };
    if (chat.holderCount++ === 0) {
      for (const [event, createAction] of Object.entries(getChatEvents(parentId, userId))) {
        chat.channel.on(event, (payload) =>
          dispatch(createAction(payload as never) as StoreAction),
        );
      }
      openChats.set(name, chat);
    }
    chat.channel.join();
    return () => {
      if (--chat.holderCount > 0) return;
      openChats.delete(name);
      chat.channel.leave();
    };
  };
