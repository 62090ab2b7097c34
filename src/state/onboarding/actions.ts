/*
 * Creates the onboarding actions for the caller to dispatch. Most are plain records of something
 * finished, dismissed or counted; two do more: completing the demo draft also reports to
 * analytics, and the recommended channels are loaded from the server.
 */
import { AnalyticsTracker } from '@/core/analytics';
import { serverOperation, storeAction } from '@/core/store';
import { recommendedChannelsRequest } from './requests';
import type { InstallParams } from './types';

export const hideInviteContactsOnboarding = () =>
  storeAction({
    type: 'onboarding/HIDE_INVITE_CONTACTS_ONBOARDING',
  });

/**
 * Brings the onboarding state back to its start, except for the install params and the default tab
 * taken from them.
 */
export const resetOnboarding = () => storeAction({ type: 'onboarding/RESET_ONBOARDING' });

export const dismissManageChannelsBanner = () =>
  storeAction({
    type: 'onboarding/DISMISS_MANAGE_CHANNELS_BANNER',
  });

export const completeNbaOnboarding = () =>
  storeAction({
    type: 'onboarding/NBA_GAMEPLAY_ONBOARDING_COMPLETE',
  });

export const completeLcsOnboarding = (season: string) =>
  storeAction({
    type: 'onboarding/LCS_GAMEPLAY_ONBOARDING_COMPLETE',
    season,
  });

export const dismissLcsPromo = (season: string) =>
  storeAction({
    type: 'onboarding/LCS_PROMO_DISMISSED',
    season,
  });

export const completeLcsUserPreferences = (sport: string, season: string) =>
  storeAction({
    type: 'onboard/LCS_USER_PREFERENCES_COMPLETE',
    sport,
    season,
  });

/**
 * The sport decides what counts as learned: 'lec' also covers 'lcs', 'lck', 'vcs' and 'cblol',
 * 'nfl' covers itself, and no sport covers nothing.
 */
export function completeDemoDraft(sport?: string) {
  // Tracked when the action is created, not when it is dispatched, so call this once for each
  // finished draft.
  AnalyticsTracker.trackCompleteOnboarding(sport, 'demo_draft');
  return storeAction({ type: 'onboarding/DEMO_DRAFT_COMPLETE', sport });
}

export const completeLolPostDraftOnboarding = () =>
  storeAction({
    type: 'onboarding/LOL_POST_DRAFT_ONBOARDING_COMPLETE',
  });

export const increaseStepScoreTutorial = () =>
  storeAction({
    type: 'onboarding/INCREASE_SCORE_TUTORIAL',
  });

export const increaseNbaStepScoreTutorial = () =>
  storeAction({
    type: 'onboarding/INCREASE_NBA_SCORE_TUTORIAL',
  });

/**
 * A reset does not remove these params, so they still apply to an account created afterwards.
 */
export const setOnboardingInstallParams = (params: InstallParams | null) =>
  storeAction({
    type: 'onboarding/SET_ONBOARDING_INSTALL_PARAMS',
    params,
  });

export const getRecommendedCategorizedChannels = () =>
  serverOperation({
    request: () => recommendedChannelsRequest({}),
    // An answer of undefined becomes an empty list, so the payload is still an array to walk
    // through.
    completed: (recommendedChannels = []) => ({
      type: 'onboarding/GET_RECOMMENDED_CATEGORIZED_CHANNELS_COMPLETED',
      recommendedChannels,
    }),
    failed: { type: 'onboarding/GET_RECOMMENDED_CATEGORIZED_CHANNELS_ERROR' },
  });
