/*
 * Builds the operations that make and remove roles, change their permissions and give them to
 * users or take them away. Each sends one request and names the actions for its start, completion
 * and failure. Removing a role and changing a permission show before the answer, so they first
 * read from the store what a failure must restore.
 */
import { type ActionResult, type Operation, serverOperation } from '@/core/store';
import { loadChannelMeta } from '@/state/channel/metadata';
import { listChannelMembers } from '@/state/user';
import * as requests from './requests';
import { getCurrentRole } from './selectors';

/** The `roleType` of a channel's roles; `typeId` is then the channel's id. */
export const CHANNEL_ROLE_TYPE = 'channel';

/**
 * The start carries no role, as the new one, with its id, comes only with the answer.
 */
export const addRole = (name: string, roleType: string, typeId: string) =>
  serverOperation({
    start: { type: 'roles/CREATE_ROLE' },
    request: () => requests.addRoleRequest({ name, type: roleType, type_id: typeId }),
    completed: (role) => role && { type: 'roles/CREATE_ROLE_COMPLETED', role, roleType, typeId },
    failed: { type: 'roles/CREATE_ROLE_ERRORS' },
    reload: loadChannelMeta(typeId),
  });

/**
 * Takes `getState` so that the held role is read when the operation runs. The failure action is
 * put together before the inner dispatch, thus before `roles/DELETE_ROLE` takes the role out; read
 * any later, there would be nothing to restore.
 */
export const removeRole =
  (roleId: string, roleType: string, typeId: string): Operation =>
  (dispatch, getState) =>
    dispatch(
      serverOperation({
        start: { type: 'roles/DELETE_ROLE', roleId, roleType, typeId },
        request: () =>
          requests.removeRoleRequest({ role_id: roleId, type: roleType, type_id: typeId }),
        completed: (role) =>
          role && { type: 'roles/DELETE_ROLE_COMPLETED', role, roleType, typeId },
        failed: {
          type: 'roles/DELETE_ROLE_ERRORS',
          heldRole: getCurrentRole(getState(), typeId, roleId),
        },
        reload: loadChannelMeta(typeId),
      }),
    );

const changePermission =
  (
    type: 'roles/ADD_ROLE_PERMISSION' | 'roles/REMOVE_ROLE_PERMISSION',
    send: typeof requests.addPermissionRequest,
  ) =>
  (permission: string, roleId: string, roleType: string, typeId: string): Operation =>
  (dispatch, getState): Promise<ActionResult> => {
    const change = { permission, roleId, typeId };
    // Must be read before the start action changes the permission. If the role already has it and
    // adding it again fails, this is true and the permission stays. An unknown role gives false.
    const wasHeld = !!getCurrentRole(getState(), typeId, roleId)?.permissions?.includes(permission);
    return dispatch(
      serverOperation({
        start: { type, ...change },
        request: () => send({ permission, role_id: roleId, type: roleType, type_id: typeId }),
        // The names are derived: `roles/ADD_ROLE_PERMISSION` ends as
        // `roles/ADD_ROLE_PERMISSION_COMPLETED`.
        completed: () => ({ type: `${type}_COMPLETED` as const, ...change }),
        failed: { type: `${type}_ERRORS` as const, ...change, wasHeld },
        reload: loadChannelMeta(typeId),
      }),
    );
  };

export const addRolePermission = changePermission(
  'roles/ADD_ROLE_PERMISSION',
  requests.addPermissionRequest,
);

export const removeRolePermission = changePermission(
  'roles/REMOVE_ROLE_PERMISSION',
  requests.removePermissionRequest,
);

/**
 * The reload is of the channel's members and not of its metadata, since what changes is who holds
 * the role.
 */
const changeHolder =
  (type: 'roles/ASSIGN_ROLE' | 'roles/REVOKE_ROLE', send: typeof requests.assignRoleRequest) =>
  (roleId: string, roleType: string, typeId: string, userId: string) => {
    const change = { roleId, roleType, typeId, userId };
    return serverOperation({
      start: { type, ...change },
      request: () => send({ role_id: roleId, type: roleType, type_id: typeId, user_id: userId }),
      completed: () => ({ type: `${type}_COMPLETED` as const, ...change }),
      failed: { type: `${type}_ERRORS` as const, ...change },
      reload: listChannelMembers(typeId),
    });
  };

export const assignRole = changeHolder('roles/ASSIGN_ROLE', requests.assignRoleRequest);

export const revokeRole = changeHolder('roles/REVOKE_ROLE', requests.revokeRoleRequest);
