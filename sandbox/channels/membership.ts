/*
 * Lets people join, leave and order channels, and lists channels for them. Membership is kept only
 * in each channel's members map, so a person's own list is found by going through all channels and
 * sorting by the order in their entries. Joining runs through joinChannel, which leaves the
 * numbering to addMember.
 */
import { type Domain, type Person, Refusal, requireUser, type World } from '../domain';
import { announceToMember, channelRecord } from './records';
import { type ChannelState, findChannel, inChannel, isVisibleTo } from './state';

function joinedChannels(world: World, { user_id: userId }: Person): ChannelState[] {
  // Entries without an order, such as seeded ones, count as 0. The sort is stable, so they stay as
  // they stand in the map.
  const orderIn = ({ members }: ChannelState) => members.get(userId)?.order ?? 0;
  return [...world.channels.values()]
    .filter(({ members }) => members.has(userId))
    .sort((one, other) => orderIn(one) - orderIn(other));
}

/** Makes somebody a member, and gives the channel that place among the person's; else the last. */
export function addMember(world: World, state: ChannelState, person: Person, place = Infinity) {
  // The channel itself is left out, or moving it would put it in the list twice.
  const others = joinedChannels(world, person).filter((joined) => joined !== state);
  // An existing entry keeps its roles and marks. The entry has to be there before the loop, which
  // reads it without a check.
  if (!state.members.has(person.user_id)) state.members.set(person.user_id, { roleIds: [] });
  // All places are numbered afresh. With A, B, C joined, X at place 1 gives A 0, X 1, B 2, C 3.
  // Infinity is cut to the length of the list, which puts X last.
  for (const [order, { members }] of others.toSpliced(place, 0, state).entries()) {
    members.get(person.user_id)!.order = order;
  }
}

/** For a member, only a place changes anything. */
export function joinChannel(world: World, state: ChannelState, person: Person, place?: number) {
  // Has to be read before addMember, after which everybody is a member.
  const isNew = !state.members.has(person.user_id);
  if (isNew || place !== undefined) addMember(world, state, person, place);
  if (isNew) announceToMember(world, state, person, 'channel_joined');
  return channelRecord(world, state, person);
}

const popularityOf = ({ members, visits }: ChannelState) => members.size + visits;

export const membershipResolvers: Domain['resolvers'] = {
  Query: {
    joined_channels: (_, __, context) =>
      joinedChannels(context.world, requireUser(context)).map((state) =>
        channelRecord(context.world, state, context.person),
      ),

    // Works without a signed-in user. Private channels are left out even for their members, and
    // without a limit the whole list is returned.
    trending_channels: (_, { limit }, { world, person }) =>
      [...world.channels.values()]
        .filter(({ channel }) => !channel.is_private)
        .sort((one, other) => popularityOf(other) - popularityOf(one))
        .slice(0, limit ?? undefined)
        .map((state) => channelRecord(world, state, person)),

    channels_by_parent: (_, { parent_id: parentId }, context) =>
      [...context.world.channels.values()]
        .filter((state) => state.channel.parent_id === parentId)
        .filter((state) => isVisibleTo(state, requireUser(context)))
        .map((state) => channelRecord(context.world, state, context.person)),
  },

  Mutation: {
    join_channel: inChannel<{ display_order?: number | null }>(({ world, state, person }, args) =>
      joinChannel(world, state, person, args.display_order ?? undefined),
    ),

    join_channels(_, { channel_ids: ids }: { channel_ids: string[] }, context) {
      const { world } = context;
      const person = requireUser(context);
      // All or none.
      const states = ids.map((id) => findChannel(world, id, person));
      // Every id has been found by now, so an unknown one has refused the request before the first
      // join. New channels line up in the order of the ids.
      return states.map((state) => joinChannel(world, state, person));
    },

    leave_channel: inChannel(({ world, state, person }) => {
      // Roles, star and topic mark go with the entry, so whoever joins again starts without them.
      state.members.delete(person.user_id);
      return announceToMember(world, state, person, 'channel_left');
    }),

    channel_update_favorite: inChannel<{ is_favorite: boolean }>(
      ({ world, state, person }, args) => {
        const member = state.members.get(person.user_id);
        if (!member) throw new Refusal('You have not joined this channel.', 'forbidden');
        member.isFavorite = args.is_favorite;
        return announceToMember(world, state, person, 'channel_updated');
      },
    ),

    track_channel_join: inChannel(({ state }) => {
      // Counts calls, not different people, and weighs as much as a member in popularityOf: 30
      // members and 5 visits make 35.
      state.visits += 1;
      return true;
    }),
  },
};
