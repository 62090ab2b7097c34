/*
 * Adds the role slice and its payloads to the store's types; nothing here runs. The shapes at the
 * top are shared by the start, completion and failure of a change, so that all three name the same
 * role.
 */
import type { Failure } from '@/core/api';
import type { ChannelRole, RoleState } from './types';

interface Owner {
  roleType: string;
  typeId: string;
}

interface RoleChange extends Owner {
  roleId: string;
  userId: string;
}

/**
 * Has no `roleType`, since the reducer finds the role by `typeId` and `roleId` alone.
 */
interface PermissionChange {
  permission: string;
  roleId: string;
  typeId: string;
}

declare module '@/core/store/types' {
  interface RootState {
    role: RoleState;
  }
  // `heldRole` is missing if the store did not have the role when its removal began, and then
  // nothing is put back. `wasHeld` keeps a refused addition from taking away a permission that the
  // role had before.
  interface ActionPayloads {
    'roles/GET_POSSIBLE_ROLES_COMPLETED': { typeId: string; possibleRoles: readonly ChannelRole[] };
    'roles/GET_POSSIBLE_ROLES_ERRORS': Failure & { typeId: string };
    'roles/GET_USER_ROLES_COMPLETED': { typeId: string; userRoles: readonly ChannelRole[] };
    'roles/GET_USER_ROLES_ERRORS': Failure & { typeId: string };
    'roles/CREATE_ROLE': object;
    'roles/CREATE_ROLE_COMPLETED': Owner & { role: ChannelRole };

    // These changes show at once, and are taken back by what the failure carries.
    'roles/DELETE_ROLE': Owner & { roleId: string };
    'roles/DELETE_ROLE_COMPLETED': Owner & { role: ChannelRole };
    'roles/DELETE_ROLE_ERRORS': Failure & { heldRole?: ChannelRole };
    'roles/ADD_ROLE_PERMISSION': PermissionChange;
    'roles/ADD_ROLE_PERMISSION_COMPLETED': PermissionChange;
    'roles/ADD_ROLE_PERMISSION_ERRORS': Failure & PermissionChange & { wasHeld: boolean };
    'roles/REMOVE_ROLE_PERMISSION': PermissionChange;
    'roles/REMOVE_ROLE_PERMISSION_COMPLETED': PermissionChange;
    'roles/REMOVE_ROLE_PERMISSION_ERRORS': Failure & PermissionChange & { wasHeld: boolean };
    'roles/ASSIGN_ROLE': RoleChange;
    'roles/ASSIGN_ROLE_COMPLETED': RoleChange;
    'roles/ASSIGN_ROLE_ERRORS': Failure & RoleChange;
    'roles/REVOKE_ROLE': RoleChange;
    'roles/REVOKE_ROLE_COMPLETED': RoleChange;
    'roles/REVOKE_ROLE_ERRORS': Failure & RoleChange;
  }
}
