import { createSelector } from 'reselect';
import { CHANNEL_PERMISSIONS } from '@/constants/channel_permissions';
import { defaultWithEmptyArray, type RootState } from '@/core/store';
import type { ChannelRole } from './types';

type Id = string | null | undefined;

export type PermissionKey = (typeof CHANNEL_PERMISSIONS)[keyof typeof CHANNEL_PERMISSIONS]['key'];

const getUserRoles = (state: RootState, typeId: Id) =>
  defaultWithEmptyArray(state.role.userRoles[typeId ?? '']);

/** All that the user's roles allow in a channel. */
export const getPermissions = createSelector(
  getUserRoles,
  (roles): Readonly<Partial<Record<PermissionKey, true>>> =>
    Object.fromEntries(roles.flatMap((role) => role.permissions ?? []).map((key) => [key, true])),
);

/** How the user can write in a channel's topics. Until his roles are known, nothing stands against it. */
export function getWritingRight(
  state: RootState,
  channelId: Id,
): 'now' | 'after joining' | 'never' {
  const roles = state.role.userRoles[channelId ?? ''];
  if (!channelId || !roles) return 'now';
  if (roles.length === 0) return state.channel.channelsMap[channelId] ? 'now' : 'after joining';
  const { message_create: isAllowed } = getPermissions(state, channelId);
  return isAllowed || roles.some((role) => role.is_admin) ? 'now' : 'never';
}

export const getHasBanPermission = (state: RootState, typeId: Id) =>
  !!getPermissions(state, typeId)[CHANNEL_PERMISSIONS.PERMISSION_MEMBER_BAN.key];

/** The role that the user's messages wear. The one that every member holds is none. */
export const getCurrentHighestRole = createSelector(
  getUserRoles,
  (roles): ChannelRole | undefined =>
    roles
      .filter((role) => !role.is_default)
      .sort((one, other) => one.role_order - other.role_order)[0],
);

export const getCurrentRole = (state: RootState, typeId: Id, roleId: Id) =>
  state.role.possibleRoles[typeId ?? '']?.find((role) => role.role_id === roleId);
