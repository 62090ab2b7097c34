/*
 * Builds the actions for what others, or the user's own other requests, have changed in a chat;
 * `commentEffects` merges them into the cache.
 */
import { storeAction } from '@/core/store';
import type { ReactionInChat } from './action_types';
import type { Comment } from './types';

export const newCommentReceived = (parentId: string, message: Comment) =>
  storeAction({ type: 'comment/NEW_COMMENT_RECEIVED', parentId, message });

export const updateCommentReceived = (parentId: string, message: Comment) =>
  storeAction({ type: 'comment/UPDATED_COMMENT_RECEIVED', parentId, message });

export const deleteCommentReceived = (parentId: string, message: Comment) =>
  storeAction({ type: 'comment/DELETE_COMMENT_RECEIVED', parentId, message });

/**
 * Raises the count by one where `reactionDeletionReceived` lowers it, so both need the reaction
 * itself and not just its kind.
 */
export const newReactionReceived = (parentId: string, reaction: ReactionInChat['reaction']) =>
  storeAction({ type: 'comment/NEW_REACTION_RECEIVED', parentId, reaction });

export const reactionDeletionReceived = (parentId: string, reaction: ReactionInChat['reaction']) =>
  storeAction({ type: 'comment/REACTION_DELETION_RECEIVED', parentId, reaction });
