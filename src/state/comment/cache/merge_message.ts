import { adjustId, isLessThan } from '@/utils/ids';
import type { ReactionInChat } from '../action_types';
import type { Comment, UnsentComment } from '../types';
import { type ChatEdit, getCommentKey, getOldestSentId } from './entry';

export function mergeMessage(edit: ChatEdit, message: Comment): void {
  const { entry } = edit;
  // One from before the run would hide the messages in between. Its page will bring it.
  if (entry.canPaginateOlder && isLessThan(message.message_id, getOldestSentId(entry))) {
    // An unsent copy may outlive a lost answer by many pages.
    discardUnsent(edit, message.client_id ?? '');
    return;
  }
  const held = entry.comments[message.message_id];
  edit.put({ ...message, user_reactions: message.user_reactions ?? held?.user_reactions ?? [] });
}

/** The chat may have told of it before the answer, and of reactions, an edit or a deletion since. */
export function mergeSent(edit: ChatEdit, message: Comment): void {
  if (edit.entry.comments[message.message_id]) discardUnsent(edit, message.client_id ?? '');
  else mergeMessage(edit, message);
}

export const mergeDeletion = (edit: ChatEdit, message: Comment) =>
  mergeMessage(edit, { user_reactions: [], ...message, text: '[Deleted]' });

export function mergeUnsent(edit: ChatEdit, parentId: string, message: UnsentComment): void {
  const twin = edit.findByClientId(message.client_id);
  // It has arrived after all, and only the answer was lost.
  if (twin?.message_id !== undefined) return;
  // A chat's parent is older than all its messages.
  const temporaryMessageId =
    twin?.temporaryMessageId ?? adjustId(edit.entry.ids.at(-1) ?? parentId, 1);
  edit.put({ ...message, temporaryMessageId });
}

export function discardUnsent(edit: ChatEdit, clientId: string): void {
  const message = edit.findByClientId(clientId);
  if (message && !message.message_id) edit.remove(getCommentKey(message));
}

export function mergeReaction(
  edit: ChatEdit,
  given: ReactionInChat['reaction'],
  step: 1 | -1,
): void {
  const message = given && edit.entry.comments[given.message_id];
  if (!message) return;
  const { reaction, reactor_id, currentUserId, countBefore } = given;
  const held = message.reactions?.[reaction] ?? 0;
  const isCounted = countBefore !== undefined && countBefore !== held;
  const count = isCounted ? held : Math.max(0, held + step);
  const counted = { ...message, reactions: { ...message.reactions, [reaction]: count } };
  if (reactor_id === currentUserId) {
    const others = (message.user_reactions ?? []).filter(
      (one) => one.reaction !== reaction || one.reactor_id !== reactor_id,
    );
    counted.user_reactions = step > 0 ? [...others, { reaction, reactor_id }] : others;
  }
  edit.put(counted);
}
