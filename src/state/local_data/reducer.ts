/*
 * Keeps the synced lists of blocks, blockers, preferences and bans. Whole parts, whether from
 * start-up, a sync or a list request, go through takeParts, which also derives the lookup maps.
 * The user's own blocks are shown at once, confirmed when the server answers and taken back on an
 * error.
 */
import { type Change, createReducer } from '@/core/store';
import { generateMap } from '@/utils/lists';
import { mergeRecord, withEntry } from '@/utils/records';
import type { LocalDataParts, LocalDataState } from './types';

export const initialState: LocalDataState = {
  blockedUserIds: {},
  blockerIds: {},
  preferences: [],
  preferencesMap: {},
  myBannedChannelIds: {},
};

/** Each part that is given replaces the held one. */
const takeParts = (
  state: LocalDataState,
  { blockedUsers, blockers, preferences, bans }: LocalDataParts,
) =>
  mergeRecord(state, {
    blockedUserIds: blockedUsers,
    blockerIds: blockers,
    preferences,
    preferencesMap: preferences && generateMap(preferences, 'type_id', 'name'),
    myBannedChannelIds:
      bans && Object.fromEntries(bans.map((ban) => [ban.channel_id, ban.expires])),
  });

/**
 * Start-up brings preferences at most; if it has none, the held ones stay.
 */
const takeStartUp: Change<LocalDataState, 'bootstrap/INITIALIZE_APP_COMPLETED'> = (state, action) =>
  takeParts(state, { preferences: action.preferences && Object.values(action.preferences) });

/**
 * An id is stored as its own value, as in { u1: 'u1' }; false stands for no entry.
 */
const setBlocked = ({ blockedUserIds }: LocalDataState, userId: string, isBlocked: boolean) => ({
  blockedUserIds: withEntry(blockedUserIds, userId, isBlocked && userId),
});

/**
 * Serves both errors, since each carries the state from before the attempt: a failed unblock with
 * wasBlocked true puts the id back.
 */
const takeBlockBack: Change<LocalDataState, 'user/BLOCK_USER_ERROR'> = (state, action) =>
  setBlocked(state, action.userId, action.wasBlocked);

export const reducer = createReducer(initialState, {
  'bootstrap/INITIALIZE_APP_COMPLETED': takeStartUp,
  'bootstrap/REFRESH_APP_COMPLETED': takeStartUp,
  'sync_local/LOCAL_UP_TO_DATE': takeParts,
  'sync_local/SYNC_LOCAL_DATA_FROM_SERVER_COMPLETE': takeParts,

  // Known preferences keep their places in the list; new ones go to its end.
  'preference/UPDATE_PREFERENCES_COMPLETE': (state, { nameValueArray, typeId }) => {
    // The entry is spread last, so a type_id of its own wins over the common one.
    const written = nameValueArray.map((entry) => ({ type_id: typeId, ...entry }));
    // A key that is written again keeps its first place and takes the later value: email on, sms
    // on, then email off gives email off, sms on.
    const merged = generateMap([...state.preferences, ...written], 'type_id', 'name');
    // Going through takeParts rebuilds preferencesMap too, so the list and the map can't drift
    // apart.
    return takeParts(state, { preferences: Object.values(merged) });
  },

  'user/BLOCK_USER': (state, { userId }) => setBlocked(state, userId, true),
  'user/UNBLOCK_USER': (state, { userId }) => setBlocked(state, userId, false),
  // Once more, for a sync may have brought the old list while the change waited for its turn.
  'user/BLOCK_USER_COMPLETED': (state, { user }) => setBlocked(state, user.blocked_user_id, true),
  'user/UNBLOCK_USER_COMPLETED': (state, { user }) =>
    setBlocked(state, user.blocked_user_id, false),
  'user/BLOCK_USER_ERROR': takeBlockBack,
  'user/UNBLOCK_USER_ERROR': takeBlockBack,
  'user/LIST_BLOCKED_USERS_COMPLETED': (state, { users }) =>
    takeParts(state, { blockedUsers: generateMap(users.map((user) => user.blocked_user_id)) }),
  'user/LIST_BLOCKERS_COMPLETED': (state, { blockers }) =>
    takeParts(state, { blockers: generateMap(blockers.map((user) => user.user_id)) }),
});
