/*
 * Keeps the user slice: channel members by id, blocked users as ids plus records, and dismissals.
 * Member answers gather in one map until a channel is selected, which empties it. A role change is
 * applied on its plain action and turned round by the matching `_ERRORS` action. Handlers return
 * just the fields that change, or undefined for no change.
 */
import { type Change, createReducer } from '@/core/store';
import { indexBy, mergeRecord, withEntry, withoutEntry } from '@/utils/records';
import type { UserState } from './types';

export const initialState: UserState = {
  channelUsersMap: {},
  blockedUsers: [],
  blockedUsersMap: {},
  dismissalMap: {},
};

/**
 * Serves listing and searching alike, so found members join those already listed.
 */
const takeMembers: Change<UserState, 'user/QUERY_USERS_IN_CHANNEL_COMPLETED'> = (
  state,
  action,
) => ({
  channelUsersMap: mergeRecord(
    state.channelUsersMap,
    indexBy(action.users, (user) => user.user_id),
  ),
});

/**
 * `isHeld` is the state to end in, which lets a failed assignment reuse the revoking form and the
 * reverse.
 */
const setRole =
  (isHeld: boolean): Change<UserState, 'roles/ASSIGN_ROLE'> =>
  ({ channelUsersMap }, { userId, roleId }) => {
    const member = channelUsersMap[userId];
    // A member who has not been loaded is left out rather than created with nothing but roles.
    if (!member) return undefined;
    // Taking the role out first prevents a duplicate: with roles 'a' and 'b', assigning 'a' gives
    // 'b', 'a' and revoking it gives 'b'.
    const others = member.role_ids?.filter((id) => id !== roleId) ?? [];
    const changed = { ...member, role_ids: isHeld ? [...others, roleId] : others };
    return { channelUsersMap: withEntry(channelUsersMap, userId, changed) };
  };

const takeDismissals: Change<UserState, 'user/QUERY_DISMISSALS_COMPLETED'> = (state, action) =>
  mergeRecord(state, { dismissalMap: action.dismissalMap });

export const reducer = createReducer(initialState, {
  'user/LIST_USERS_IN_CHANNEL_COMPLETED': takeMembers,
  'user/QUERY_USERS_IN_CHANNEL_COMPLETED': takeMembers,
  'channel/SELECT_CHANNEL': () => ({ channelUsersMap: initialState.channelUsersMap }),
  'roles/ASSIGN_ROLE': setRole(true),
  'roles/ASSIGN_ROLE_ERRORS': setRole(false),
  'roles/REVOKE_ROLE': setRole(false),
  'roles/REVOKE_ROLE_ERRORS': setRole(true),

  'user/LIST_BLOCKED_USERS_COMPLETED': (state, { users }) =>
    mergeRecord(state, {
      blockedUsers: users.map((user) => user.blocked_user_id),
      blockedUsersMap: indexBy(users, (user) => user.blocked_user_id),
    }),
  'user/BLOCK_USER_COMPLETED': ({ blockedUsers, blockedUsersMap }, { user }) => ({
    blockedUsers: [...new Set([...blockedUsers, user.blocked_user_id])],
    blockedUsersMap: withEntry(blockedUsersMap, user.blocked_user_id, user),
  }),
  'user/UNBLOCK_USER_COMPLETED': ({ blockedUsers, blockedUsersMap }, { user }) => ({
    blockedUsers: blockedUsers.filter((id) => id !== user.blocked_user_id),
    blockedUsersMap: withoutEntry(blockedUsersMap, user.blocked_user_id),
  }),

  'user/QUERY_DISMISSALS_COMPLETED': takeDismissals,
  'user/UPDATE_DISMISSALS_COMPLETED': takeDismissals,
  'user/REMOVE_DISMISSALS_COMPLETED': takeDismissals,
});
