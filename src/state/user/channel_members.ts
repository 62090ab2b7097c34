/*
 * Lists, searches and changes who belongs to a channel and who is banned from it. Each exported
 * function builds one server operation with a start, a completed and a failed action. Lists come
 * in pages, continued from a username, while searches take a prefix and carry no paging flags.
 * Members that arrive either way are merged into the user slice by its reducer.
 */
import { serverOperation } from '@/core/store';
import {
  banRequest,
  channelBansRequest,
  channelMembersRequest,
  searchChannelBansRequest,
  searchChannelUsersRequest,
  unbanRequest,
} from './requests';

/**
 * The requests do not send this size, so it has to equal the length of a full page from the
 * server.
 */
const PAGE_SIZE = 50;

/**
 * A full page is the only sign that more may follow: 50 users give `hasMorePagination` true, 49
 * give false. If exactly 50 exist, one more request is needed, whose empty page ends the list. An
 * empty `afterUsername` counts as the first page.
 */
const asPage = <Entry>(users: Entry[], afterUsername?: string) => ({
  users,
  isPagination: !!afterUsername,
  hasMorePagination: users.length === PAGE_SIZE,
});

/** The next page begins after the last name of the one before. */
export const listChannelMembers = (channelId: string, afterUsername?: string) =>
  serverOperation({
    start: { type: 'user/LIST_USERS_IN_CHANNEL' },
    request: () => channelMembersRequest({ channel_id: channelId, after_username: afterUsername }),
    // An undefined answer becomes an empty page, which also says that no more follow.
    completed: (users = []) => ({
      type: 'user/LIST_USERS_IN_CHANNEL_COMPLETED',
      ...asPage(users, afterUsername),
    }),
    failed: { type: 'user/LIST_USERS_IN_CHANNEL_ERROR' },
  });

export const queryChannelUsers = (channelId: string, prefix: string) =>
  serverOperation({
    start: { type: 'user/QUERY_USERS_IN_CHANNEL' },
    request: () => searchChannelUsersRequest({ channel_id: channelId, prefix }),
    completed: (users = []) => ({ type: 'user/QUERY_USERS_IN_CHANNEL_COMPLETED', users }),
    failed: { type: 'user/QUERY_USERS_IN_CHANNEL_ERROR' },
  });

export const listChannelBans = (channelId: string, afterUsername?: string) =>
  serverOperation({
    start: { type: 'user/LIST_BANS_IN_CHANNEL' },
    request: () => channelBansRequest({ channel_id: channelId, after_username: afterUsername }),
    completed: (users = []) => ({
      type: 'user/LIST_BANS_IN_CHANNEL_COMPLETED',
      ...asPage(users, afterUsername),
    }),
    failed: { type: 'user/LIST_BANS_IN_CHANNEL_ERROR' },
  });

export const queryChannelBans = (channelId: string, prefix: string) =>
  serverOperation({
    start: { type: 'user/QUERY_BANS_IN_CHANNEL' },
    request: () => searchChannelBansRequest({ channel_id: channelId, prefix }),
    completed: (users = []) => ({ type: 'user/QUERY_BANS_IN_CHANNEL_COMPLETED', users }),
    failed: { type: 'user/QUERY_BANS_IN_CHANNEL_ERROR' },
  });

/** The store keeps no bans: after a lost answer the caller loads its own anew. */
export const ban = (userId: string, channelId: string, days = 7) =>
  serverOperation({
    start: { type: 'user/BAN_USER_IN_CHANNEL', userId, channelId },
    // Without a third argument `expire_days` is 7.
    request: () => banRequest({ ban_user_id: userId, channel_id: channelId, expire_days: days }),
    // No ban in the answer means no completed action.
    completed: (user) => user && { type: 'user/BAN_USER_IN_CHANNEL_COMPLETED', user, channelId },
    failed: { type: 'user/BAN_USER_IN_CHANNEL_ERROR' },
  });

export const unban = (userId: string, channelId: string) =>
  serverOperation({
    start: { type: 'user/UNBAN_USER_IN_CHANNEL', userId, channelId },
    request: () => unbanRequest({ unban_user_id: userId, channel_id: channelId }),
    completed: (user) => user && { type: 'user/UNBAN_USER_IN_CHANNEL_COMPLETED', user, channelId },
    failed: { type: 'user/UNBAN_USER_IN_CHANNEL_ERROR' },
  });
