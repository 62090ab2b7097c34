/*
 * Keeps the inbox state: the mentions, the unread ones as a list of their own, two lists of
 * activities, and the selected item. A fetched page replaces its list or, when it is a further
 * page, goes on the end of it, while a single mention that arrives, is read or is deleted is
 * matched by message_id. The two mention lists are fetched separately, so either may hold a
 * mention that the other lacks, and a change to one mention has to be made in both. Handlers may
 * return just the fields that change.
 */
import { type Change, createReducer } from '@/core/store';
import { mergeRecord } from '@/utils/records';
import type { InboxState, Mention } from './types';

const initialState: InboxState = {
  mentions: [],
  unreadMentions: [],
  topics: [],
  commented: [],
  selected: { parentId: null, parentType: null, messageId: null },
  hasPaginationMentions: true,
  hasPaginationTopics: true,
  hasPaginationCommented: true,
};

/**
 * Gives, for each activity type, the list it fills and the flag that goes with it. A further page
 * of create_message is appended to commented and sets hasPaginationCommented, leaving topics
 * alone. `as const` keeps the names as literals, so they can index the state with their types.
 */
const ACTIVITY_FIELDS = {
  create_topic: ['topics', 'hasPaginationTopics'],
  create_message: ['commented', 'hasPaginationCommented'],
} as const;

const without = (mentions: readonly Mention[], messageId: string) =>
  mentions.filter((mention) => mention.message_id !== messageId);

/**
 * Drops an earlier copy first, so a mention that arrives twice is held once: putting b into [a, b]
 * gives [b, a].
 */
const putFirst = (mentions: readonly Mention[], mention: Mention) => [
  mention,
  ...without(mentions, mention.message_id),
];

/**
 * Replaces the unread list alone; mentions and its paging flag stay as they were.
 */
const takeUnread: Change<InboxState, 'bootstrap/REFRESH_APP_COMPLETED'> = (state, action) =>
  mergeRecord(state, { unreadMentions: action.unreadMentions });

export const reducer = createReducer(initialState, {
  'bootstrap/INITIALIZE_APP_COMPLETED': takeUnread,
  'bootstrap/REFRESH_APP_COMPLETED': takeUnread,
  'inbox/GET_MENTIONS_COMPLETED': (state, { mentions, ...page }) =>
    page.isFetchUnreadOnly
      ? mergeRecord(state, { unreadMentions: mentions })
      : mergeRecord(state, {
          mentions: page.isPagination ? [...state.mentions, ...mentions] : mentions,
          hasPaginationMentions: page.hasMorePagination,
        }),
  'inbox/GET_ACTIVITIES_COMPLETED': (state, { activities, ...page }) => {
    const [list, hasMore] = ACTIVITY_FIELDS[page.activityType];
    return mergeRecord(state, {
      [list]: page.isPagination ? [...state[list], ...activities] : activities,
      [hasMore]: page.hasMorePagination,
    });
  },

  'inbox/SELECT_INBOX_ITEM': (_, { parentId, parentType, messageId }) => ({
    selected: { parentId, parentType, messageId },
  }),
  'inbox/UNSELECT_INBOX_ITEM': () => ({ selected: initialState.selected }),

  // Without its message a mention has nothing that a row could show.
  'inbox/NEW_MENTION_RECEIVED': ({ mentions, unreadMentions }, { mention }) =>
    mention.metadata && {
      mentions: putFirst(mentions, mention),
      unreadMentions: putFirst(unreadMentions, mention),
    },
  'inbox/MARK_MENTION_AS_READ_COMPLETED': (state, { messageId }) =>
    mergeRecord(state, {
      mentions: state.mentions.map((mention) =>
        mention.message_id === messageId ? { ...mention, unread: null } : mention,
      ),
      unreadMentions: without(state.unreadMentions, messageId),
    }),
  'inbox/MENTION_DELETED_RECEIVED': ({ mentions, unreadMentions }, { messageId }) => ({
    mentions: without(mentions, messageId),
    unreadMentions: without(unreadMentions, messageId),
  }),
  'inbox/CLEAR_UNREAD_MENTIONS_COMPLETED': (state) =>
    mergeRecord(state, {
      mentions: state.mentions.map((mention) => ({ ...mention, unread: null })),
      unreadMentions: [],
    }),
});
