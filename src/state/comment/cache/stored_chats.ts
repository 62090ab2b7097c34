import { logException } from '@/core/crash';
import { localDatabase } from '@/platform/local_database';
import type { CachedComment } from '../types';
import { type ChatCacheEntry, createEntry, type Paging } from './entry';

export const ALL_CHATS = 'chat:';

/** A chat has a row for each message, so that a change writes only what it has changed. */
const rowOf = (key: string, id = '') => `${key}/${id}`;

const pagingRowOf = (key: string) => `${key}:paging`;

export const getPaging = ({
  canPaginateOlder,
  canPaginateNewer,
  pagedUntilId,
}: Paging): Paging => ({
  canPaginateOlder,
  canPaginateNewer,
  pagedUntilId,
});

export async function readChat(key: string): Promise<ChatCacheEntry> {
  const [paging, texts] = await Promise.all([
    localDatabase.getLocal(pagingRowOf(key)),
    localDatabase.readAll(rowOf(key)),
  ]);
  const comments = texts.map((text): CachedComment => JSON.parse(text));
  return createEntry(comments, JSON.parse(paging ?? '{}'));
}

/** Without `changedIds` the entry takes the place of all that is stored. */
export function writeChat(key: string, entry: ChatCacheEntry, changedIds?: Iterable<string>) {
  const put = { [pagingRowOf(key)]: JSON.stringify(getPaging(entry)) };
  const remove: string[] = [];
  for (const id of changedIds ?? entry.ids) {
    if (entry.comments[id]) put[rowOf(key, id)] = JSON.stringify(entry.comments[id]);
    else remove.push(rowOf(key, id));
  }
  return localDatabase.write({ clear: changedIds ? undefined : rowOf(key), remove, put });
}

export const removeAllChats = () => localDatabase.write({ clear: ALL_CHATS }).catch(logException);
