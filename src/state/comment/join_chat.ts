import { mainSocket, type SocketChannel } from '@/core/realtime';
import { noted, noteLiveChange, type Operation, type StoreAction } from '@/core/store';
import { adjustId } from '@/utils/ids';
import { type Floatie, onFloatieReceived } from '../floaties';
import { type PollVoteChange, pollUpdatedReceived, pollVoteChangeReceived } from '../poll';
import { receiptReceived } from '../read_receipt';
import type { ReactionInChat } from './action_types';
import { CHAT_KEY, SyncStorage } from './cache/sync_storage';
import * as events from './events';
import { getMessages } from './pages';
import type { Comment, ParentType, Reaction } from './types';

type ChatEvents = Record<string, (payload: never) => StoreAction | Operation<unknown>>;

/** Once a page has brought the message, the server tells how often it has been reacted to. */
function reloadOnceThere(parentId: string, messageId: string): Operation<void> {
  let isAsked = false;
  return (dispatch) => {
    if (isAsked || !SyncStorage.get(CHAT_KEY(parentId)).comments[messageId]) return;
    isAsked = true;
    dispatch(getMessages(parentId, { before: adjustId(messageId, 1) }));
  };
}

/**
 * A reaction counts, and a page that it overtakes may have counted it or not. So it is noted with the
 * count that it meets, and made again only where that count still stands.
 */
function noteReaction(
  createAction: (parentId: string, reaction: ReactionInChat['reaction']) => StoreAction,
  parentId: string,
  given: NonNullable<ReactionInChat['reaction']>,
): StoreAction {
  const message = SyncStorage.get(CHAT_KEY(parentId)).comments[given.message_id];
  const countBefore = message?.reactions?.[given.reaction] ?? 0;
  if (message) noteLiveChange(createAction(parentId, { ...given, countBefore }));
  else noteLiveChange(reloadOnceThere(parentId, given.message_id));
  return createAction(parentId, given);
}

const getChatEvents = (parentId: string, currentUserId?: string | null): ChatEvents => ({
  message_created: (message: Comment) => events.newCommentReceived(parentId, message),
  message_updated: (message: Comment) =>
    noteLiveChange(events.updateCommentReceived(parentId, message)),
  message_deleted: (message: Comment) =>
    noteLiveChange(events.deleteCommentReceived(parentId, message)),
  reaction_created: (reaction: Reaction) =>
    noteReaction(events.newReactionReceived, parentId, { ...reaction, currentUserId }),
  reaction_deleted: (reaction: Reaction) =>
    noteReaction(events.reactionDeletionReceived, parentId, { ...reaction, currentUserId }),
  poll_updated: noted(pollUpdatedReceived),
  poll_vote: noted((change: PollVoteChange) =>
    pollVoteChangeReceived('vote', change, change.user_id === currentUserId),
  ),
  poll_unvote: noted((change: PollVoteChange) =>
    pollVoteChangeReceived('unvote', change, change.user_id === currentUserId),
  ),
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
