import { DAY } from '../clock';
import type { World } from '../domain';
import type { Channel, ChannelRole, ChannelState } from './state';

const MEMBER = ['message_create', 'message_attach', 'member_invite', 'topic_create'];
const MODERATOR = [...MEMBER, 'member_ban', 'message_delete', 'message_pin', 'topic_delete'];

/** People by their places among all: 0 is ada, 1 is ben. */
const CHANNELS = [
  { id: '250000000000000000', name: 'Football', sport: 'nfl', admin: 2, moderator: 0 },
  { id: '250000000000000001', name: 'Trade talk', sport: 'nfl', admin: 0, moderator: 3 },
  { id: '250000000000000002', name: 'Sunday mornings', sport: 'nfl', admin: 4, moderator: 1 },
];

/** A channel without members, with the roles of admin, moderator and member, in this order. */
export function addChannel(world: World, channel: Channel): ChannelState {
  const role = (name: string, order: number, permissions: string[]): ChannelRole => ({
    role_id: world.nextId(),
    type_id: channel.channel_id,
    name,
    role_order: order,
    is_admin: name === 'Admin',
    is_default: name === 'Member',
    permissions: [...permissions],
  });
  const roles = [
    role('Admin', 0, MODERATOR),
    role('Moderator', 1, MODERATOR),
    role('Member', 2, MEMBER),
  ];
  const state: ChannelState = { channel, roles, members: new Map(), bans: new Map() };
  world.channels.set(channel.channel_id, state);
  return state;
}

export function seedChannels(world: World) {
  const userIds = [...world.people.keys()].slice(0, 30);
  for (const { id, name, sport, admin, moderator } of CHANNELS) {
    const state = addChannel(world, { channel_id: id, name, sport, is_private: false });
    const [adminRole, moderatorRole] = state.roles;
    for (const userId of userIds) state.members.set(userId, { roleIds: [] });
    state.members.set(userIds[admin], { roleIds: [adminRole.role_id] });
    state.members.set(userIds[moderator], { roleIds: [moderatorRole.role_id] });
    state.bans.set(userIds[userIds.length - 1], world.now() + 30 * DAY);
  }
}
