import { requirePerson } from '../accounts/people';
import type { World } from '../domain';

declare module '../domain' {
  interface WorldRecords {
    /** User id → friend's id → when they were last in touch. A friendship stands under both. */
    friendships: Map<string, Map<string, number>>;
  }
}

export function befriend(world: World, firstId: string, secondId: string, time = world.now()) {
  const add = (id: string, friendId: string) =>
    world.friendships.set(id, new Map(world.friendships.get(id)).set(friendId, time));
  add(firstId, secondId);
  add(secondId, firstId);
}

export const areFriends = (world: World, firstId: string, secondId: string) =>
  world.friendships.get(firstId)?.has(secondId) ?? false;

export const friendsOf = (world: World, userId: string) =>
  [...(world.friendships.get(userId) ?? [])].map(([friendId, time]) => {
    const friend = requirePerson(world, friendId);
    return {
      friend_id: friendId,
      friend_display_name: friend.display_name,
      friend_avatar: friend.avatar,
      last_contacted: time,
    };
  });
