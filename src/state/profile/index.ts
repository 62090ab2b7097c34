import { sendQuery } from '@/core/api';
import { serverOperation } from '@/core/store';
import { profileFields } from './requests';
import type { ProfileOptions } from './types';

export type * from './types';

/** All that a profile card shows, in one request. */
export const getProfile = (userId: string, options: ProfileOptions = {}) =>
  serverOperation({
    start: { type: 'profile/GET_PROFILE', userId, options },
    request: () => sendQuery('user_profile', profileFields(userId, options.channelId)),
    completed: (found = {}) => ({
      type: 'profile/GET_PROFILE_COMPLETED',
      profile: {
        user: found.user ?? null,
        bans: found.bans ?? [],
        rolesForCurrentChannel: found.roles ?? null,
        isFriend: found.isFriend ?? false,
        mutualFriends: found.mutualFriends ?? [],
        channels: found.channels ?? [],
      },
    }),
    failed: { type: 'profile/GET_PROFILE_ERRORS' },
  });
