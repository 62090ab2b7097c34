/**
 * Describes the rights a role can hold in a channel and finds one by its key. This interface is
 * the shape of an entry; `satisfies` checks the table against it while `as const` keeps the
 * literal keys and names in the types. Code can reach an entry by its constant's name, or pass a
 * role's stored key to `ChannelPermissions.get`. The two differ: `PERMISSION_MEMBER_DELETE` has
 * the key `member_remove`.
 */
export interface ChannelPermission {
  /** What a role carries in its `permissions`. */
  key: string;
  /**
   * Wording for people, which need not echo the key: `channel_edit` is named 'Channel
   * Administrator'. Matching is done on `key`, not on this.
   */
  name: string;
  /**
   * May be empty, as it is for `channel_create`, `channel_delete` and `update_theme`, which are
   * all marked `doNotList`.
   */
  description: string;
  /**
   * A rank for sorting, not an index: the numbers rise through the table but skip from 13 to 16.
   */
  order: number;
  /** Not offered where a role is edited. */
  doNotList?: true;
}

/** Every right that a role can have in a channel. */
export const CHANNEL_PERMISSIONS = {
  PERMISSION_CHANNEL_CREATE: {
    key: 'channel_create',
    name: 'Create New Channel',
    description: '',
    order: 1,
    doNotList: true,
  },
  PERMISSION_CHANNEL_DELETE: {
    key: 'channel_delete',
    name: 'Delete Channel',
    description: '',
    order: 2,
    doNotList: true,
  },
  PERMISSION_CHANNEL_EDIT: {
    key: 'channel_edit',
    name: 'Channel Administrator',
    description: 'Allow member to edit channel settings and delete channel',
    order: 3,
  },
  PERMISSION_PUSH: {
    key: 'topic_push',
    name: 'Push Notify Channel',
    description: 'Allow member to push notify topics to other members in this channel',
    order: 4,
  },
  PERMISSION_MESSAGE_CREATE: {
    key: 'message_create',
    name: 'Send Message',
    description: 'Basic permission to comment on topics in this channel',
    order: 5,
  },
  PERMISSION_MESSAGE_ATTACH: {
    key: 'message_attach',
    name: 'Add Message Attachments',
    description: 'Post a poll or share a roster or draftboard in this channel',
    order: 6,
  },
  PERMISSION_MESSAGE_DELETE: {
    key: 'message_delete',
    name: 'Delete Message',
    description: "Delete other member's messages",
    order: 7,
  },
  PERMISSION_MESSAGE_EDIT: {
    key: 'message_edit',
    name: 'Moderate Messages',
    description: "Edit other member's messages",
    order: 8,
  },
  PERMISSION_MESSAGE_PIN: {
    key: 'message_pin',
    name: 'Pin Messages',
    description: 'Pinning messages in a chat room',
    order: 9,
  },
  PERMISSION_MEMBER_APPROVE: {
    key: 'member_approve',
    name: 'Approve Members',
    description: 'Approve new members to join this channel',
    order: 10,
    doNotList: true,
  },
  PERMISSION_MEMBER_BAN: {
    key: 'member_ban',
    name: 'Ban Members',
    description: 'Banning members in this channel',
    order: 11,
  },
  PERMISSION_MEMBER_DELETE: {
    key: 'member_remove',
    name: 'Remove Members',
    description: 'Kicking members out of this channel',
    order: 12,
  },
  PERMISSION_MEMBER_INVITE: {
    key: 'member_invite',
    name: 'Invite Members',
    description: 'Inviting other members into this channel',
    order: 13,
  },
  PERMISSION_TOPIC_CREATE: {
    key: 'topic_create',
    name: 'Create Topics',
    description: 'Create new topics in your channel',
    order: 16,
  },
  PERMISSION_TOPIC_DELETE: {
    key: 'topic_delete',
    name: 'Delete Topics',
    description: 'Deleting any topic in your channel',
    order: 17,
  },
  PERMISSION_TOPIC_EDIT: {
    key: 'topic_edit',
    name: 'Edit Topics',
    description: 'Moderate and edit topics in your channel',
    order: 18,
  },
  PERMISSION_TOPIC_PIN: {
    key: 'topic_pin',
    name: 'Pin Topics',
    description: 'Pin topics to the top of channel',
    order: 19,
  },
  PERMISSION_UPDATE_THEME: {
    key: 'update_theme',
    name: 'Update Visual Themes',
    description: '',
    order: 20,
    doNotList: true,
  },
  PERMISSION_VIEW_HIDDEN: {
    key: 'topic_view_hidden',
    name: 'View Hidden Topics',
    description: 'Be able to see hidden topics',
    order: 21,
  },
} as const satisfies Record<string, ChannelPermission>;

/** The same rights, with a look-up by the key that a role carries. */
export const ChannelPermissions = {
  ...CHANNEL_PERMISSIONS,
  // Compares keys one by one, so `get('member_remove')` finds an entry, while the constant's name
  // or an unknown key gives undefined. It searches the plain table, which keeps this function
  // itself out of the values. The declared return type is the general interface, so `doNotList`
  // can be read on whatever comes back.
  get: (key: string): ChannelPermission | undefined =>
    Object.values(CHANNEL_PERMISSIONS).find((permission) => permission.key === key),
};
