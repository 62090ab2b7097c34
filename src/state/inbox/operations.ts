/*
 * Builds the operations that load mentions, activities and the record behind a chat, and those
 * that mark mentions as read. Each describes its request and the actions for start, success and
 * failure, and leaves the running to `serverOperation`. Selecting an item is a plain store action
 * without a request.
 */
import { sendQuery } from '@/core/api';
import { serverOperation, storeAction } from '@/core/store';
import { dmField } from '@/state/dm/requests';
import { topicField } from '@/state/topic/requests';
import * as requests from './requests';
import type { ActivityType, InboxSelection } from './types';

/**
 * A page of exactly this length is taken to mean that more follow. With 40 mentions the second
 * page still says so, and only the third, empty one ends the paging.
 */
const PAGE_SIZE = 20;

interface PageOptions {
  /** The `message_id` of the last mention that is held, or the `type_id` of the last activity. */
  before?: string;
}

export function getMentions({ before, unread = false }: PageOptions & { unread?: boolean } = {}) {
  // An empty `before` counts as none, here and in the request, so the flag and the page that is
  // asked for cannot disagree.
  const isPagination = !!before;
  return serverOperation({
    start: { type: 'inbox/GET_MENTIONS', isPagination },
    request: () =>
      sendQuery('mentions', { mentions: requests.mentionsField(unread, before || undefined) }),
    // An answer without mentions becomes an empty page with nothing after it.
    completed: (found) => ({
      type: 'inbox/GET_MENTIONS_COMPLETED',
      mentions: found?.mentions ?? [],
      isPagination,
      hasMorePagination: found?.mentions?.length === PAGE_SIZE,
      isFetchUnreadOnly: unread,
    }),
    failed: { type: 'inbox/GET_MENTIONS_ERROR', isPagination, hasMorePagination: false },
  });
}

function getActivities(activityType: ActivityType, { before }: PageOptions = {}) {
  // Spread into all three actions, so that start, success and failure name the same list.
  const asked = { activityType, isPagination: !!before };
  return serverOperation({
    start: { type: 'inbox/GET_ACTIVITIES', ...asked },
    request: () => requests.activitiesRequest({ type: activityType, before: before || undefined }),
    completed: (activities = []) => ({
      type: 'inbox/GET_ACTIVITIES_COMPLETED',
      ...asked,
      activities,
      hasMorePagination: activities.length === PAGE_SIZE,
    }),
    failed: { type: 'inbox/GET_ACTIVITIES_ERROR', ...asked, hasMorePagination: false },
  });
}

export const getMyTopics = (options?: PageOptions) => getActivities('create_topic', options);

/**
 * A comment is a message the user has created, hence the other activity type.
 */
export const getCommentedTopics = (options?: PageOptions) =>
  getActivities('create_message', options);

export const markMentionAsRead = (messageId: string) =>
  serverOperation({
    start: { type: 'inbox/MARK_MENTION_AS_READ', messageId },
    request: () => requests.markMentionRequest({ message_id: messageId }),
    // The id comes from the call and not from the answer, whose content is not used.
    completed: () => ({ type: 'inbox/MARK_MENTION_AS_READ_COMPLETED', messageId }),
    failed: { type: 'inbox/MARK_MENTION_AS_READ_ERROR', messageId },
  });

/**
 * Its `reload` is the first page of unread mentions, which shows what the server really holds as
 * unread.
 */
export const clearUnreadMentions = () =>
  serverOperation({
    start: { type: 'inbox/CLEAR_UNREAD_MENTIONS' },
    request: () => requests.clearMentionsRequest(),
    completed: () => ({ type: 'inbox/CLEAR_UNREAD_MENTIONS_COMPLETED' }),
    failed: { type: 'inbox/CLEAR_UNREAD_MENTIONS_ERRORS' },
    reload: getMentions({ unread: true }),
  });

interface ChatParentIds {
  topicId?: string | null;
  channelId?: string | null;
  dmId?: string | null;
}

/** The record of a chat that opens without it: a topic's if both of its ids are given. */
export function getInboxParentData({ topicId, channelId, dmId }: ChatParentIds) {
  // With both topic ids the topic wins, even if `dmId` is given too. With `topicId: '1'` and no
  // channel, the conversation is asked for.
  const topic = topicId && channelId ? topicField(topicId, channelId) : undefined;
  return serverOperation({
    // Either record is requested under the name `data`, so `completed` reads both in the same way
    // and `parentType` tells which it is.
    request: () => sendQuery('inbox_data', { data: topic ?? dmField(dmId ?? '') }),
    completed: (found) => ({
      type: 'inbox/GET_INBOX_PARENT_DATA_COMPLETED',
      parentType: topic ? ('topic' as const) : ('dm' as const),
      data: found?.data,
    }),
    failed: { type: 'inbox/GET_INBOX_PARENT_DATA_ERROR' },
  });
}

/**
 * Without a `messageId` the action carries `null`: the chat is selected, but no message in it.
 */
export const selectInboxItem = (
  parentId: string,
  parentType: InboxSelection['parentType'],
  messageId: string | null = null,
) => storeAction({ type: 'inbox/SELECT_INBOX_ITEM', parentId, parentType, messageId });

export const unselectInboxItem = () => storeAction({ type: 'inbox/UNSELECT_INBOX_ITEM' });
