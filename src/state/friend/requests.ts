import { field, mutation, query } from '@/core/api';
import type { Friend } from './reducer';

const FRIEND_FIELDS = 'friend_display_name friend_id friend_avatar last_contacted';

const FRIEND = { friend_id: 'String!' } as const;

export const myFriendsRequest = query<{ after_username?: string }, Friend[]>(
  'my_friends',
  { after_username: 'String' },
  FRIEND_FIELDS,
);

export const friendRequest = query<{ friend_id: string }, Friend>(
  'friend_by_id',
  FRIEND,
  FRIEND_FIELDS,
  { name: 'type_data' },
);

export const mutualFriendsField = (userId: string) =>
  field<Friend[]>('mutual_friends', { friend_id: ['String!', userId] }, FRIEND_FIELDS);

export const removeFriendRequest = mutation<{ friend_id: string }, boolean>(
  'remove_friend',
  FRIEND,
);
