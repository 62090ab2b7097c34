import { AnalyticsTracker } from '@/core/analytics';
import { type StoreAction, serverOperation } from '@/core/store';
import { recommendedChannelsRequest } from './requests';
import type { InstallParams } from './types';

export const hideInviteContactsOnboarding = (): StoreAction => ({
  type: 'onboarding/HIDE_INVITE_CONTACTS_ONBOARDING',
});

export const resetOnboarding = (): StoreAction => ({ type: 'onboarding/RESET_ONBOARDING' });

export const dismissManageChannelsBanner = (): StoreAction => ({
  type: 'onboarding/DISMISS_MANAGE_CHANNELS_BANNER',
});

export const completeNbaOnboarding = (): StoreAction => ({
  type: 'onboarding/NBA_GAMEPLAY_ONBOARDING_COMPLETE',
});

export const completeLcsOnboarding = (season: string): StoreAction => ({
  type: 'onboarding/LCS_GAMEPLAY_ONBOARDING_COMPLETE',
  season,
});

export const dismissLcsPromo = (season: string): StoreAction => ({
  type: 'onboarding/LCS_PROMO_DISMISSED',
  season,
});

export const completeLcsUserPreferences = (sport: string, season: string): StoreAction => ({
  type: 'onboard/LCS_USER_PREFERENCES_COMPLETE',
  sport,
  season,
});

export function completeDemoDraft(sport?: string): StoreAction {
  AnalyticsTracker.trackCompleteOnboarding(sport, 'demo_draft');
  return { type: 'onboarding/DEMO_DRAFT_COMPLETE', sport };
}

export const completeLolPostDraftOnboarding = (): StoreAction => ({
  type: 'onboarding/LOL_POST_DRAFT_ONBOARDING_COMPLETE',
});

export const increaseStepScoreTutorial = (): StoreAction => ({
  type: 'onboarding/INCREASE_SCORE_TUTORIAL',
});

export const increaseNbaStepScoreTutorial = (): StoreAction => ({
  type: 'onboarding/INCREASE_NBA_SCORE_TUTORIAL',
});

export const setOnboardingInstallParams = (params: InstallParams | null): StoreAction => ({
  type: 'onboarding/SET_ONBOARDING_INSTALL_PARAMS',
  params,
});

export const getRecommendedCategorizedChannels = () =>
  serverOperation({
    request: () => recommendedChannelsRequest({}),
    completed: (recommendedChannels = []) => ({
      type: 'onboarding/GET_RECOMMENDED_CATEGORIZED_CHANNELS_COMPLETED',
      recommendedChannels,
    }),
    failed: { type: 'onboarding/GET_RECOMMENDED_CATEGORIZED_CHANNELS_ERROR' },
  });
