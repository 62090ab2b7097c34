/*
 * Lists the members and bans of channels, and sets or lifts bans. Each listing turns user ids into
 * records with standingOf, and those of a single channel are then filtered and paged by
 * pageByName. A ban is an end time in the channel's bans map under the user's id, so banning and
 * unbanning are the same write with a different number of days.
 */
import { pageByName } from '../accounts/directory';
import { markUpdated } from '../accounts/own_record';
import { requirePerson } from '../accounts/people';
import { DAY } from '../clock';
import {
  type Context,
  type Domain,
  Refusal,
  type Resolver,
  requireUser,
  type World,
} from '../domain';
import {
  type ChannelState,
  findChannel,
  findChannelFor,
  isAdmin,
  isBanned,
  isVisibleTo,
} from './state';

/** What is known of somebody in a channel; as a member and as a ban it shows different fields. */
function standingOf(world: World, state: ChannelState, userId: string) {
  const { display_name, avatar } = requirePerson(world, userId);
  return {
    channel_id: state.channel.channel_id,
    user_id: userId,
    display_name,
    avatar,
    role_ids: state.members.get(userId)?.roleIds,
    expires: state.bans.get(userId),
  };
}

/**
 * The gate for seeing, setting and lifting bans alike: the asker must hold member_ban in the
 * channel.
 */
const findModerated = (context: Context, channelId: string) =>
  findChannelFor(context.world, channelId, requireUser(context), 'member_ban');

/**
 * Judged by what the asker may see, even when the question is about somebody else's channels or
 * bans.
 */
const visibleChannels = (context: Context) =>
  [...context.world.channels.values()].filter((state) => isVisibleTo(state, requireUser(context)));

const listMembers: Resolver = (_, { channel_id: channelId, ...filter }, context) => {
  const state = findChannel(context.world, channelId, requireUser(context));
  const members = [...state.members.keys()].map((id) => standingOf(context.world, state, id));
  return pageByName(members, filter);
};

const listBans: Resolver = (_, { channel_id: channelId, ...filter }, context) => {
  const { world } = context;
  const state = findModerated(context, channelId);
  // Lifted bans stay in the map with an end that has passed, so its keys alone would list too
  // many.
  const ids = [...state.bans.keys()].filter((id) => isBanned(world, state, id));
  return pageByName(
    ids.map((id) => standingOf(world, state, id)),
    filter,
  );
};

/** A ban is lifted by letting it end now. */
function setBan(context: Context, state: ChannelState, userId: string, days: number) {
  const { world } = context;
  const person = requirePerson(world, userId);
  // Counts from now and replaces an earlier end instead of adding to it: 3 days end at now plus 3
  // * DAY, and 0 days end at once.
  state.bans.set(userId, world.now() + days * DAY);
  markUpdated(world, person, 'bans');
  return standingOf(world, state, userId);
}

export const memberResolvers: Domain['resolvers'] = {
  Query: {
    channel_members: listMembers,
    search_channel_users: listMembers,
    channel_bans: listBans,
    search_channel_bans: listBans,

    // The ban_id is a user's id, since a ban has no id of its own.
    my_channel_bans: (_, { ban_id: userId }, context) =>
      visibleChannels(context)
        .filter((state) => isBanned(context.world, state, userId))
        .map((state) => standingOf(context.world, state, userId)),

    channels_for_user: (_, { user_id: userId }, context) =>
      visibleChannels(context)
        .filter(({ members }) => members.has(userId))
        .map(({ channel }) => channel),
  },

  Mutation: {
    ban_channel_user(_, { ban_user_id: userId, channel_id, expire_days: days }, context) {
      const state = findModerated(context, channel_id);
      // Written this way round so that a missing or unreadable number is refused too: undefined <=
      // 0 would be false and let it through.
      if (!(days > 0)) throw new Refusal('A ban lasts at least a day.', 'invalid_request');
      // Nobody can ban themselves or an admin. A user is certain here, as findModerated has asked
      // for one.
      if (userId === context.person?.user_id || isAdmin(state, userId)) {
        throw new Refusal('This member cannot be banned.', 'forbidden');
      }
      return setBan(context, state, userId, days);
    },

    // Calls setBan directly, because the 0 days would not pass the check in ban_channel_user.
    unban_channel_user: (_, { unban_user_id: userId, channel_id }, context) =>
      setBan(context, findModerated(context, channel_id), userId, 0),
  },
};
