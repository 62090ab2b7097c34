/*
 * Turns the events of the user's own topic into actions for the dm reducer. Three of them go
 * straight through `noted`; a message is checked first.
 */
import type { SocketEvents } from '@/core/realtime';
import { noted, noteLiveChange, type Operation, storeAction } from '@/core/store';
import type { Comment } from '@/state/comment';
import { isAuthorHidden } from '@/state/local_data';
import type { Dm } from './types';

export const dmJoinedReceived = (dm: Dm) => storeAction({ type: 'dm/DM_JOINED_RECEIVED', dm });

export const newMessageReceivedInDmChannel = (message: Comment, isSelfMessage: boolean) =>
  storeAction({ type: 'dm/NEW_MESSAGE_RECEIVED_IN_DM_CHANNEL', message, isSelfMessage });

/**
 * Gives false and dispatches nothing when the author is hidden, so such a message neither changes
 * the quoted text nor makes the conversation unread.
 */
const messageReceived =
  (message: Comment): Operation<unknown> =>
  (dispatch, getState) =>
    !isAuthorHidden(getState(), message.author_id) &&
    dispatch(
      noteLiveChange(
        newMessageReceivedInDmChannel(message, message.author_id === getState().auth.user?.user_id),
      ),
    );

/**
 * `dm_left` reuses the action of `leaveDm`, so leaving on another device has the same effect as
 * leaving here.
 */
export const dmSocketEvents: SocketEvents = {
  user: {
    received_message: messageReceived,
    dm_joined: noted(dmJoinedReceived),
    dm_updated: noted((dm: Dm) => storeAction({ type: 'dm/DM_UPDATED_RECEIVED', dm })),
    dm_left: noted((dm: Dm) => storeAction({ type: 'dm/LEAVE_DM_COMPLETED', dm })),
  },
};
