import { isLeagueOfLegends, LEAGUE_OF_LEGENDS_SPORTS } from '@/constants/sports';
import { createReducer, type StateModule } from '@/core/store';
import { authActionTypes } from '@/state/auth/action_types';
import { withEntry } from '@/utils/records';
import { onboardingActionTypes as types } from './action_types';
import * as actions from './actions';
import { arrangeRecommendedChannels } from './recommended_channels';
import type { OnboardingState } from './types';

export { onboardingActionTypes } from './action_types';
export * from './actions';
export type * from './types';

/** Channels of the categories that always exist. */
export const ONBOARDING_CATEGORY_ID = {
  FANTASY: '170000000000000000',
  NFL: '250000000000000000',
  NBA: '251000000000000000',
  MLB: '252000000000000000',
  NHL: '253000000000000000',
  SOCCER: '254000000000000000',
  NCAA_FOOTBALL: '255000000000000000',
  NCAA_BASKETBALL: '256000000000000000',
} as const;

const initialState: OnboardingState = {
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

const asTrueMap = (keys: readonly string[]) =>
  Object.fromEntries(keys.map((key) => [key, true as const]));

const reducer = createReducer(initialState, {
  [authActionTypes.SIGN_UP_COMPLETED]: () => ({ isShowInviteContactsOnboading: true }),
  [types.HIDE_INVITE_CONTACTS_ONBOARDING]: () => ({ isShowInviteContactsOnboading: false }),
  [types.DISMISS_MANAGE_CHANNELS_BANNER]: () => ({ isShowManageChannelsBanner: false }),
  [types.GET_RECOMMENDED_CATEGORIZED_CHANNELS_COMPLETED]: (_, { recommendedChannels }) =>
    arrangeRecommendedChannels(recommendedChannels),
  // How the app was installed stays true for the next account.
  [types.RESET_ONBOARDING]: ({ onboardingInstallParams, onboardingInstallDefaultTab }) => ({
    ...initialState,
    onboardingInstallParams,
    onboardingInstallDefaultTab,
  }),
  [types.NBA_GAMEPLAY_ONBOARDING_COMPLETE]: () => ({ hasViewedNbaOnboarding: true }),
  [types.LCS_GAMEPLAY_ONBOARDING_COMPLETE]: ({ hasViewedLcsTutorial }, { season }) => ({
    hasViewedLcsTutorial: withEntry(hasViewedLcsTutorial, season, true),
  }),
  [types.LCS_PROMO_DISMISSED]: ({ hasClosedLcsPromo }, { season }) => ({
    hasClosedLcsPromo: withEntry(hasClosedLcsPromo, season, true),
  }),
  [types.LCS_USER_PREFERENCES_COMPLETE]: ({ hasViewedLcsUserPreferences: viewed }, action) => ({
    hasViewedLcsUserPreferences: withEntry(
      viewed,
      action.sport,
      withEntry(viewed[action.sport] ?? {}, action.season, true),
    ),
  }),
  [types.DEMO_DRAFT_COMPLETE]: ({ hasCompletedDemoDraft }, { sport }) =>
    sport && {
      hasCompletedDemoDraft: {
        ...hasCompletedDemoDraft,
        ...asTrueMap(getSportsLearnedWith(sport)),
      },
    },
  [types.LOL_POST_DRAFT_ONBOARDING_COMPLETE]: () => ({ hasCompletedLolPostDraftOnboarding: true }),
  [types.INCREASE_SCORE_TUTORIAL]: (state) => ({ scoreTutorialStep: state.scoreTutorialStep + 1 }),
  [types.INCREASE_NBA_SCORE_TUTORIAL]: (state) => ({
    nbaScoreTutorialStep: state.nbaScoreTutorialStep + 1,
  }),
  [types.SET_ONBOARDING_INSTALL_PARAMS]: (_, { params }) => ({
    onboardingInstallParams: params,
    onboardingInstallDefaultTab: params?.defaultTab ?? null,
  }),
});

export const onboardingModule: StateModule<OnboardingState> = {
  actions,
  actionTypes: types,
  constants: { ONBOARDING_CATEGORY_ID },
  initialState,
  reducer,
  selectors: {},
};
