/** The kinds of push message. */
export const NOTIFICATION_TYPE = {
  NEW_HIDDEN_TOPIC: 'new_hidden_topic',
  NEW_TOPIC: 'new_topic',
  TOPIC_PUSH: 'topic_push',
  REACTION: 'reaction',
  MENTION: 'mention',
  GAME_START: 'gamestart',
  TOPIC_REPLY: 'topic_reply',
  DM: 'dm',
  DRAFT: 'draft',
  LEAGUE: 'league',
  PLAYER: 'player',
  REQUEST: 'request',
  FRIEND: 'friend',
  PLAY: 'play',
  WALLET_TRANSACTION: 'wallet_transaction',
  MINI: 'mini',
} as const;

/**
 * The union of the values, such as 'dm' or 'gamestart', not of the keys. It follows the object
 * above, whose `as const` keeps the values from widening to string.
 */
export type NotificationType = (typeof NOTIFICATION_TYPE)[keyof typeof NOTIFICATION_TYPE];
