/*
 * Loads the parent record of a topic or conversation if it is missing, and tells the chat whether
 * its list may open, what error to show and how to retry. Other kinds of chat are ready at once.
 */
import { toReasons } from '@/core/api';
import { useAppSelector } from '@/core/store';
import { getChannelMeta } from '@/state/channel';
import { getDmParentData, getInboxParentData } from '@/state/inbox';
import { useLoadWhenMissing } from '@/ui/hooks';
import type { ChatPlace } from './types';

/** A topic or a conversation may be opened before the store has its record; the list needs it. */
export function useParentRecord({ chatType, parentId, channelId }: ChatPlace) {
  const isHeld = useAppSelector((state) => Boolean(getDmParentData(state, parentId).dm_id));
  const isAsked = chatType === 'topic' || chatType === 'dm';
  const { loading, hasFailed, result, retry } = useLoadWhenMissing(
    `parent of ${chatType} ${parentId}`,
    async (dispatch) => {
      const ids = chatType === 'topic' ? { topicId: parentId, channelId } : { dmId: parentId };
      // Both requests run side by side, but only the parent's record becomes the result.
      const [record] = await Promise.all([
        dispatch(getInboxParentData(ids)),
        dispatch(getChannelMeta(channelId)),
      ]);
      return record;
    },
    isAsked,
  );
  // A held record opens the list even while a load is running or after one has failed.
  const isReadyForChatList = !isAsked || isHeld || !(loading || hasFailed);
  const errorMessage =
    isReadyForChatList || loading
      ? undefined
      : toReasons(result?.errors ?? ['This chat could not be opened'])[0];
  return { isReadyForChatList, errorMessage, retry };
}
