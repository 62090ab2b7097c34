/*
 * Types the payloads of the onboarding actions, so that their creators and the reducer agree on
 * the fields.
 */
import type { RecommendationEntry } from './recommended_channels';
import type { InstallParams } from './types';

/**
 * LCS_USER_PREFERENCES_COMPLETE begins with 'onboard/', not 'onboarding/'; its creator uses the
 * same spelling, and both must match.
 */
declare module '@/core/store/types' {
  interface ActionPayloads {
    'onboarding/HIDE_INVITE_CONTACTS_ONBOARDING': object;
    'onboarding/RESET_ONBOARDING': object;
    'onboarding/GET_RECOMMENDED_CATEGORIZED_CHANNELS_COMPLETED': {
      /**
       * The order matters: a section is filed only under categories that came earlier in this
       * list.
       */
      recommendedChannels: RecommendationEntry[];
    };
    'onboarding/DISMISS_MANAGE_CHANNELS_BANNER': object;
    'onboarding/NBA_GAMEPLAY_ONBOARDING_COMPLETE': object;
    'onboarding/LCS_GAMEPLAY_ONBOARDING_COMPLETE': { season: string };
    'onboarding/LCS_PROMO_DISMISSED': { season: string };
    'onboarding/DEMO_DRAFT_COMPLETE': { sport?: string };
    'onboarding/LOL_POST_DRAFT_ONBOARDING_COMPLETE': object;
    'onboarding/INCREASE_SCORE_TUTORIAL': object;
    'onboarding/INCREASE_NBA_SCORE_TUTORIAL': object;
    'onboarding/SET_ONBOARDING_INSTALL_PARAMS': { params: InstallParams | null };
    'onboard/LCS_USER_PREFERENCES_COMPLETE': { sport: string; season: string };
  }
}
