/*
 * Blocks and unblocks users, and loads the lists of blocked users and of blockers. `knowingBlock`
 * reads the present state from local data before the operation and its start action exist, since
 * reading later could already show the change; a failure carries that flag along. Both changes run
 * inside `changeOwnList` and name `listBlockedUsers` as their reload.
 */
import { createSelector } from 'reselect';
import { type Operation, type RootState, serverOperation } from '@/core/store';
import { changeOwnList } from '@/state/local_data/sync';
import {
  blockedUsersRequest,
  blockersRequest,
  blockUserRequest,
  unblockUserRequest,
} from './requests';

export const listBlockedUsers = () =>
  serverOperation({
    start: { type: 'user/LIST_BLOCKED_USERS' },
    request: () => blockedUsersRequest(),
    completed: (users = []) => ({ type: 'user/LIST_BLOCKED_USERS_COMPLETED', users }),
    failed: { type: 'user/LIST_BLOCKED_USERS_ERROR' },
  });

export const listBlockers = () =>
  serverOperation({
    start: { type: 'user/LIST_BLOCKERS' },
    request: () => blockersRequest(),
    completed: (blockers = []) => ({ type: 'user/LIST_BLOCKERS_COMPLETED', blockers }),
    failed: { type: 'user/LIST_BLOCKERS_ERROR' },
  });

/** A block shows at once, so its failure must know what was before. */
const knowingBlock =
  <Result>(create: (userId: string, wasBlocked: boolean) => Operation<Result>) =>
  (userId: string): Operation<Result> =>
  (dispatch, getState) =>
    dispatch(create(userId, !!getState().localData.blockedUserIds[userId]));

export const blockUser = knowingBlock((userId, wasBlocked) =>
  serverOperation({
    start: { type: 'user/BLOCK_USER', userId },
    request: () =>
      changeOwnList('blockedUsers', () => blockUserRequest({ blocked_user_id: userId })),
    // An answer without a blocked id gives no action, so no record is stored under an undefined
    // key.
    completed: (user) =>
      user?.blocked_user_id ? { type: 'user/BLOCK_USER_COMPLETED', user } : undefined,
    failed: { type: 'user/BLOCK_USER_ERROR', userId, wasBlocked },
    reload: listBlockedUsers(),
  }),
);

export const unblockUser = knowingBlock((userId, wasBlocked) =>
  serverOperation({
    start: { type: 'user/UNBLOCK_USER', userId },
    request: () =>
      changeOwnList('blockedUsers', () => unblockUserRequest({ blocked_user_id: userId })),
    completed: (user) =>
      user?.blocked_user_id ? { type: 'user/UNBLOCK_USER_COMPLETED', user } : undefined,
    failed: { type: 'user/UNBLOCK_USER_ERROR', userId, wasBlocked },
    reload: listBlockedUsers(),
  }),
);

/**
 * Follows the order of the ids and leaves out any that has no record, because `flatMap` flattens
 * the empty array away: ids 'a' and 'b' with a record for 'b' alone give one user. The same array
 * is returned while neither input changes.
 */
export const getBlockedUsers = createSelector(
  (state: Pick<RootState, 'user'>) => state.user.blockedUsers,
  (state: Pick<RootState, 'user'>) => state.user.blockedUsersMap,
  (ids, records) => ids.flatMap((id) => records[id] ?? []),
);
