import { DAY } from '../clock';
import { type Domain, requireUser, type World } from '../domain';
import { areFriends, befriend, friendsOf } from './state';

/** Ada and ben are friends, and have three of their others in common. */
function seedFriends(world: World) {
  const [ada, ben, ...others] = world.people.keys();
  const befriendAll = (userId: string, friendIds: string[]) => {
    for (const [days, id] of friendIds.entries()) {
      befriend(world, userId, id, world.now() - days * DAY);
    }
  };
  befriendAll(ada, [ben, ...others.slice(0, 7)]);
  befriendAll(ben, others.slice(4, 10));
}

export const friendsDomain: Domain = {
  directory: __dirname,
  records: { friendships: () => new Map() },
  seed: seedFriends,
  resolvers: {
    Query: {
      is_friend: (_, { friend_id: otherId }, context) =>
        areFriends(context.world, requireUser(context).user_id, otherId),
      mutual_friends: (_, { friend_id: otherId }, context) =>
        friendsOf(context.world, requireUser(context).user_id).filter(({ friend_id: id }) =>
          areFriends(context.world, otherId, id),
        ),
    },
  },
};
