import { type Person, Refusal, type World } from '../domain';

export interface Channel {
  channel_id: string;
  name: string;
  sport: string | null;
  is_private: boolean;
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
}

export interface ChannelState {
  channel: Channel;
  roles: ChannelRole[];
  /** By user id. */
  members: Map<string, ChannelMember>;
  /** User id → when the ban ends. Who is banned stays a member, and may only read. */
  bans: Map<string, number>;
}

declare module '../domain' {
  interface WorldRecords {
    channels: Map<string, ChannelState>;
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

/** The channel, if the person may do that in it. Admins may do everything. */
export function findChannelFor(
  world: World,
  channelId: string,
  person: Person,
  permission: string,
): ChannelState {
  const state = findChannel(world, channelId, person);
  const isPermitted = rolesOf(state, person.user_id).some(
    (role) => role.is_admin || role.permissions.includes(permission),
  );
  if (!isPermitted || isBanned(world, state, person.user_id)) {
    throw new Refusal('You may not do this in this channel.', 'forbidden');
  }
  return state;
}
