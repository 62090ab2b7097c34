import { createReducer } from '@/core/store';
import type { TypeData } from '@/state/request';
import { type ById, indexBy, keepEqual, withEntry, withoutEntry } from '@/utils/records';

export interface Friend {
  friend_id: string;
  friend_display_name: string;
  friend_avatar: string | null;
  last_contacted: number | null;
}

export interface FriendState {
  /** By name, with those who came since the last fetch at the front. */
  friends: readonly string[];
  friendsMap: ById<Friend>;
  friendsHasMorePagination: boolean;
  /** What profiles and pages have last said; it knows of friends beyond the fetched pages too. */
  isFriendMap: ById<boolean>;
}

declare module '@/core/store/types' {
  interface RootState {
    friend: FriendState;
  }
  interface ActionPayloads {
    'friend/LIST_MY_FRIENDS_COMPLETED': {
      friends: readonly Friend[];
      isPagination: boolean;
      hasMorePagination: boolean;
    };
    'friend/REMOVE_FRIEND_COMPLETED': { friendId: string };
  }
}

export const initialState: FriendState = {
  friends: [],
  friendsMap: {},
  friendsHasMorePagination: true,
  isFriendMap: {},
};

function takeAccepted(state: FriendState, { typeData }: { typeData?: TypeData }) {
  if (!typeData || !('friend_id' in typeData)) return undefined;
  const { friends, friendsMap } = state;
  const isFriendMap = withEntry(state.isFriendMap, typeData.friend_id, true);
  if (friendsMap[typeData.friend_id]) return { isFriendMap };
  return {
    isFriendMap,
    friends: [typeData.friend_id, ...friends],
    friendsMap: withEntry(friendsMap, typeData.friend_id, typeData),
  };
}

export const reducer = createReducer(initialState, {
  'friend/LIST_MY_FRIENDS_COMPLETED': (state, { friends, isPagination, hasMorePagination }) => {
    const ids = friends.map((friend) => friend.friend_id);
    const fetched = indexBy(friends, (friend) => friend.friend_id);
    return {
      friends: isPagination ? [...state.friends, ...ids] : keepEqual(state.friends, ids),
      friendsMap: keepEqual(state.friendsMap, {
        ...(isPagination && state.friendsMap),
        ...fetched,
      }),
      friendsHasMorePagination: hasMorePagination,
      // A friendship may have begun or ended unheard since a profile spoke of it.
      isFriendMap: keepEqual(state.isFriendMap, {
        ...((isPagination || hasMorePagination) && state.isFriendMap),
        ...Object.fromEntries(ids.map((id) => [id, true])),
      }),
    };
  },
  'request/ACCEPT_REQUEST_COMPLETED': takeAccepted,
  'request/REQUEST_ACCEPTED_RECEIVED': takeAccepted,
  'friend/REMOVE_FRIEND_COMPLETED': ({ friends, friendsMap, isFriendMap }, { friendId }) => ({
    friends: friends.filter((id) => id !== friendId),
    friendsMap: withoutEntry(friendsMap, friendId),
    isFriendMap: withoutEntry(isFriendMap, friendId),
  }),
  'profile/GET_PROFILE_COMPLETED': ({ isFriendMap }, { profile: { user, isFriend } }) =>
    user ? { isFriendMap: withEntry(isFriendMap, user.user_id, isFriend) } : undefined,
});
