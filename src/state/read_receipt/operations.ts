import { noteLiveChange, type Operation, serverOperation } from '@/core/store';
import { type ReadReceipt, type ReceiptParentType, toReadMark } from './reducer';
import { readReceiptsRequest, sendReadReceiptRequest } from './requests';

/** Marks a message as the last one read. A channel's mark names the topic that was read. */
export const createReceipt = (
  parentType: ReceiptParentType,
  parentId: string,
  messageId: string,
  channelId?: string | null,
  topicId?: string | null,
) =>
  serverOperation({
    start: {
      type: 'readReceipt/SEND_READ_RECEIPT',
      parentType,
      parentId,
      messageId,
      channelId,
      topicId,
    },
    request: () =>
      sendReadReceiptRequest({
        parent_type: parentType,
        parent_id: parentId,
        message_id: messageId,
        channel_id: channelId || undefined,
        topic_id: topicId || undefined,
      }),
    completed: (receipt) =>
      receipt && { type: 'readReceipt/SEND_READ_RECEIPT_COMPLETED', receipts: [receipt] },
    failed: { type: 'readReceipt/SEND_READ_RECEIPT_ERROR' },
  });

/** Loads every member's mark. The user's own may have moved on another device. */
export const groupReadReceipts =
  (parentType: ReceiptParentType, parentId: string): Operation =>
  async (dispatch, getState) => {
    const outcome = await dispatch(
      serverOperation({
        request: () => readReceiptsRequest({ parent_type: parentType, parent_id: parentId }),
        completed: (receipts = []) => ({
          type: 'readReceipt/GROUP_READ_RECEIPTS_COMPLETED',
          receipts,
        }),
        failed: { type: 'readReceipt/GROUP_READ_RECEIPTS_ERROR' },
      }),
    );
    const own = outcome.receipts?.find(({ user_id }) => user_id === getState().auth.user?.user_id);
    if (own)
      dispatch({ type: 'readReceipt/UPDATE_CLIENT_READ_RECEIPT', receipts: [toReadMark(own)] });
    return outcome;
  };

/** What somebody else has read must not mark the chat as read here. */
export const receiptReceived =
  (receipt: ReadReceipt): Operation<void> =>
  (dispatch, getState) => {
    const receipts = [receipt];
    if (receipt.user_id === getState().auth.user?.user_id) {
      dispatch(noteLiveChange({ type: 'readReceipt/RECEIPT_RECEIVED', receipts }));
    } else {
      dispatch({ type: 'readReceipt/MEMBER_RECEIPT_RECEIVED', receipts });
    }
  };
