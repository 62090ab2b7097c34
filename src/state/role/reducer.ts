/*
 * Holds, by channel id, the roles that exist there and those of the signed-in user. Deletions and
 * permission changes are applied by the start action and undone by the failure from what it
 * carries. Joining, leaving or deleting a channel touches the user's roles only.
 */
import { type ActionPayloads, type Change, createReducer } from '@/core/store';
import type { Channel } from '@/state/channel';
import { withItem } from '@/utils/lists';
import { mergeRecord, withEntry } from '@/utils/records';
import type { ChannelRole, RoleState } from './types';

/**
 * A missing entry means that the roles are not known yet, while an empty list in `userRoles` means
 * that the user holds none.
 */
const initialState: RoleState = { possibleRoles: {}, userRoles: {} };

/**
 * Gives `change` an empty list where no roles are known, so that a first role can be added.
 */
const changeRoles = (
  { possibleRoles }: RoleState,
  typeId: string,
  change: (roles: readonly ChannelRole[]) => readonly ChannelRole[],
) => ({ possibleRoles: withEntry(possibleRoles, typeId, change(possibleRoles[typeId] ?? [])) });

/**
 * The id alone decides, so a copy with other permissions still matches the role it replaces.
 */
const withRole = (roles: readonly ChannelRole[], role: ChannelRole) =>
  withItem(roles, role, (held) => held.role_id === role.role_id);

/**
 * The permission is dropped first and then appended if it is to be held, so adding it twice leaves
 * it once. From ['a', 'b'], holding 'b' gives ['a', 'b'] again, and not holding it gives ['a']. A
 * role that is not in the store gives undefined.
 */
function setPermission(
  state: RoleState,
  { permission, roleId, typeId }: ActionPayloads['roles/ADD_ROLE_PERMISSION'],
  isHeld: boolean,
) {
  const role = state.possibleRoles[typeId]?.find((held) => held.role_id === roleId);
  if (!role) return undefined;
  const others = role.permissions?.filter((key) => key !== permission) ?? [];
  const permissions = isHeld ? [...others, permission] : others;
  return changeRoles(state, typeId, (roles) => withRole(roles, { ...role, permissions }));
}

/**
 * Serves both failures: a refused addition of a new permission removes it, and a refused removal
 * of a held one adds it again.
 */
const restorePermission: Change<RoleState, 'roles/ADD_ROLE_PERMISSION_ERRORS'> = (state, action) =>
  setPermission(state, action, action.wasHeld);

/** Who has looked into a channel before joining is known to hold no role, and is not asked about again. */
function takeDefaultRoles({ possibleRoles, userRoles }: RoleState, channels: readonly Channel[]) {
  // Only an empty list passes. A missing entry stays unknown, and roles already held are not
  // replaced by the default ones.
  const gained = channels
    .filter(({ channel_id: id }) => userRoles[id]?.length === 0)
    .map(({ channel_id: id }) => [id, possibleRoles[id]?.filter((role) => role.is_default)]);
  return { userRoles: mergeRecord(userRoles, Object.fromEntries(gained)) };
}

/**
 * Leaves an empty list and not a missing entry, which is what `takeDefaultRoles` looks for if the
 * user joins again.
 */
const dropRoles: Change<RoleState, 'channel/LEAVE_CHANNEL_COMPLETED'> = (state, { channel }) => ({
  userRoles: mergeRecord(state.userRoles, { [channel.channel_id]: [] }),
});

/**
 * A role put back after a refused deletion is sorted in by `role_order`: between held roles of
 * order 1 and 3, one of order 2 regains the middle.
 */
export const reducer = createReducer(initialState, {
  'roles/GET_POSSIBLE_ROLES_COMPLETED': (state, { typeId, possibleRoles }) => ({
    possibleRoles: mergeRecord(state.possibleRoles, { [typeId]: possibleRoles }),
  }),
  'roles/GET_USER_ROLES_COMPLETED': (state, { typeId, userRoles }) => ({
    userRoles: mergeRecord(state.userRoles, { [typeId]: userRoles }),
  }),
  'channel/GET_METADATA_FOR_ALL_CHANNELS_COMPLETED': (state, { possibleRoles, userRoles }) => ({
    possibleRoles: mergeRecord(state.possibleRoles, possibleRoles),
    userRoles: mergeRecord(state.userRoles, userRoles),
  }),
  'channel/JOIN_CHANNEL_COMPLETED': (state, { channel }) => takeDefaultRoles(state, [channel]),
  'channel/JOIN_MULTIPLE_CHANNELS_COMPLETED': (state, { channels }) =>
    takeDefaultRoles(state, channels),
  'channel/LEAVE_CHANNEL_COMPLETED': dropRoles,
  'channel/DELETE_CHANNEL_COMPLETED': dropRoles,

  'roles/CREATE_ROLE_COMPLETED': (state, { role, typeId }) =>
    changeRoles(state, typeId, (roles) => withRole(roles, role)),
  'roles/DELETE_ROLE': (state, { roleId, typeId }) =>
    changeRoles(state, typeId, (roles) => roles.filter((role) => role.role_id !== roleId)),
  'roles/DELETE_ROLE_ERRORS': (state, { heldRole }) =>
    heldRole &&
    changeRoles(state, heldRole.type_id, (roles) =>
      withRole(roles, heldRole).sort((one, other) => one.role_order - other.role_order),
    ),
  'roles/ADD_ROLE_PERMISSION': (state, action) => setPermission(state, action, true),
  'roles/REMOVE_ROLE_PERMISSION': (state, action) => setPermission(state, action, false),
  'roles/ADD_ROLE_PERMISSION_ERRORS': restorePermission,
  'roles/REMOVE_ROLE_PERMISSION_ERRORS': restorePermission,
});
