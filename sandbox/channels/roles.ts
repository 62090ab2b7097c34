/*
 * Shows the roles of a channel and changes them, their permissions and their holders. The
 * mutations are built by changingRoles, which checks for channel_edit, runs the change and then
 * announces it; a change that throws is not announced. A role lives in the channel's list while
 * members hold only its id, so the two have to be kept in step.
 */
import { ChannelPermissions } from '@/constants/channel_permissions';
import { type Domain, Refusal, type Resolver, requireUser } from '../domain';
import { announceInChannel } from './records';
import {
  type ChannelRole,
  findChannel,
  type Inside,
  inChannel,
  isAdmin,
  newRole,
  rolesOf,
} from './state';

/**
 * One shape serves all role mutations, and each change picks out the fields it needs.
 */
interface RoleArguments {
  type: string;
  type_id: string;
  role_id: string;
  name: string;
  permission: string;
  user_id: string;
}

/** Only channels have roles. Everybody who follows the channel reads them anew after a change. */
const changingRoles =
  (change: (inside: Inside, args: RoleArguments) => unknown): Resolver =>
  (root, args: RoleArguments, context) =>
    inChannel((inside) => {
      // The type_id has already served as the channel's id, which makes sense for this type only.
      if (args.type !== 'channel') throw new Refusal('This has no roles.', 'invalid_request');
      const answer = change(inside, args);
      announceInChannel(inside.world, inside.state, 'metadata_updated');
      // Adding or removing a role answers with the role. Changes of permissions and holders return
      // nothing, which becomes true.
      return answer ?? true;
    }, 'channel_edit')(root, { channel_id: args.type_id }, context);

function findRole({ state }: Inside, roleId: string): ChannelRole {
  // Looks only among this channel's roles, so an id from another channel is not found.
  const role = state.roles.find((held) => held.role_id === roleId);
  if (!role) throw new Refusal('There is no such role.', 'not_found');
  return role;
}

const setPermission = (isHeld: boolean) =>
  changingRoles((inside, { role_id: roleId, permission }) => {
    const role = findRole(inside, roleId);
    if (role.is_admin) throw new Refusal('Admins may always do everything.', 'invalid_request');
    if (!ChannelPermissions.get(permission)) {
      throw new Refusal('There is no such permission.', 'invalid_request');
    }
    // Taken out first and put back if wanted, so granting twice leaves one entry and revoking what
    // was not held does no harm: granting a to [a, b] gives [b, a].
    const others = role.permissions.filter((key) => key !== permission);
    role.permissions = isHeld ? [...others, permission] : others;
  });

const setHolder = (isHeld: boolean) =>
  changingRoles((inside, { role_id: roleId, user_id: userId }) => {
    const { state, person } = inside;
    const role = findRole(inside, roleId);
    const member = state.members.get(userId);
    if (!member) throw new Refusal('There is no such member.', 'not_found');
    // The default role is not handed out by id: newcomers start with an empty roleIds, so there is
    // nothing to assign or revoke.
    if (role.is_default) throw new Refusal('Every member has this role.', 'invalid_request');
    // Since no admin can step down, one always remains.
    if (role.is_admin && (!isAdmin(state, person.user_id) || userId === person.user_id)) {
      throw new Refusal('Only another admin can change this.', 'forbidden');
    }
    // As with permissions, removing before adding keeps an id from standing twice.
    const others = member.roleIds.filter((id) => id !== roleId);
    member.roleIds = isHeld ? [...others, roleId] : others;
  });

export const roleResolvers: Domain['resolvers'] = {
  Query: {
    // Reading takes no channel_edit, only a channel that findChannel grants the asker.
    roles_by_type: (_, { type_id: channelId }, context) =>
      findChannel(context.world, channelId, requireUser(context)).roles,

    user_roles_for_type(_, { type_id: channelId, user_id: userId }, context) {
      const person = requireUser(context);
      // Without a user_id the asker's own roles are meant.
      return rolesOf(findChannel(context.world, channelId, person), userId ?? person.user_id);
    },
  },

  Mutation: {
    add_role: changingRoles(({ world, state }, { name }) => {
      if (!name.trim()) throw new Refusal('A role needs a name.', 'invalid_request');
      const role = newRole(world, state, name.trim(), []);
      state.roles.push(role);
      return role;
    }),

    remove_role: changingRoles((inside, { role_id: roleId }) => {
      const { roles, members } = inside.state;
      const role = findRole(inside, roleId);
      // Seeding and creation count on these roles being there, so neither can be removed.
      if (role.is_admin || role.is_default) {
        throw new Refusal('A channel cannot do without this role.', 'invalid_request');
      }
      roles.splice(roles.indexOf(role), 1);
      // Without this, members would go on holding the id of a role that no longer exists.
      for (const member of members.values()) {
        member.roleIds = member.roleIds.filter((id) => id !== roleId);
      }
      return role;
    }),

    add_role_permission: setPermission(true),
    remove_role_permission: setPermission(false),
    assign_role: setHolder(true),
    revoke_role: setHolder(false),
  },
};
