import { useEffect, useEffectEvent, useRef } from 'react';
import { appStore } from '@/core/store';
import type { CachedComment } from '@/state/comment';
import { getParentDataForChat, markMentionAsRead } from '@/state/inbox';
import { createReceipt } from '@/state/read_receipt';
import { useAppState } from '@/ui/hooks';
import { isGreaterThan, laterId } from '@/utils/ids';
import type { ChatPlace } from '../types';

/** Tells the server what has been on screen, as soon as somebody can be looking at it. */
export function useReadMarks({ chatType, parentId, channelId }: ChatPlace, isFocused: boolean) {
  const appState = useAppState();
  const isWatched = isFocused && appState !== 'background';
  const marks = useRef({ seen: new Set<string>(), waiting: new Set<string>(), receipted: '' });

  function send() {
    const { waiting, receipted } = marks.current;
    const state = appStore.getState();
    for (const { message_id: id } of state.inbox.unreadMentions) {
      if (waiting.has(id)) appStore.dispatch(markMentionAsRead(id));
    }
    // A mark covers all that is older.
    const newest = [...waiting].reduce<string>((one, other) => laterId(one, other) ?? '', '');
    waiting.clear();
    const { last_read_id: readId } = getParentDataForChat(state, chatType, parentId);
    if (!isGreaterThan(newest, laterId(readId, receipted))) return;
    marks.current.receipted = newest;
    appStore.dispatch(createReceipt(chatType, parentId, newest, channelId));
  }

  const sendWaiting = useEffectEvent(send);
  useEffect(() => {
    if (isWatched) sendWaiting();
  }, [isWatched]);

  function noteSeen(comments: readonly (CachedComment | undefined)[]) {
    const { seen, waiting } = marks.current;
    for (const comment of comments) {
      const id = comment?.message_id;
      if (!id || seen.has(id)) continue;
      seen.add(id);
      waiting.add(id);
    }
    if (isWatched) send();
  }

  /** Also when the message itself is gone, but one from before it was in view. */
  const hasReached = (id: string) => [...marks.current.seen].some((one) => !isGreaterThan(one, id));

  return { noteSeen, hasReached };
}
