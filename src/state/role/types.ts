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
