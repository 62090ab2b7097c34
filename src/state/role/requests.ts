/*
 * Declares the fields that read roles and the mutations that change them. The tables of variables
 * extend one another, and the argument types are derived from them, so that a variable shared by
 * several mutations is written once.
 */
import { field, mutation } from '@/core/api';
import type { ChannelRole } from './types';

/**
 * The reducer relies on `role_id`, `role_order` and `type_id`, the last to find the channel of a
 * role that is put back.
 */
const ROLE = 'is_admin is_default name permissions role_id role_order type_id';

export const possibleRolesField = (channelId: string) =>
  field<ChannelRole[]>('roles_by_type', { type_id: ['String!', channelId] }, ROLE);

/** The signed-in user's, unless another is named. */
export const userRolesField = (channelId: string, userId?: string) =>
  field<ChannelRole[]>(
    'user_roles_for_type',
    { type_id: ['String!', channelId], user_id: ['String', userId] },
    ROLE,
  );

const OWNER = { type: 'String!', type_id: 'String!' } as const;
const OF_ROLE = { ...OWNER, role_id: 'String!' } as const;
/**
 * Makes each variable of a table a string argument, so it fits only tables of `String!`: `OF_ROLE`
 * gives `type`, `type_id` and `role_id`.
 */
type Texts<Table> = Record<keyof Table, string>;

export const addRoleRequest = mutation<Texts<typeof OWNER> & { name: string }, ChannelRole>(
  'add_role',
  { ...OWNER, name: 'String!' },
  ROLE,
);

export const removeRoleRequest = mutation<Texts<typeof OF_ROLE>, ChannelRole>(
  'remove_role',
  OF_ROLE,
  ROLE,
);

const PERMISSION = { ...OF_ROLE, permission: 'String!' } as const;
/**
 * The answer is a plain boolean, so no fields are asked for.
 */
const permissionChange = (name: string) =>
  mutation<Texts<typeof PERMISSION>, boolean>(name, PERMISSION);

export const addPermissionRequest = permissionChange('add_role_permission');
export const removePermissionRequest = permissionChange('remove_role_permission');

const HOLDER = { ...OF_ROLE, user_id: 'String!' } as const;
const holderChange = (name: string) => mutation<Texts<typeof HOLDER>, boolean>(name, HOLDER);

export const assignRoleRequest = holderChange('assign_role');
export const revokeRoleRequest = holderChange('revoke_role');
