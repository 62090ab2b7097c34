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
};

function takeAccepted({ friends, friendsMap }: FriendState, { typeData }: { typeData?: TypeData }) {
  if (!typeData || !('friend_id' in typeData) || friendsMap[typeData.friend_id]) return undefined;
  return {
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
      friendsMap: keepEqual(state.friendsMap, { ...state.friendsMap, ...fetched }),
      friendsHasMorePagination: hasMorePagination,
    };
  },
  'request/ACCEPT_REQUEST_COMPLETED': takeAccepted,
  'request/REQUEST_ACCEPTED_RECEIVED': takeAccepted,
  'friend/REMOVE_FRIEND_COMPLETED': ({ friends, friendsMap }, { friendId }) => ({
    friends: friends.filter((id) => id !== friendId),
    friendsMap: withoutEntry(friendsMap, friendId),
  }),
});
