/*
 * Turns store actions into changes of the cached chat. Each handler hands `changeChat` a function
 * that merges one thing into an edit of the chat; storing and announcing the result happens there.
 * Signing out drops all chats, in memory and on the device.
 */
import type { Effects } from '@/core/store';
import {
  discardUnsent,
  mergeDeletion,
  mergeMessage,
  mergeReaction,
  mergeSent,
  mergeUnsent,
} from './cache/merge_message';
import { mergePage } from './cache/merge_page';
import { changeChat, forgetChats } from './cache/sync_storage';
import type { Comment } from './types';

/**
 * New and updated messages share this path, so an update may also bring a message that isn't held
 * yet.
 */
const cacheMessage = ({ parentId, message }: { parentId: string; message: Comment }) =>
  changeChat(parentId, (edit) => mergeMessage(edit, message));

/** The only writer of the chat cache. */
export const commentEffects: Effects = {
  'comment/LOAD_COMMENTS_COMPLETED': ({
    parentId,
    canPaginateOlder,
    canPaginateNewer,
    ...page
  }) => {
    // Without both flags a list doesn't tell whether it borders on more messages, so it isn't
    // merged as a page. `false` is a valid answer, hence the comparison with undefined.
    if (canPaginateOlder === undefined || canPaginateNewer === undefined) return;
    changeChat(parentId, (edit) =>
      mergePage(edit, { ...page, canPaginateOlder, canPaginateNewer }),
    );
  },
  'comment/CREATE_COMMENT_COMPLETED': ({ parentId, message }) =>
    changeChat(parentId, (edit) => mergeSent(edit, message)),
  'comment/NEW_COMMENT_RECEIVED': cacheMessage,
  'comment/UPDATED_COMMENT_RECEIVED': cacheMessage,
  'comment/DELETE_COMMENT_RECEIVED': ({ parentId, message }) =>
    changeChat(parentId, (edit) => mergeDeletion(edit, message)),
  'comment/CACHE_TEMPORARY_COMMENT': ({ parentId, message }) =>
    changeChat(parentId, (edit) => mergeUnsent(edit, parentId, message)),
  'comment/DISCARD_TEMPORARY_COMMENT': ({ parentId, clientId }) =>
    changeChat(parentId, (edit) => discardUnsent(edit, clientId)),
  'comment/NEW_REACTION_RECEIVED': ({ parentId, reaction }) =>
    changeChat(parentId, (edit) => mergeReaction(edit, reaction, 1)),
  'comment/REACTION_DELETION_RECEIVED': ({ parentId, reaction }) =>
    changeChat(parentId, (edit) => mergeReaction(edit, reaction, -1)),
  'auth/LOGOUT_COMPLETED': () => forgetChats(),
};
