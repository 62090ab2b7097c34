import { CHANNEL_PERMISSIONS } from '@/constants/channel_permissions';
import { type Person, Refusal, type Resolver, requireUser, type World } from '../domain';

export interface Channel {
  channel_id: string;
  parent_id: string | null;
  name: string;
  description: string | null;
  avatar: string | null;
  sport: string | null;
  is_private: boolean;
  sort_order: string;
  sharding_enabled: boolean;
}

export interface ChannelTag {
  channel_id: string;
  /** The key that topics carry. */
  tag: string;
  name: string;
  description: string | null;
  /** Hexadecimal, without "#". */
  color: string;
  display_order: number;
  is_default: boolean;
}

export interface ChannelRole {
  role_id: string;
  /** The channel's id. */
  type_id: string;
  name: string;
  /** The lower the number, the higher the role. */
  role_order: number;
  is_admin: boolean;
  /** Held by every member. */
  is_default: boolean;
  permissions: string[];
}

export interface ChannelMember {
  /** Beside the default role. */
  roleIds: string[];
  /** The channel's place among the member's. */
  order?: number;
  isFavorite?: boolean;
  lastTopicReadId?: string;
}

export interface ChannelState {
  channel: Channel;
  /** The admins' role is the first. */
  roles: ChannelRole[];
  tags: ChannelTag[];
  visits: number;
  /** By user id. */
  members: Map<string, ChannelMember>;
  /** User id → when the ban ends. Who is banned stays a member, and may only read. */
  bans: Map<string, number>;
}

declare module '../domain' {
  interface WorldRecords {
    channels: Map<string, ChannelState>;
  }
  interface Happenings {
    /** Told while its record is still there. */
    channel_deleted: { channelId: string };
  }
}

export const isVisibleTo = ({ channel, members }: ChannelState, { user_id: userId }: Person) =>
  !channel.is_private || members.has(userId);

/** A private channel does not exist for outsiders. */
export function findChannel(world: World, channelId: string, person: Person): ChannelState {
  const state = world.channels.get(channelId);
  if (!state || !isVisibleTo(state, person)) {
    throw new Refusal('There is no such channel.', 'not_found');
  }
  return state;
}

export function rolesOf({ roles, members }: ChannelState, userId: string): ChannelRole[] {
  const member = members.get(userId);
  if (!member) return [];
  return roles.filter((role) => role.is_default || member.roleIds.includes(role.role_id));
}

export const isBanned = (world: World, { bans }: ChannelState, userId: string) =>
  (bans.get(userId) ?? 0) > world.now();

export const isAdmin = (state: ChannelState, userId: string) =>
  rolesOf(state, userId).some((role) => role.is_admin);

export const hasPermission = (world: World, state: ChannelState, person: Person, key: string) =>
  !isBanned(world, state, person.user_id) &&
  rolesOf(state, person.user_id).some((role) => role.permissions.includes(key));

export function requirePermission(world: World, state: ChannelState, person: Person, key: string) {
  if (!hasPermission(world, state, person, key)) {
    throw new Refusal('You may not do this in this channel.', 'forbidden');
  }
}

/** The channel, if the person may do that in it. */
export function findChannelFor(
  world: World,
  channelId: string,
  person: Person,
  permission: string,
): ChannelState {
  const state = findChannel(world, channelId, person);
  requirePermission(world, state, person, permission);
  return state;
}

export interface Inside {
  world: World;
  person: Person;
  state: ChannelState;
}

/** A field about the channel of its `channel_id`: for all who see it, or those with a permission. */
export const inChannel =
  <Arguments>(
    answer: (inside: Inside, args: Arguments) => unknown,
    permission?: string,
  ): Resolver =>
  (_, args, context) => {
    const { world } = context;
    const person = requireUser(context);
    const state = findChannel(world, args.channel_id, person);
    if (permission) requirePermission(world, state, person, permission);
    return answer({ world, person, state }, args);
  };

const ADMIN = Object.values(CHANNEL_PERMISSIONS).map(({ key }) => key);
const MEMBER = ['message_create', 'message_attach', 'member_invite', 'topic_create'];
const MODERATOR = [
  ...MEMBER,
  ...['member_ban', 'message_delete', 'message_pin'],
  ...['topic_delete', 'topic_edit', 'topic_pin', 'topic_push', 'topic_view_hidden'],
];

/** A role that ranks below the channel's others. */
export const newRole = (
  world: World,
  { channel, roles }: ChannelState,
  name: string,
  permissions: string[],
): ChannelRole => ({
  role_id: world.nextId(),
  type_id: channel.channel_id,
  name,
  role_order: (roles.at(-1)?.role_order ?? -1) + 1,
  is_admin: false,
  is_default: false,
  permissions: [...permissions],
});

/** A channel without members, with the roles of admin, moderator and member, in this order. */
export function addChannel(
  world: World,
  given: Partial<Channel> & Pick<Channel, 'channel_id' | 'name'>,
  hasModerators: boolean,
): ChannelState {
  const channel: Channel = {
    parent_id: null,
    description: null,
    avatar: null,
    sport: null,
    is_private: false,
    sort_order: 'last_created',
    sharding_enabled: false,
    ...given,
  };
  const state: ChannelState = {
    channel,
    roles: [],
    tags: [],
    visits: 0,
    members: new Map(),
    bans: new Map(),
  };
  state.roles.push({ ...newRole(world, state, 'Admin', ADMIN), is_admin: true });
  if (hasModerators) state.roles.push(newRole(world, state, 'Moderator', MODERATOR));
  state.roles.push({ ...newRole(world, state, 'Member', MEMBER), is_default: true });
  world.channels.set(channel.channel_id, state);
  return state;
}
