/*
 * Declares the inbox part of the state and what each inbox action carries, by extending the
 * store's own interfaces; it holds types only. Actions of one operation repeat the same keys from
 * start to end, so a reducer can tell which list or mention an answer belongs to.
 */
import type { Failure } from '@/core/api';
import type { Dm } from '@/state/dm';
import type { Topic } from '@/state/topic';
import type { ActivityType, InboxActivity, InboxSelection, InboxState, Mention } from './types';

interface Page {
  isPagination: boolean;
  /**
   * True only after a full page; a failed request sets it to false.
   */
  hasMorePagination: boolean;
}

/**
 * Topics and comments share the same three actions, and only `activityType` tells their lists
 * apart.
 */
type ActivityPage = Page & { activityType: ActivityType };

declare module '@/core/store/types' {
  interface RootState {
    inbox: InboxState;
  }
  interface ActionPayloads {
    'inbox/GET_MENTIONS': { isPagination: boolean };
    'inbox/GET_MENTIONS_COMPLETED': Page & {
      mentions: readonly Mention[];
      /**
       * Tells the answer for the unread list from that for the list of all mentions, as both use
       * this action.
       */
      isFetchUnreadOnly: boolean;
    };
    'inbox/GET_MENTIONS_ERROR': Failure & Page;
    'inbox/GET_ACTIVITIES': { activityType: ActivityType; isPagination: boolean };
    'inbox/GET_ACTIVITIES_COMPLETED': ActivityPage & { activities: readonly InboxActivity[] };
    'inbox/GET_ACTIVITIES_ERROR': Failure & ActivityPage;
    'inbox/SELECT_INBOX_ITEM': InboxSelection;
    'inbox/UNSELECT_INBOX_ITEM': object;
    'inbox/GET_INBOX_PARENT_DATA_COMPLETED': { parentType: 'topic' | 'dm'; data?: Topic | Dm };
    'inbox/MARK_MENTION_AS_READ': { messageId: string };
    'inbox/MARK_MENTION_AS_READ_COMPLETED': { messageId: string };
    'inbox/MARK_MENTION_AS_READ_ERROR': Failure & { messageId: string };
    'inbox/CLEAR_UNREAD_MENTIONS': object;
    'inbox/CLEAR_UNREAD_MENTIONS_COMPLETED': object;
    'inbox/NEW_MENTION_RECEIVED': { mention: Mention };
    'inbox/MENTION_DELETED_RECEIVED': { messageId: string };
  }
}
