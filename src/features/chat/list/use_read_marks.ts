import { useEffect, useEffectEvent, useRef } from 'react';
import { appStore, useAppSelector } from '@/core/store';
import type { CachedComment } from '@/state/comment';
import { getParentDataForChat, markMentionAsRead } from '@/state/inbox';
import { createReceipt } from '@/state/read_receipt';
import { isGreaterThan, laterId } from '@/utils/ids';
import type { ChatPlace } from '../types';

/** Tells the server what has been on screen, as soon as somebody can be looking at it. */
export function useReadMarks({ chatType, parentId, channelId }: ChatPlace, isWatched: boolean) {
  const mentions = useAppSelector((state) => state.inbox.unreadMentions);
  const marks = useRef({
    seen: new Set<string>(),
    waiting: new Set<string>(),
    receipted: '',
    mentionsUnderWay: new Set<string>(),
  });

  function readMentions() {
    const { seen, mentionsUnderWay: underWay } = marks.current;
    for (const { message_id: id } of appStore.getState().inbox.unreadMentions) {
      if (!seen.has(id) || underWay.has(id)) continue;
      underWay.add(id);
      appStore.dispatch(markMentionAsRead(id)).then(() => underWay.delete(id));
    }
  }

  function send() {
    const { waiting, receipted } = marks.current;
    readMentions();
    // A mark covers all that is older.
    const newest = [...waiting].reduce<string>((one, other) => laterId(one, other) ?? '', '');
    waiting.clear();
    const { last_read_id: readId } = getParentDataForChat(appStore.getState(), chatType, parentId);
    if (!isGreaterThan(newest, laterId(readId, receipted))) return;
    marks.current.receipted = newest;
    appStore.dispatch(createReceipt(chatType, parentId, newest, channelId));
  }

  const sendWaiting = useEffectEvent(send);
  // A message comes before the news that it names the user.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the news is the reason to look again
  useEffect(() => {
    if (isWatched) sendWaiting();
  }, [isWatched, mentions]);

  return (comments: readonly (CachedComment | undefined)[]) => {
    const { seen, waiting } = marks.current;
    for (const comment of comments) {
      const id = comment?.message_id;
      if (!id || seen.has(id)) continue;
      seen.add(id);
      waiting.add(id);
    }
    if (isWatched) send();
  };
}
