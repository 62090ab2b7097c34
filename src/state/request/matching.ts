import type { FriendRequest } from './types';

// A request has no id: among those of one type, it is known by its target and its two people.

export const isSameAs = (one: FriendRequest) => (other: FriendRequest) =>
  one.type_id === other.type_id &&
  one.requester_id === other.requester_id &&
  one.requestee_id === other.requestee_id;

export const isFrom =
  ({ requesterId, typeId }: { requesterId: string; typeId: string }) =>
  (request: FriendRequest) =>
    request.requester_id === requesterId && request.type_id === typeId;

export const isTo =
  ({ requesteeId, typeId }: { requesteeId: string; typeId: string }) =>
  (request: FriendRequest) =>
    request.requestee_id === requesteeId && request.type_id === typeId;
