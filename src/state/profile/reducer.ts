import { createReducer } from '@/core/store';
import type { Profile, ProfileOptions } from './types';

declare module '@/core/store/types' {
  interface RootState {
    profile: Record<string, never>;
  }
  interface ActionPayloads {
    'profile/GET_PROFILE': { userId: string; options: ProfileOptions };
    'profile/GET_PROFILE_COMPLETED': { profile: Profile };
  }
}

/** A profile is kept by the screen that shows it. */
export const reducer = createReducer({}, {});
