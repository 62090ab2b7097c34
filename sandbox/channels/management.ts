/*
 * Creates, changes and deletes channels. Names and sort orders pass through readSettings on both
 * creation and update, so the same limits hold for both. Permissions are checked before anything
 * is stored, and the outcome is then announced to those concerned.
 */
import { type Domain, Refusal, requireUser, type World } from '../domain';
import { addMember } from './membership';
import { announceInChannel, announceToMember, channelRecord } from './records';
import {
  addChannel,
  type Channel,
  type ChannelState,
  findChannelFor,
  hasPermission,
  inChannel,
  requirePermission,
} from './state';

const LONGEST_NAME = 60;
const SORT_ORDERS = ['last_created', 'trending'];

type Settings = Partial<Omit<Channel, 'avatar'>> & { name: string; avatar_url?: string };

/** The fields that a request sets; what it leaves out stays. */
function readSettings({ name: typed, avatar_url: avatar, ...given }: Settings) {
  const name = typed.trim();
  if (!name || name.length > LONGEST_NAME) {
    throw new Refusal(`A name has 1 to ${LONGEST_NAME} characters.`, 'invalid_request');
  }
  if (given.sort_order && !SORT_ORDERS.includes(given.sort_order)) {
    throw new Refusal('There is no such order.', 'invalid_request');
  }
  // An avatar that is missing or empty adds no key at all; a key holding undefined would overwrite
  // the stored picture in update_channel.
  return { ...given, name, ...(avatar && { avatar }) };
}

function removeChannel(world: World, state: ChannelState) {
  const { channel_id: channelId } = state.channel;
  // Listeners are told while the channel can still be looked up by its id; after the delete below,
  // such lookups find nothing.
  announceInChannel(world, state, 'channel_deleted', state.channel);
  world.tell('channel_deleted', { channelId });
  world.channels.delete(channelId);
  return state.channel;
}

export const managementResolvers: Domain['resolvers'] = {
  Mutation: {
    create_channel(_, { default_moderator_role: hasModerators, ...settings }, context) {
      const { world } = context;
      const person = requireUser(context);
      // Called for its refusal: a channel below another needs channel_create in the parent, while
      // one at the top needs only a signed-in user.
      if (settings.parent_id) findChannelFor(world, settings.parent_id, person, 'channel_create');
      const channel = { channel_id: world.nextId(), ...readSettings(settings) };
      const state = addChannel(world, channel, !!hasModerators);
      // The creator gets the first role, the admin's, before addMember runs. That call leaves an
      // existing entry's roles alone and only adds the place in the person's order.
      state.members.set(person.user_id, { roleIds: [state.roles[0].role_id] });
      addMember(world, state, person);
      return announceToMember(world, state, person, 'channel_created');
    },

    update_channel: inChannel<Settings>(({ world, state, person }, settings) => {
      Object.assign(state.channel, readSettings(settings));
      announceInChannel(world, state, 'channel_updated', channelRecord(world, state));
      return channelRecord(world, state, person);
    }, 'channel_edit'),

    delete_channel: inChannel(({ world, state, person }) => {
      // Either permission is enough. Only when channel_delete is missing does the second check
      // run, and that one throws.
      if (!hasPermission(world, state, person, 'channel_delete')) {
        requirePermission(world, state, person, 'channel_edit');
      }
      return removeChannel(world, state);
    }),
  },
};
