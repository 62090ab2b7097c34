import { field, mutation, query } from '@/core/api';
import type {
  Block,
  BlockedUser,
  ChannelBan,
  ChannelMember,
  DismissalMap,
  FoundUser,
} from './types';

const MEMBER = 'channel_id display_name role_ids user_id avatar';
const BAN = 'display_name expires user_id avatar channel_id';
const BLOCKED_USER =
  'blocked_display_name blocked_timestamp blocked_user_id blocked_avatar user_id';

export const searchUsersRequest = query<{ prefix: string }, FoundUser[]>(
  'search_users',
  { prefix: 'String!' },
  'display_name real_name user_id avatar',
);

export const searchLeaguesField = (term: string) =>
  field<{ league_id: string }[]>('search_leagues', { term: ['String!', term] }, 'league_id');

export const searchDmsField = (term: string) =>
  field<{ dm_id: string }[]>('search_dms', { term: ['String!', term] }, 'dm_id');

const pageOf = <Entry>(name: string, selection: string) =>
  query<{ channel_id: string; after_username?: string }, Entry[]>(
    name,
    { channel_id: 'String!', after_username: 'String' },
    selection,
  );

const searchOf = <Entry>(name: string, selection: string) =>
  query<{ channel_id: string; prefix: string }, Entry[]>(
    name,
    { channel_id: 'String!', prefix: 'String!' },
    selection,
  );

export const channelMembersRequest = pageOf<ChannelMember>('channel_members', MEMBER);
export const channelBansRequest = pageOf<ChannelBan>('channel_bans', BAN);
export const searchChannelUsersRequest = searchOf<ChannelMember>('search_channel_users', MEMBER);
export const searchChannelBansRequest = searchOf<ChannelBan>('search_channel_bans', BAN);

export const banRequest = mutation<
  { ban_user_id: string; channel_id: string; expire_days: number },
  ChannelBan
>('ban_channel_user', { ban_user_id: 'String!', channel_id: 'String!', expire_days: 'Int' }, BAN);

export const unbanRequest = mutation<{ unban_user_id: string; channel_id: string }, ChannelBan>(
  'unban_channel_user',
  { unban_user_id: 'String!', channel_id: 'String!' },
  BAN,
);

const BLOCK = {
  record: ({ blocked_user_id }: { blocked_user_id: string }) => `block/${blocked_user_id}`,
};

export const blockUserRequest = mutation<{ blocked_user_id: string }, BlockedUser>(
  'block_user',
  { blocked_user_id: 'String!' },
  BLOCKED_USER,
  BLOCK,
);

export const unblockUserRequest = mutation<
  { blocked_user_id: string },
  Pick<BlockedUser, 'blocked_user_id' | 'blocked_avatar'>
>('unblock_user', { blocked_user_id: 'String!' }, 'blocked_user_id blocked_avatar', BLOCK);

export const blockedUsersRequest = query<object, BlockedUser[]>('blocked_users', {}, BLOCKED_USER);

export const blockersRequest = query<object, Block[]>('blockers', {}, 'blocked_user_id user_id');

export const reportUserRequest = mutation<{ user_id: string }, boolean>('report_user', {
  user_id: 'String!',
});

export const dismissalsRequest = query<object, DismissalMap>('get_dismissals', {});

export const updateDismissalsRequest = mutation<{ type: string; value: string }, DismissalMap>(
  'update_dismissals',
  { type: 'String!', value: 'String!' },
);

export const removeDismissalsRequest = mutation<{ type: string }, DismissalMap>(
  'remove_dismissals',
  { type: 'String!' },
);
