import type { ReactionType } from '@/constants/reaction_types';
import { sendQuery } from '@/core/api';
import { type Operation, type Outcome, serverOperation, storeAction } from '@/core/store';
import { compareIds } from '@/utils/ids';
import { type ChatCacheEntry, getNewestSentId, getOldestSentId } from './cache/entry';
import { CHAT_KEY, SyncStorage } from './cache/sync_storage';
import {
  messagesByReactionRequest,
  messagesField,
  PAGE_SIZE,
  pinnedMessagesRequest,
} from './requests';
import type { Comment } from './types';

const MOST_REACTED_COUNT = 35;

type PageOperation = Operation<Promise<Outcome<'comment/LOAD_COMMENTS_COMPLETED'>>>;

const sortOldestFirst = (messages: readonly Comment[]) =>
  [...messages].sort((one, other) => compareIds(one.message_id, other.message_id));

/** With the chat in memory first, a page is in the cache by the time its operation resolves. */
const withCachedChat =
  (
    parentId: string,
    ask: (entry: ChatCacheEntry, newestId: string) => PageOperation,
  ): PageOperation =>
  async (dispatch) => {
    const { data: entry } = await SyncStorage.load(CHAT_KEY(parentId));
    return dispatch(ask(entry, getNewestSentId(entry) ?? ''));
  };

interface PageOptions {
  /** At most one of the two; the parent's own id as `after` is the start of the chat. */
  before?: string;
  after?: string;
  /** Keeps the message of the cursor in the page. */
  inclusive?: boolean;
  replaceCache?: boolean;
}

function readPage(parentId: string, page: Comment[], options: PageOptions) {
  const { before, after, inclusive, replaceCache } = options;
  const cursor = after ?? before;
  const isFull = page.length === PAGE_SIZE;
  return {
    messages: sortOldestFirst(page.filter((one) => inclusive || one.message_id !== cursor)),
    canPaginateOlder: after ? after !== parentId : isFull,
    canPaginateNewer: after ? isFull : Boolean(before),
    isPagination: Boolean(before),
    replaceCache,
    cursor,
  };
}

/** Without options: the latest page. */
export function getMessages(parentId: string, options: PageOptions = {}) {
  const { before, after } = options;
  return withCachedChat(parentId, (_entry, newestIdWhenAsked) =>
    serverOperation({
      request: () => sendQuery('messages', { page: messagesField(parentId, before, after) }),
      completed: (answer) =>
        answer?.page && {
          type: 'comment/LOAD_COMMENTS_COMPLETED',
          parentId,
          ...readPage(parentId, answer.page, options),
          newestIdWhenAsked,
        },
      failed: { type: 'comment/LOAD_COMMENTS_ERROR' },
    }),
  );
}

export const getOlderMessages = (parentId: string) =>
  withCachedChat(parentId, (entry) => getMessages(parentId, { before: getOldestSentId(entry) }));

/** Goes on where the pages end: the newest cached message may be a live one beyond a gap. */
export const getNewerMessages = (parentId: string) =>
  withCachedChat(parentId, (entry) =>
    getMessages(parentId, { after: entry.pagedUntilId, inclusive: true }),
  );

/** `latest` comes with the newest first, `unread` with the oldest. */
function joinWindows(latest: Comment[], unread: Comment[] = []) {
  const canPaginateOlder = latest.length === PAGE_SIZE;
  const oldestLatest = latest.at(-1);
  const newestUnread = unread.at(-1);
  const areApart = newestUnread && !(oldestLatest && oldestLatest.created <= newestUnread.created);
  const byId = new Map(
    [...unread, ...(areApart ? [] : latest)].map((one) => [one.message_id, one]),
  );
  const messages = sortOldestFirst([...byId.values()]);
  return { messages, canPaginateOlder, canPaginateNewer: Boolean(areApart) };
}

/** Opens a chat at the last message read, and with all after it if two pages hold them. */
export const initializeComments = (parentId: string, lastReadId?: string | null) =>
  withCachedChat(parentId, (_entry, newestIdWhenAsked) =>
    serverOperation({
      request: () =>
        sendQuery('messages', {
          latest: messagesField(parentId),
          ...(lastReadId && { last_read: messagesField(parentId, undefined, lastReadId) }),
        }),
      completed: (answer) =>
        answer?.latest && {
          type: 'comment/LOAD_COMMENTS_COMPLETED',
          parentId,
          ...joinWindows(answer.latest, answer.last_read),
          newestIdWhenAsked,
        },
      failed: { type: 'comment/LOAD_COMMENTS_ERROR' },
    }),
  );

/** Shows the other modules what the device has kept. The cache itself stays as it is. */
export const messagesLoadedFromLocalCache = (
  parentId: string,
  commentsMap: ChatCacheEntry['comments'],
) =>
  storeAction({
    type: 'comment/LOAD_COMMENTS_COMPLETED',
    parentId,
    messages: sortOldestFirst(
      Object.values(commentsMap).filter((one) => one.message_id !== undefined),
    ).reverse(),
  });

export const loadCommentsByReaction = (
  parentId: string,
  reaction: ReactionType | 'total',
  limit = MOST_REACTED_COUNT,
) =>
  serverOperation({
    request: () => messagesByReactionRequest({ parent_id: parentId, reaction, limit }),
    completed: (messages = []) => ({
      type: 'comment/LOAD_COMMENTS_BY_REACTION_COMPLETED',
      messages,
    }),
    failed: { type: 'comment/LOAD_COMMENTS_BY_REACTION_ERROR' },
  });

export const pinnedMessages = (parentId: string) =>
  serverOperation({
    start: { type: 'comment/LOAD_PINNED_COMMENTS' },
    request: () => pinnedMessagesRequest({ parent_id: parentId }),
    completed: (messages = []) => ({ type: 'comment/LOAD_PINNED_COMMENTS_COMPLETED', messages }),
    failed: { type: 'comment/LOAD_PINNED_COMMENTS_ERROR' },
  });
