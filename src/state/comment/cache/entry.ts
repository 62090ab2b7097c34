import isDeepEqual from 'fast-deep-equal';
import { NEWS_TYPES } from '@/rules/messages';
import { areDatesWithinMinutes } from '@/utils/dates';
import { compareIds, isLessThan } from '@/utils/ids';
import { getServerTime } from '@/utils/server_time';
import type { CachedComment } from '../types';

const GROUP_MINUTES = 5;

/** Where the cached messages stand in the chat's history; empty until a page has come. */
export interface Paging {
  canPaginateOlder?: boolean;
  canPaginateNewer?: boolean;
  /** The newest message of the loaded pages. Between it and a live one, some may be missing. */
  pagedUntilId?: string;
}

/**
 * One chat's cached messages. Every change gives a new entry and new records of the messages that
 * it concerns, but `comments` and `ids` are changed in place: a copy would cost as much as the chat
 * is long. So watch the entry, never these two.
 */
export interface ChatCacheEntry extends Paging {
  /** By message id; an unsent one by its `temporaryMessageId`. */
  comments: Record<string, CachedComment>;
  /** The keys of `comments`, the oldest first. */
  ids: string[];
  idsByClientId: Map<string, string>;
}

export const getCommentKey = (comment: CachedComment): string =>
  comment.message_id ?? comment.temporaryMessageId ?? '';

export function createEntry(comments: CachedComment[] = [], paging: Paging = {}): ChatCacheEntry {
  const keyed = comments.map((comment) => [getCommentKey(comment), comment] as const);
  return {
    ...paging,
    comments: Object.fromEntries(keyed),
    ids: keyed.map(([id]) => id).sort(compareIds),
    idsByClientId: new Map(
      keyed.flatMap(([id, { client_id: clientId }]) => (clientId ? [[clientId, id]] : [])),
    ),
  };
}

export const getOldestSentId = ({ ids, comments }: ChatCacheEntry) =>
  ids.find((id) => comments[id].message_id);

export const getNewestSentId = ({ ids, comments }: ChatCacheEntry) =>
  ids.findLast((id) => comments[id].message_id);

/** Where an id stands, or would stand. */
function findPlace(ids: readonly string[], id: string): number {
  let [low, high] = [0, ids.length];
  while (low < high) {
    const middle = (low + high) >> 1;
    if (isLessThan(ids[middle], id)) low = middle + 1;
    else high = middle;
  }
  return low;
}

/** A member's offer is headed by the platform, too. */
const isNews = ({ attachment }: CachedComment) => NEWS_TYPES.includes(attachment?.type ?? '');

const opensGroup = (comment: CachedComment, previous: CachedComment | undefined) =>
  !previous ||
  previous.author_id !== comment.author_id ||
  isNews(previous) !== isNews(comment) ||
  // The platform's kinds of news are headed differently, and some not at all.
  (!!comment.author_is_bot && previous.attachment?.type !== comment.attachment?.type) ||
  !areDatesWithinMinutes(comment.created, previous.created ?? getServerTime(), GROUP_MINUTES);

/** One change of an entry. It keeps order and groups right, and notes what has to be stored. */
export class ChatEdit {
  readonly entry: ChatCacheEntry;
  readonly changedIds = new Set<string>();

  constructor(before: ChatCacheEntry) {
    this.entry = { ...before };
  }

  findByClientId(clientId: string | null | undefined): CachedComment | undefined {
    return this.entry.comments[this.entry.idsByClientId.get(clientId ?? '') ?? ''];
  }

  /** Takes the place of the record with its key, and of the one with its `client_id`. */
  put(comment: CachedComment): void {
    const id = getCommentKey(comment);
    const twin = this.findByClientId(comment.client_id);
    if (twin && getCommentKey(twin) !== id) this.remove(getCommentKey(twin));

    const { ids, comments, idsByClientId } = this.entry;
    const place = findPlace(ids, id);
    if (ids[place] !== id) ids.splice(place, 0, id);
    if (comment.client_id) idsByClientId.set(comment.client_id, id);
    this.settle(place, comment);
    this.settle(place + 1, comments[ids[place + 1]]);
  }

  remove(id: string): void {
    const { ids, comments, idsByClientId } = this.entry;
    const place = findPlace(ids, id);
    ids.splice(place, 1);
    idsByClientId.delete(comments[id].client_id ?? '');
    delete comments[id];
    this.changedIds.add(id);
    this.settle(place, comments[ids[place]]);
  }

  /** A record that is as it was stays the same one, and so its row is not drawn again. */
  private settle(place: number, comment: CachedComment | undefined): void {
    if (!comment) return;
    const { ids, comments } = this.entry;
    const isFirstOfCommentGroup = opensGroup(comment, comments[ids[place - 1]]);
    const grouped = { ...comment, isFirstOfCommentGroup };
    if (isDeepEqual(grouped, comments[ids[place]])) return;
    comments[ids[place]] = grouped;
    this.changedIds.add(ids[place]);
  }
}
