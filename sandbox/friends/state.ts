/*
 * Keeps friendships as a map of maps in the world's records and answers who is whose friend. A
 * friendship is written under both people, and the readers rely on that by looking under one id
 * only. The time stored with each entry comes out again as last_contacted in the friend record.
 */
import { accountOf, requirePerson } from '../accounts/people';
import type { Person, World } from '../domain';
import { closeRequests } from '../requests/state';

declare module '../domain' {
  interface WorldRecords {
    /** User id → friend's id → when they were last in touch. A friendship stands under both. */
    friendships: Map<string, Map<string, number>>;
  }
}

export function befriend(world: World, firstId: string, secondId: string, time = world.now()) {
  // Copies the held entries into a new map; for a first friend, new Map(undefined) is simply
  // empty. Befriending the same two again replaces the time and adds no second entry.
  const add = (id: string, friendId: string) =>
    world.friendships.set(id, new Map(world.friendships.get(id)).set(friendId, time));
  add(firstId, secondId);
  add(secondId, firstId);
}

/**
 * Deleted accounts still count here, unlike in friendsOf, and an unknown first id gives false.
 */
export const areFriends = (world: World, firstId: string, secondId: string) =>
  world.friendships.get(firstId)?.has(secondId) ?? false;

/** Settles what either of the two has asked of the other. */
export function makeFriends(world: World, { user_id: one }: Person, { user_id: other }: Person) {
  befriend(world, one, other);
  closeRequests(world, { request_type: 'friend', requester_id: one, requestee_id: other });
  closeRequests(world, { request_type: 'friend', requester_id: other, requestee_id: one });
}

/**
 * Doesn't demand a friendship: for someone who has merely asked, last_contacted is null.
 */
export function friendRecord(world: World, userId: string, friendId: string) {
  const friend = requirePerson(world, friendId);
  return {
    friend_id: friendId,
    friend_display_name: friend.display_name,
    friend_avatar: friend.avatar,
    last_contacted: world.friendships.get(userId)?.get(friendId) ?? null,
  };
}

/** Without those who have deleted their account. */
export const friendsOf = (world: World, userId: string) =>
  [...(world.friendships.get(userId)?.keys() ?? [])]
    .map((friendId) => requirePerson(world, friendId))
    .filter((friend) => !accountOf(world, friend).isDeleted);

export const mutualFriendsOf = (world: World, userId: string, otherId: string) =>
  friendsOf(world, userId).filter((friend) => areFriends(world, otherId, friend.user_id));
