/*
 * Describes the fields of the signed-in user's own data. The keys are the part names by which
 * fetchParts picks the stale ones, so they must stay the same as those of LocalDataParts.
 */
import { field } from '@/core/api';
import type { UserPreferences } from '@/state/preference';
import type { OwnBan } from './types';

export const channelBansField = (userId: string) =>
  field<OwnBan[]>('my_channel_bans', { ban_id: ['String!', userId] }, 'channel_id expires');

export const localDataFields = (userId: string) => ({
  blockedUsers: field<{ blocked_user_id: string }[]>('blocked_users', {}, 'blocked_user_id'),
  blockers: field<{ user_id: string }[]>('blockers', {}, 'user_id'),
  preferences: field<UserPreferences[]>('my_preferences', {}, 'name value type_id'),
  bans: channelBansField(userId),
  token: field<{ token?: string }>('me', {}, 'token'),
});
