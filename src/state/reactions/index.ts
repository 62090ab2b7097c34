/*
 * Creates the actions for the reaction picker and for the list of people behind one reaction. The
 * picker's actions go straight to the store, while the list is loaded from the server first.
 */
import type { ReactionType } from '@/constants/reaction_types';
import { serverOperation, storeAction } from '@/core/store';
import { reactionMembersRequest } from './requests';

export type { ReactionMember } from './reducer';

export const openReactions = (
  position: number,
  options: object | undefined,
  commentId: string,
  parentId: string,
) => storeAction({ type: 'reactions/OPEN', position, options, commentId, parentId });

export const closeReactions = () => storeAction({ type: 'reactions/CLOSE' });

export const hideMessageReactionMembers = () =>
  storeAction({ type: 'reactions/HIDE_MESSAGE_REACTION_MEMBERS' });

export const getMessageReactionMembers = (
  messageId: string,
  parentId: string,
  reaction: ReactionType,
) =>
  serverOperation({
    start: { type: 'reactions/GET_MESSAGE_REACTION_MEMBERS' },
    request: () => reactionMembersRequest({ message_id: messageId, parent_id: parentId, reaction }),
    // The reaction and message id are repeated here because the start action carries neither; the
    // state learns whose members it holds only with the answer. A missing answer becomes null,
    // unlike an empty list.
    completed: (members) => ({
      type: 'reactions/GET_MESSAGE_REACTION_MEMBERS_COMPLETED',
      members: members ?? null,
      reaction,
      messageId,
    }),
    failed: { type: 'reactions/GET_MESSAGE_REACTION_MEMBERS_ERROR' },
  });
