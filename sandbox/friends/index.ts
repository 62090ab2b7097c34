/*
 * Answers questions about the signed-in person's friends, ends friendships, and seeds the first
 * ones. The resolvers take the viewer from the context and leave reading to the state functions;
 * lists of people become friend records through asFriends. Removal works on both directions of a
 * friendship and tells each side on its own user topic.
 */
import { pageByName } from '../accounts/directory';
import { DAY } from '../clock';
import {
  type Context,
  type Domain,
  type Person,
  Refusal,
  requireUser,
  type World,
} from '../domain';
import { findRequests } from '../requests/state';
import { findFriends } from './address_book';
import { areFriends, befriend, friendRecord, friendsOf, mutualFriendsOf } from './state';

/** Ada and ben are friends, and have three of their others in common. */
function seedFriends(world: World) {
  const [ada, ben, ...others] = world.people.keys();
  const befriendAll = (userId: string, friendIds: string[]) => {
    // The place in the list is also the age in days: for ada, ben is 0 days back, others[0] one
    // day and others[6] seven.
    for (const [days, id] of friendIds.entries()) {
      befriend(world, userId, id, world.now() - days * DAY);
    }
  };
  befriendAll(ada, [ben, ...others.slice(0, 7)]);
  // Ada has others[0] to others[6] and ben has others[4] to others[9], so 4, 5 and 6 are shared.
  befriendAll(ben, others.slice(4, 10));
}

const asFriends = (context: Context, people: Person[]) =>
  people.map(({ user_id: id }) => friendRecord(context.world, requireUser(context).user_id, id));

function dropFriend(world: World, userId: string, friendId: string) {
  // delete returns false when there was nothing to remove, so a repeated removal publishes no
  // event.
  if (!world.friendships.get(userId)?.delete(friendId)) return;
  world.publish(`user:${userId}`, 'friend_removed', { friend_id: friendId });
}

export const friendsDomain: Domain = {
  directory: __dirname,
  records: { friendships: () => new Map() },
  seed: seedFriends,
  resolvers: {
    Query: {
      my_friends: (_, page, context) =>
        asFriends(
          context,
          pageByName(friendsOf(context.world, requireUser(context).user_id), page),
        ),

      friend_by_id(_, { friend_id: otherId }, context) {
        const { world } = context;
        const { user_id: ownId } = requireUser(context);
        const asked = { request_type: 'friend', requester_id: otherId, requestee_id: ownId };
        // Whoever has asked the viewer for friendship may be looked up before an answer is given.
        // A request that the viewer sent does not count, because the requester here is the other
        // person.
        if (!areFriends(world, ownId, otherId) && findRequests(world, asked).length === 0) {
          throw new Refusal('This is not a friend of yours.', 'not_found');
        }
        return friendRecord(world, ownId, otherId);
      },

      is_friend: (_, { friend_id: otherId }, context) =>
        areFriends(context.world, requireUser(context).user_id, otherId),

      mutual_friends: (_, { friend_id: otherId }, context) =>
        asFriends(context, mutualFriendsOf(context.world, requireUser(context).user_id, otherId)),

      find_friends: findFriends,
    },
    Mutation: {
      remove_friend(_, { friend_id: otherId }, context) {
        const { user_id: ownId } = requireUser(context);
        // Both entries must go, or areFriends would give different answers depending on who is
        // asked first. The result is true even if they were no friends.
        dropFriend(context.world, ownId, otherId);
        dropFriend(context.world, otherId, ownId);
        return true;
      },
    },
  },
};
