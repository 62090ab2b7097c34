import { createSelector } from 'reselect';
import type { Answered } from '@/core/api';
import type { SocketEvents } from '@/core/realtime';
import {
  noted,
  type RootState,
  registerSelectors,
  serverOperation,
  storeAction,
} from '@/core/store';
import { isAuthorHidden } from '@/state/local_data';
import { shuffle } from '@/utils/lists';
import { createDeepEqualSelector } from '@/utils/selectors';
import type { Friend } from './reducer';
import { myFriendsRequest, removeFriendRequest } from './requests';

export type { Friend } from './reducer';

const PAGE_SIZE = 50;

/** The first page, or the one after that name. */
export const listMyFriends = (afterUsername?: string) =>
  serverOperation({
    request: () => myFriendsRequest({ after_username: afterUsername || undefined }),
    completed: (friends = []) => ({
      type: 'friend/LIST_MY_FRIENDS_COMPLETED',
      friends,
      isPagination: !!afterUsername,
      hasMorePagination: friends.length === PAGE_SIZE,
    }),
    failed: { type: 'friend/LIST_MY_FRIENDS_ERRORS' },
  });

async function requestAllFriends(): Promise<Answered<Friend[]>> {
  const friends: Friend[] = [];
  for (;;) {
    const answer = await myFriendsRequest({ after_username: friends.at(-1)?.friend_display_name });
    if (answer.errors) return answer;
    const page = answer.data ?? [];
    friends.push(...page);
    if (page.length < PAGE_SIZE) return { ...answer, data: friends };
  }
}

/** For whoever chooses among them. Until the last page is there, the list stays as it was. */
export const listAllFriends = () =>
  serverOperation({
    request: requestAllFriends,
    completed: (friends = []) => ({
      type: 'friend/LIST_MY_FRIENDS_COMPLETED',
      friends,
      isPagination: false,
      hasMorePagination: false,
    }),
    failed: { type: 'friend/LIST_MY_FRIENDS_ERRORS' },
  });

const friendRemoved = (friendId: string) =>
  storeAction({ type: 'friend/REMOVE_FRIEND_COMPLETED', friendId });

export const removeFriend = (friendId: string) =>
  serverOperation({
    request: () => removeFriendRequest({ friend_id: friendId }),
    completed: () => friendRemoved(friendId),
    failed: { type: 'friend/REMOVE_FRIEND_ERRORS' },
    reload: listAllFriends(),
  });

export const friendSocketEvents: SocketEvents = {
  user: { friend_removed: noted(({ friend_id: id }: { friend_id: string }) => friendRemoved(id)) },
};

/** But for those whom either side has blocked. */
export const getFriends = createSelector(
  [
    ({ friend }: RootState) => friend.friends,
    ({ friend }: RootState) => friend.friendsMap,
    ({ localData }: RootState) => localData,
  ],
  (ids, records, localData) =>
    ids.filter((id) => !isAuthorHidden({ localData }, id)).flatMap((id) => records[id] ?? []),
);

export const getIsFriend = ({ friend }: RootState, userId: string): boolean =>
  friend.isFriendMap[userId] ?? friend.friends.includes(userId);

/** In a random order, which stays until the friends or the key change. */
export const getRandomizeFriends = createDeepEqualSelector(
  [getFriends, (_: RootState, key: string | undefined) => key],
  (friends) => shuffle(friends),
);

registerSelectors({ getFriends, getRandomizeFriends });
