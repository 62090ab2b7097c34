import type { RootState } from '@/core/store';
import { CHAT_KEY, SyncStorage } from '@/state/comment';
import { isAuthorHidden } from '@/state/local_data';
import { findUserId } from '../mentions/candidates';
import type { MenuSubject } from '../menu/open_menu';
import type { ReplyData } from './reply_preview';

/**
 * Whether a reply answers somebody who is kept out of sight. It carries only his name: who he is may
 * be known only once older messages are there, so this is asked anew with the store's news.
 */
export function isQuoteHidden(
  state: RootState,
  { comment, chatType, parentId }: MenuSubject,
  permissions?: { member_ban?: true },
): boolean {
  const { blockedUserIds, blockerIds } = state.localData;
  if (comment.attachment?.type !== 'reply') return false;
  if (![blockedUserIds, blockerIds].some((ids) => Object.values(ids).some(Boolean))) return false;
  const { messageId = '', displayName = '' } = comment.attachment.data as ReplyData;
  const answered = SyncStorage.get(CHAT_KEY(parentId)).comments[messageId];
  const authorId = answered?.author_id ?? findUserId(state, chatType, parentId, displayName);
  return isAuthorHidden(state, authorId ?? '', permissions);
}
