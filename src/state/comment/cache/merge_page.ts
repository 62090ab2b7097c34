import { adjustId, isGreaterThan, isLessThan, isLessThanEqualTo } from '@/utils/ids';
import type { Comment, PageFacts } from '../types';
import { type ChatCacheEntry, type ChatEdit, getNewestSentId, getOldestSentId } from './entry';

export interface Page extends PageFacts {
  /** The oldest first. */
  messages: readonly Comment[];
}

/** The ids between which a page knows every message. An empty one has only its cursor. */
function getStretch({ messages, cursor, isPagination }: Page) {
  const first = messages[0]?.message_id;
  const last = messages.at(-1)?.message_id;
  return isPagination
    ? { from: first ?? cursor, to: cursor ?? last }
    : { from: cursor ?? first, to: last ?? cursor };
}

/** A message that came live while the newest page was on its way is newer than that page. */
const cameMeanwhile = (page: Page, id: string) =>
  !page.canPaginateNewer &&
  page.newestIdWhenAsked !== undefined &&
  isGreaterThan(id, page.newestIdWhenAsked) &&
  isGreaterThan(id, page.messages.at(-1)?.message_id);

/**
 * Whether no message can be missing between the page and the cached run. A live message vouches for
 * nothing: others may have passed unheard before it.
 */
function joinsRun(entry: ChatCacheEntry, page: Page): boolean {
  if (!entry.pagedUntilId) return false;
  const { from, to } = getStretch(page);
  const reachesDown = !page.canPaginateOlder || isLessThanEqualTo(from, entry.pagedUntilId);
  const reachesUp = !page.canPaginateNewer || !isLessThan(to, getOldestSentId(entry));
  return reachesDown && reachesUp;
}

/** A later answer has put a run in place that begins beyond what this page takes for the end. */
const isOvertaken = (entry: ChatCacheEntry, page: Page) =>
  !!entry.canPaginateOlder && cameMeanwhile(page, getOldestSentId(entry) ?? '');

/** Whether the page would hold that message if the server still had it. */
function covers(page: Page, id: string): boolean {
  const { from, to } = getStretch(page);
  return (
    id !== page.cursor &&
    (!page.canPaginateOlder || !isLessThan(id, from)) &&
    (!page.canPaginateNewer || !isGreaterThan(id, to))
  );
}

/** An unsent message stays whatever comes: only the server's copy of it takes its place. */
function swapMessages(edit: ChatEdit, page: Page, isOutdated: (id: string) => boolean): void {
  const { ids, comments } = edit.entry;
  const brought = new Set(page.messages.map(({ message_id: id }) => id));
  const gone = ids.filter(
    (id) =>
      isOutdated(id) && comments[id].message_id && !brought.has(id) && !cameMeanwhile(page, id),
  );
  // From the end, where removing moves nothing.
  for (const id of gone.reverse()) edit.remove(id);
  for (const message of page.messages) edit.put(message);
}

function extendRun(edit: ChatEdit, page: Page): void {
  const { entry } = edit;
  const { from, to } = getStretch(page);
  // A page says "there is more" also of the end that it has not looked beyond.
  if (!page.canPaginateOlder || isLessThan(from, getOldestSentId(entry))) {
    entry.canPaginateOlder = page.canPaginateOlder;
  }
  const leadsOn = !page.isPagination && isGreaterThan(to, entry.pagedUntilId);
  if (!page.canPaginateNewer || leadsOn) entry.canPaginateNewer = page.canPaginateNewer;
  if (leadsOn) entry.pagedUntilId = to;
  swapMessages(edit, page, (id) => covers(page, id));
}

function replaceRun(edit: ChatEdit, page: Page): void {
  swapMessages(edit, page, () => true);
  edit.entry.canPaginateOlder = page.canPaginateOlder;
  edit.entry.canPaginateNewer = page.canPaginateNewer;
  edit.entry.pagedUntilId = page.messages.at(-1)?.message_id;
}

/** Left where they were written, they would lie a whole page up, out of their author's sight. */
function moveUnsentToEnd(edit: ChatEdit): void {
  const { ids, comments } = edit.entry;
  for (const comment of ids.map((id) => comments[id])) {
    if (comment.message_id !== undefined) continue;
    edit.put({ ...comment, temporaryMessageId: adjustId(ids[ids.length - 1], 1) });
  }
}

/** Keeps the cached messages one unbroken run of the chat's history. */
export function mergePage(edit: ChatEdit, page: Page): void {
  if (!page.replaceCache && isOvertaken(edit.entry, page)) return;
  const newestBefore = getNewestSentId(edit.entry);
  const isEmpty = page.messages.length === 0;
  if (page.replaceCache && !isEmpty) replaceRun(edit, page);
  else if (joinsRun(edit.entry, page)) extendRun(edit, page);
  // What is left was asked for from a message of a run that a jump has replaced since.
  else if (!isEmpty && !(page.cursor && edit.entry.pagedUntilId)) replaceRun(edit, page);
  if (isGreaterThan(getNewestSentId(edit.entry), newestBefore)) moveUnsentToEnd(edit);
}
