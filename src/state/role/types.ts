import type { ById } from '@/utils/records';

/** What its holders may do in a channel. */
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

/** By channel id. An empty list counts as loaded. */
export interface RoleState {
  possibleRoles: ById<readonly ChannelRole[]>;
  /** Those that the signed-in user holds. */
  userRoles: ById<readonly ChannelRole[]>;
}
