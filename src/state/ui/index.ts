/*
 * Covers small interface matters: error toasts, unsent text, the developer flag and typing
 * signals. Errors and typing signals first go outside the store, to the message bus or the server,
 * and then dispatch; the rest are plain actions for the slice's reducer.
 */
import { showToast } from '@/core/message_bus';
import type { Operation, StoreAction } from '@/core/store';
import { storeAction } from '@/core/store';
import { typingOnDmRequest, typingOnLeagueRequest, typingOnTopicRequest } from './requests';

export function notifyError(message: string): Operation<StoreAction> {
  return (dispatch) => {
    showToast({ icon: 'error', text: message });
    return dispatch({ type: 'ui/NOTIFY_ERROR', message });
  };
}

export const resetIsOpenFromPush = () => storeAction({ type: 'ui/RESET_IS_OPEN_FROM_PUSH' });

export const keepTypedText = (parentId: string, text: string) =>
  storeAction({ type: 'ui/KEEP_TYPED_TEXT', parentId, text });

export const setDevMode = (flag: boolean) => storeAction({ type: 'ui/SET_DEV_MODE', flag });

const typingRequests = {
  dm: typingOnDmRequest,
  draft: typingOnDmRequest,
  league: typingOnLeagueRequest,
};

/**
 * `channelId` is sent for topics alone; 'dm' and 'draft' share one request.
 */
export function sendTypingIndicator(
  parentType: 'topic' | keyof typeof typingRequests,
  parentId: string,
  channelId = '',
): Operation<Promise<void>> {
  return async (dispatch) => {
    const chat = { parent_type: parentType, parent_id: parentId };
    const { errors } =
      parentType === 'topic'
        ? await typingOnTopicRequest({ ...chat, channel_id: channelId })
        : await typingRequests[parentType](chat);
    // When the answer carries errors nothing is dispatched, and the caller is not told.
    if (!errors) dispatch({ type: 'ui/SEND_TYPING_INDICATOR' });
  };
}
