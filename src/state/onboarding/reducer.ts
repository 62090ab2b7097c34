/*
 * Keeps what the user has seen, dismissed or finished while getting to know the app, beside the
 * recommended channels. Handlers return only the fields that change, or undefined where an action
 * has nothing to tell. Marks by season or sport are added to the earlier ones, and a reset goes
 * back to `initialState` except for the two install fields.
 */
import { isLeagueOfLegends, LEAGUE_OF_LEGENDS_SPORTS } from '@/constants/sports';
import { createReducer } from '@/core/store';
import { withEntry } from '@/utils/records';
import { arrangeRecommendedChannels } from './recommended_channels';
import type { OnboardingState } from './types';

/**
 * Also what a reset spreads, so a field added here is cleared by it unless that handler carries
 * the field over.
 */
export const initialState: OnboardingState = {
  isShowInviteContactsOnboading: false,
  isShowManageChannelsBanner: true,
  categories: [],
  categoriesMap: {},
  channelsMap: {},
  sortedChannels: [],
  hasViewedNbaOnboarding: false,
  hasViewedLcsTutorial: {},
  hasClosedLcsPromo: {},
  hasViewedLcsUserPreferences: {},
  hasCompletedDemoDraft: {},
  hasCompletedLolPostDraftOnboarding: false,
  scoreTutorialStep: 0,
  nbaScoreTutorialStep: 0,
  onboardingInstallParams: null,
  onboardingInstallDefaultTab: null,
};

/** The competitions of one game are learned together. */
const getSportsLearnedWith = (sport: string): readonly string[] =>
  isLeagueOfLegends(sport) ? LEAGUE_OF_LEGENDS_SPORTS : [sport];

/**
 * ['a', 'b'] becomes { a: true, b: true }. `as const` keeps the type at `true`, which the records
 * of the state ask for, instead of boolean.
 */
const asTrueMap = (keys: readonly string[]) =>
  Object.fromEntries(keys.map((key) => [key, true as const]));

/**
 * The preferences are nested, so the inner record of the sport is taken, or begun empty, before
 * the season is added and the result put back; other seasons and sports stay. A demo draft without
 * a sport changes nothing, while one of a League of Legends sport marks all of
 * `LEAGUE_OF_LEGENDS_SPORTS`. The tutorial steps grow by 1 with no upper limit here. Install
 * params of null, or without a tab, set the default tab to null.
 */
export const reducer = createReducer(initialState, {
  'auth/SIGN_UP_COMPLETED': () => ({ isShowInviteContactsOnboading: true }),
  'auth/LOGIN_COMPLETED': (_, { user }) =>
    user.metadata?.onboarding === 'due' ? { isShowInviteContactsOnboading: true } : undefined,
  'onboarding/HIDE_INVITE_CONTACTS_ONBOARDING': () => ({ isShowInviteContactsOnboading: false }),
  'onboarding/DISMISS_MANAGE_CHANNELS_BANNER': () => ({ isShowManageChannelsBanner: false }),
  'onboarding/GET_RECOMMENDED_CATEGORIZED_CHANNELS_COMPLETED': (_, { recommendedChannels }) =>
    arrangeRecommendedChannels(recommendedChannels),
  // How the app was installed stays true for the next account.
  'onboarding/RESET_ONBOARDING': ({ onboardingInstallParams, onboardingInstallDefaultTab }) => ({
    ...initialState,
    onboardingInstallParams,
    onboardingInstallDefaultTab,
  }),
  'onboarding/NBA_GAMEPLAY_ONBOARDING_COMPLETE': () => ({ hasViewedNbaOnboarding: true }),
  'onboarding/LCS_GAMEPLAY_ONBOARDING_COMPLETE': ({ hasViewedLcsTutorial }, { season }) => ({
    hasViewedLcsTutorial: withEntry(hasViewedLcsTutorial, season, true),
  }),
  'onboarding/LCS_PROMO_DISMISSED': ({ hasClosedLcsPromo }, { season }) => ({
    hasClosedLcsPromo: withEntry(hasClosedLcsPromo, season, true),
  }),
  'onboard/LCS_USER_PREFERENCES_COMPLETE': ({ hasViewedLcsUserPreferences: viewed }, action) => ({
    hasViewedLcsUserPreferences: withEntry(
      viewed,
      action.sport,
      withEntry(viewed[action.sport] ?? {}, action.season, true),
    ),
  }),
  'onboarding/DEMO_DRAFT_COMPLETE': ({ hasCompletedDemoDraft }, { sport }) =>
    sport
      ? {
          hasCompletedDemoDraft: {
            ...hasCompletedDemoDraft,
            ...asTrueMap(getSportsLearnedWith(sport)),
          },
        }
      : undefined,
  'onboarding/LOL_POST_DRAFT_ONBOARDING_COMPLETE': () => ({
    hasCompletedLolPostDraftOnboarding: true,
  }),
  'onboarding/INCREASE_SCORE_TUTORIAL': (state) => ({
    scoreTutorialStep: state.scoreTutorialStep + 1,
  }),
  'onboarding/INCREASE_NBA_SCORE_TUTORIAL': (state) => ({
    nbaScoreTutorialStep: state.nbaScoreTutorialStep + 1,
  }),
  'onboarding/SET_ONBOARDING_INSTALL_PARAMS': (_, { params }) => ({
    onboardingInstallParams: params,
    onboardingInstallDefaultTab: params?.defaultTab ?? null,
  }),
});
