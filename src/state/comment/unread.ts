import { sendQuery } from '@/core/api';
import { isGreaterThan } from '@/utils/ids';
import { type MessageAuthor, messageAuthorsField, PAGE_SIZE } from './requests';

/** A badge reads "99+" from here on. */
const MOST_COUNTED = 100;

/** The messages of a chat that follow the last one read. The chat's own record only says whether any do. */
export async function getUnreadMessages(parentId: string, lastReadId?: string | null) {
  const unread: MessageAuthor[] = [];
  let before: string | undefined;
  while (unread.length < MOST_COUNTED) {
    const { data, errors } = await sendQuery('message_ids', {
      page: messageAuthorsField(parentId, before),
    });
    if (!data?.page) throw new Error(errors?.[0]);
    const isNew = ({ message_id: id }: MessageAuthor) =>
      id !== before && isGreaterThan(id, lastReadId);
    unread.push(...data.page.filter(isNew));
    before = data.page.at(-1)?.message_id;
    if (data.page.length < PAGE_SIZE || !isGreaterThan(before, lastReadId)) break;
  }
  return unread;
}
