// None of these answers changes the cache: the chat's topic tells everybody, the sender included.
import type { ReactionType } from '@/constants/reaction_types';
import { AnalyticsTracker } from '@/core/analytics';
import { serverOperation } from '@/core/store';
import { adjustId } from '@/utils/ids';
import { getMessages } from './pages';
import {
  createReactionRequest,
  deleteMessageRequest,
  deleteReactionRequest,
  editMessageRequest,
  pinMessageRequest,
  reportMessageRequest,
  unpinMessageRequest,
} from './requests';

/** The page that ends with a message, or shows that it is gone. */
const reloadMessage = (messageId: string, parentId: string) =>
  getMessages(parentId, { before: adjustId(messageId, 1) });

/**
 * The answer's text isn't passed on: `completed` carries no message, and `commentEffects` has no
 * entry for it. The new text reaches the cache as an update received for the chat, so a caller
 * that awaits this may still read the old text for a moment.
 */
export const changeMessageText = (messageId: string, parentId: string, text: string) =>
  serverOperation({
    start: { type: 'comment/UPDATE_COMMENT' },
    request: () => editMessageRequest({ message_id: messageId, parent_id: parentId, text }),
    completed: () => ({ type: 'comment/UPDATE_COMMENT_COMPLETED' }),
    failed: { type: 'comment/UPDATE_COMMENT_ERROR' },
    reload: reloadMessage(messageId, parentId),
  });

/**
 * A deleted message stays in the cache with its text replaced, which happens on
 * `DELETE_COMMENT_RECEIVED`. The action completed here goes to the store without touching the
 * cached chat.
 */
export const deleteMessage = (messageId: string, parentId: string) =>
  serverOperation({
    start: { type: 'comment/DELETE_COMMENT' },
    request: () => deleteMessageRequest({ message_id: messageId, parent_id: parentId }),
    completed: (message) => ({ type: 'comment/DELETE_COMMENT_COMPLETED', message }),
    failed: { type: 'comment/DELETE_COMMENT_ERROR' },
    reload: reloadMessage(messageId, parentId),
  });

/**
 * Awaiting this doesn't mean that the cached message is pinned yet; whoever needs the flag has to
 * wait for the entry to change.
 */
export const pinMessage = (messageId: string, parentId: string) =>
  serverOperation({
    start: { type: 'comment/PIN_COMMENT' },
    request: () => pinMessageRequest({ message_id: messageId, parent_id: parentId }),
    completed: (message) => ({ type: 'comment/PIN_COMMENT_COMPLETED', message }),
    failed: { type: 'comment/PIN_COMMENT_ERROR' },
    reload: reloadMessage(messageId, parentId),
  });

export const unpinMessage = (messageId: string, parentId: string) =>
  serverOperation({
    start: { type: 'comment/UNPIN_COMMENT' },
    request: () => unpinMessageRequest({ message_id: messageId, parent_id: parentId }),
    completed: (message) => ({ type: 'comment/UNPIN_COMMENT_COMPLETED', message }),
    failed: { type: 'comment/UNPIN_COMMENT_ERROR' },
    reload: reloadMessage(messageId, parentId),
  });

export const createReaction = (messageId: string, parentId: string, kind: ReactionType) =>
  serverOperation({
    start: { type: 'comment/CREATE_REACTION' },
    // `finally` tracks a refused reaction as well as an accepted one, and hands the request's own
    // outcome on to `completed` or `failed`. A throw inside the callback would take the place of
    // that outcome, so the tracking must not fail.
    request: () =>
      createReactionRequest({
        message_id: messageId,
        parent_id: parentId,
        reaction: kind,
        enable_multi: true,
      }).finally(() => AnalyticsTracker.trackReaction()),
    completed: (reaction) => ({ type: 'comment/CREATE_REACTION_COMPLETED', reaction }),
    failed: { type: 'comment/CREATE_REACTION_ERROR' },
    reload: reloadMessage(messageId, parentId),
  });

/**
 * Names the kind as well as the message, since one message can hold reactions of several kinds.
 * The count goes down by the received deletion, which `commentEffects` merges with -1, not by this
 * answer.
 */
export const deleteReaction = (messageId: string, parentId: string, kind: ReactionType) =>
  serverOperation({
    start: { type: 'comment/DELETE_REACTION' },
    request: () =>
      deleteReactionRequest({ message_id: messageId, parent_id: parentId, reaction: kind }),
    completed: (reaction) => ({ type: 'comment/DELETE_REACTION_COMPLETED', reaction }),
    failed: { type: 'comment/DELETE_REACTION_ERROR' },
    reload: reloadMessage(messageId, parentId),
  });

/** Tells the platform's moderators of somebody else's message. */
export const reportMessage = (messageId: string, parentId: string) =>
  serverOperation({
    // Unlike the other operations here, this one has neither a start action nor a page to reload.
    request: () => reportMessageRequest({ message_id: messageId, parent_id: parentId }),
    completed: () => ({ type: 'comment/REPORT_COMMENT_COMPLETED' }),
    failed: { type: 'comment/REPORT_COMMENT_ERROR' },
  });
