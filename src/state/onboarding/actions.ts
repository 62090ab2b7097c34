import { AnalyticsTracker } from '@/core/analytics';
import { type StoreAction, serverOperation } from '@/core/store';
import { onboardingActionTypes as types } from './action_types';
import { recommendedChannelsRequest } from './requests';

export const hideInviteContactsOnboarding = () => ({ type: types.HIDE_INVITE_CONTACTS_ONBOARDING });

export const resetOnboarding = () => ({ type: types.RESET_ONBOARDING });

export const dismissManageChannelsBanner = () => ({ type: types.DISMISS_MANAGE_CHANNELS_BANNER });

export const completeNbaOnboarding = () => ({ type: types.NBA_GAMEPLAY_ONBOARDING_COMPLETE });

export const completeLcsOnboarding = (season: string) => ({
  type: types.LCS_GAMEPLAY_ONBOARDING_COMPLETE,
  season,
});

export const dismissLcsPromo = (season: string) => ({ type: types.LCS_PROMO_DISMISSED, season });

export const completeLcsUserPreferences = (sport: string, season: string) => ({
  type: types.LCS_USER_PREFERENCES_COMPLETE,
  sport,
  season,
});

export function completeDemoDraft(sport?: string): StoreAction {
  AnalyticsTracker.trackCompleteOnboarding(sport, 'demo_draft');
  return { type: types.DEMO_DRAFT_COMPLETE, sport };
}

export const completeLolPostDraftOnboarding = () => ({
  type: types.LOL_POST_DRAFT_ONBOARDING_COMPLETE,
});

export const increaseStepScoreTutorial = () => ({ type: types.INCREASE_SCORE_TUTORIAL });

export const increaseNbaStepScoreTutorial = () => ({ type: types.INCREASE_NBA_SCORE_TUTORIAL });

export const setOnboardingInstallParams = (params: Record<string, unknown> | null) => ({
  type: types.SET_ONBOARDING_INSTALL_PARAMS,
  params,
});

export const getRecommendedCategorizedChannels = () =>
  serverOperation({
    request: () => recommendedChannelsRequest({}),
    completed: (recommendedChannels = []) => ({
      type: types.GET_RECOMMENDED_CATEGORIZED_CHANNELS_COMPLETED,
      recommendedChannels,
    }),
    failed: { type: types.GET_RECOMMENDED_CATEGORIZED_CHANNELS_ERROR },
  });
