import { useEffect, useEffectEvent, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { afterFrame } from '@/platform/idle';
import { getChannelMeta } from '@/state/channel';
import { getDmParentData, getInboxParentData } from '@/state/inbox';
import type { ChatPlace } from './types';

/** A topic or a conversation may be opened before the store has its record; the list needs it. */
export function useParentRecord({ chatType, parentId, channelId }: ChatPlace) {
  const dispatch = useAppDispatch();
  const isConnected = useAppSelector((state) => state.network.isConnected !== false);
  const isHeld = useAppSelector((state) => Boolean(getDmParentData(state, parentId).dm_id));
  const [answer, setAnswer] = useState<{ errorMessage?: string }>();
  const isAsked = chatType === 'topic' || chatType === 'dm';

  async function load() {
    setAnswer(undefined);
    const ids = chatType === 'topic' ? { topicId: parentId, channelId } : { dmId: parentId };
    const [{ errors }] = await Promise.all([
      dispatch(getInboxParentData(ids)),
      dispatch(getChannelMeta(channelId)),
    ]);
    setAnswer({ errorMessage: errors && (errors[0] ?? 'This chat could not be opened') });
  }

  const loadUnlessDone = useEffectEvent((isOnline: boolean) => {
    if (isAsked && (answer ? answer.errorMessage && isOnline : true)) load();
  });
  useEffect(() => afterFrame(() => loadUnlessDone(isConnected)), [isConnected]);

  const isReadyForChatList = !isAsked || isHeld || (!!answer && !answer.errorMessage);
  const errorMessage = isReadyForChatList ? undefined : answer?.errorMessage;
  return { isReadyForChatList, errorMessage, retry: load };
}
