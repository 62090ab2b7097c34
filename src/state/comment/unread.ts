import { sendQuery } from '@/core/api';
import { isGreaterThan } from '@/utils/ids';
import { messageIdsField, PAGE_SIZE } from './requests';

/** A badge reads "99+" from here on. */
const MOST_COUNTED = 100;

/** The messages of a chat that follow the last one read. The chat's own record only says whether any do. */
export async function getUnreadMessageIds(parentId: string, lastReadId?: string | null) {
  const unread: string[] = [];
  let before: string | undefined;
  while (unread.length < MOST_COUNTED) {
    const { data, errors } = await sendQuery('message_ids', {
      page: messageIdsField(parentId, before),
    });
    if (!data?.page) throw new Error(errors?.[0]);
    const ids = data.page.map(({ message_id }) => message_id);
    unread.push(...ids.filter((id) => id !== before && isGreaterThan(id, lastReadId)));
    before = ids.at(-1);
    if (ids.length < PAGE_SIZE || !isGreaterThan(before, lastReadId)) break;
  }
  return unread;
}
