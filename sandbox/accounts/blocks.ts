/*
 * Keeps the blocks between people. Each account holds one map from a blocked person's id to the
 * time of the block, and that single entry answers for both sides. The two mutations share
 * setBlock, which changes the map, stamps both accounts and tells the other domains. The queries
 * read the same maps, one directly and the other by a scan of everybody.
 */
import {
  type Context,
  type Domain,
  type Person,
  Refusal,
  requireUser,
  type World,
} from '../domain';
import { markUpdated } from './own_record';
import { accountOf, requirePerson } from './people';

declare module '../domain' {
  interface Happenings {
    /** These two are parted from now on, or no longer. */
    block_changed: { people: [Person, Person] };
  }
}

export const hasBlocked = (world: World, blocker: Person, userId: string) =>
  accountOf(world, blocker).blocks.has(userId);

/** As one of them has blocked the other, neither is shown what the other writes. */
export const areParted = (world: World, person: Person, otherId: string) =>
  hasBlocked(world, person, otherId) ||
  hasBlocked(world, requirePerson(world, otherId), person.user_id);

/**
 * Needs the entry to be in the blocker's map for a timestamp: after an unblock it is gone, and
 * blocked_timestamp comes out undefined.
 */
const blockRecord = (world: World, blocker: Person, blocked: Person) => ({
  user_id: blocker.user_id,
  blocked_user_id: blocked.user_id,
  blocked_display_name: blocked.display_name,
  blocked_avatar: blocked.avatar,
  blocked_timestamp: accountOf(world, blocker).blocks.get(blocked.user_id),
});

function setBlock(context: Context, userId: string, isBlocked: boolean) {
  const { world } = context;
  const person = requireUser(context);
  const other = requirePerson(world, userId);
  if (other === person) throw new Refusal('You cannot block yourself.', 'invalid_request');
  const { blocks } = accountOf(world, person);
  // Acts only on a real change. Blocking the same person twice keeps the first time, and marks and
  // tells nothing, though the caller still gets the record.
  if (blocks.has(userId) !== isBlocked) {
    if (isBlocked) blocks.set(userId, world.now());
    else blocks.delete(userId);
    markUpdated(world, person, 'blocked_users');
    markUpdated(world, other, 'blockers');
    world.tell('block_changed', { people: [person, other] });
  }
  return blockRecord(world, person, other);
}

export const blockResolvers: Domain['resolvers'] = {
  Query: {
    blocked_users(_, __, context) {
      const { world } = context;
      const person = requireUser(context);
      const ids = [...accountOf(world, person).blocks.keys()];
      return ids.map((id) => blockRecord(world, person, requirePerson(world, id)));
    },
    blockers(_, __, context) {
      const { world } = context;
      const person = requireUser(context);
      // No map leads from a blocked person to the blockers, so every account is searched.
      return [...world.people.values()]
        .filter((other) => hasBlocked(world, other, person.user_id))
        .map((blocker) => blockRecord(world, blocker, person));
    },
  },
  Mutation: {
    block_user: (_, { blocked_user_id: id }, context) => setBlock(context, id, true),
    unblock_user: (_, { blocked_user_id: id }, context) => setBlock(context, id, false),
  },
};
