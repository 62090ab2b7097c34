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
  const marks = useRef({ seen: new Set<string>(), waiting: new Set<string>(), receipted: '' });

  function readMentions(messageIds: Set<string>) {
    for (const { message_id: id } of mentions) {
      if (messageIds.has(id)) appStore.dispatch(markMentionAsRead(id));
    }
  }

  function send() {
    const { waiting, receipted } = marks.current;
    readMentions(waiting);
    // A mark covers all that is older.
    const newest = [...waiting].reduce<string>((one, other) => laterId(one, other) ?? '', '');
    waiting.clear();
    const { last_read_id: readId } = getParentDataForChat(appStore.getState(), chatType, parentId);
    if (!isGreaterThan(newest, laterId(readId, receipted))) return;
    marks.current.receipted = newest;
    appStore.dispatch(createReceipt(chatType, parentId, newest, channelId));
  }

  const sendWaiting = useEffectEvent(send);
  useEffect(() => {
    if (isWatched) sendWaiting();
  }, [isWatched]);

  // A message comes before the news that it names the user.
  const readSeenMentions = useEffectEvent(() => isWatched && readMentions(marks.current.seen));
  useEffect(() => {
    if (mentions.length > 0) readSeenMentions();
  }, [mentions]);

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
