/** What one person can ask of another. */
export const REQUEST_TYPES = [
  'friend',
  'dm_single',
  'dm_group',
  'league',
  'channel',
  'co_owner',
  'matchmaking_invite',
  'matchmaking_request',
] as const;

export type RequestKind = (typeof REQUEST_TYPES)[number];
