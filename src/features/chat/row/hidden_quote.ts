import { CHAT_KEY, SyncStorage } from '@/state/comment';
import type { MenuSubject } from '../menu/open_menu';
import type { ReplyData } from './reply_preview';

/** A reply carries only the name of whoever it answers; his id stands at his messages. */
export function findAnsweredAuthor({ comment, parentId }: MenuSubject): string {
  if (comment.attachment?.type !== 'reply') return '';
  const { messageId = '', displayName } = comment.attachment.data as ReplyData;
  const { comments } = SyncStorage.get(CHAT_KEY(parentId));
  const answered =
    comments[messageId] ??
    Object.values(comments).find(({ author_display_name: name }) => name === displayName);
  return answered?.author_id ?? '';
}
