import type { Operation } from '@/core/store';
import { createMessage } from '@/state/comment';
import { getParentDataForChat } from '@/state/inbox';
import { createReceipt } from '@/state/read_receipt';
import { isGreaterThan } from '@/utils/ids';

/** Posts into a chat that is not open. One that the user has read to its end stays so. */
export const postShare =
  (share: Parameters<typeof createMessage>[0]): Operation<Promise<{ errors?: string[] }>> =>
  async (dispatch, getState) => {
    const { parentType, parentId } = share;
    const before = getParentDataForChat(getState(), parentType, parentId);
    const { message, errors } = await dispatch(createMessage(share));
    if (message && !isGreaterThan(before.last_message_id, before.last_read_id)) {
      dispatch(createReceipt(parentType, parentId, message.message_id));
    }
    return { errors };
  };
