import { sendQuery } from '@/core/api';
import { isGreaterThan } from '@/utils/ids';
import { messageIdsField, PAGE_SIZE } from './requests';

/** A badge reads "99+" from here on. */
const MOST_COUNTED = 100;

/** How many messages of a chat follow the last one read. The chat's own record only says whether any do. */
export async function countUnreadMessages(parentId: string, lastReadId?: string | null) {
  let count = 0;
  let before: string | undefined;
  while (count < MOST_COUNTED) {
    const { data, errors } = await sendQuery('message_ids', {
      page: messageIdsField(parentId, before),
    });
    if (!data?.page) throw new Error(errors?.[0]);
    const ids = data.page.map(({ message_id }) => message_id);
    count += ids.filter((id) => id !== before && isGreaterThan(id, lastReadId)).length;
    before = ids.at(-1);
    if (ids.length < PAGE_SIZE || !isGreaterThan(before, lastReadId)) break;
  }
  return count;
}
