/*
 * Checks which groups of screens the root navigator shows, by building a small state for each case
 * and comparing the names of the flags that come out set. The cases cover sign-in, invitations,
 * onboarding, newer legal terms and picks.
 */
import type { RootState } from '@/core/store';
import { getRootNavigatorState } from './root_navigator_state';

/**
 * The user accepted both documents at 5. A minimum of 5 still passes and 6 asks for a new
 * agreement, so the boundary is inclusive.
 */
const ACCEPTED = { general_terms: 5, privacy_policy: 5 };
const SIGNED_IN = { token: 'token', user: { user_id: '1', data_updated: ACCEPTED } };
const LEAGUE_INVITE = { type: 'league_invite', code: 'abc' };

/**
 * What a case leaves out falls back to a state without a user, link, onboarding, required terms or
 * picks invitation.
 */
interface Case {
  auth?: object;
  referringParams?: object;
  isOnboarding?: boolean;
  newestTerms?: number;
  /** He was invited to picks, and they are on or off for him. */
  picks?: 'on' | 'off';
}

/**
 * Giving picks at all makes it an invitation; its value then sets the preference, whose key starts
 * with the user id '1' from SIGNED_IN. So 'off' means invited but not allowed, and no location
 * check follows.
 */
const readFlags = ({
  auth = {},
  referringParams = {},
  isOnboarding = false,
  newestTerms,
  picks,
}: Case) => {
  // The cast allows a state with only the parts that these cases need; a selector that reads
  // another slice needs it added here.
  const flags = getRootNavigatorState({
    auth,
    branch: { referringParams, isPicksInvite: !!picks },
    onboarding: { isShowInviteContactsOnboading: isOnboarding },
    preference: { appInfo: { min_legal_agreement_time: { general_terms: newestTerms } } },
    localData: { preferencesMap: { '1_show_picks_tab': picks && { value: picks } } },
    league: { numberOfLeagues: {} },
  } as unknown as RootState);
  // Keeps the names of the set flags in the order of the returned object. toEqual compares arrays
  // by position, so the expected lists must follow that order.
  return Object.entries(flags).flatMap(([flag, isSet]) => (isSet ? [flag] : []));
};

// Precedence shows in the pairs: a league invitation replaces even the logged-in screens, a
// conversion link changes nothing, and onboarding comes before the newer terms, whose flag stays
// unset meanwhile.
it.each<[string, Case, string[]]>([
  ['a stranger', {}, []],
  ['a token without a user', { auth: { token: 'token', user: {} } }, []],
  ['a user', { auth: SIGNED_IN }, ['isShowLoggedInScreens', 'isShowMainNavigatorScreens']],
  ['an invited user', { auth: SIGNED_IN, referringParams: LEAGUE_INVITE }, ['isShowInviteScreens']],
  [
    'a user with a link to a screen',
    { auth: SIGNED_IN, referringParams: { type: 'conversion_deep_link' } },
    ['isShowLoggedInScreens', 'isShowMainNavigatorScreens'],
  ],
  [
    'a new user, whom new terms await, too',
    { auth: SIGNED_IN, isOnboarding: true, newestTerms: 6 },
    ['isShowLoggedInScreens', 'isShowNewUserOnboadingScreens'],
  ],
  [
    'a user who accepted older terms',
    { auth: SIGNED_IN, newestTerms: 6 },
    ['isShowLoggedInScreens', 'hasRequiredLegalAgreements'],
  ],
  [
    'a user who accepted these very terms',
    { auth: SIGNED_IN, newestTerms: 5 },
    ['isShowLoggedInScreens', 'isShowMainNavigatorScreens'],
  ],
  [
    'a user invited to picks',
    { auth: SIGNED_IN, picks: 'on' },
    ['isShowLoggedInScreens', 'isShowLocationCheck', 'isShowMainNavigatorScreens'],
  ],
  [
    'a child invited to picks',
    { auth: SIGNED_IN, picks: 'off' },
    ['isShowLoggedInScreens', 'isShowMainNavigatorScreens'],
  ],
])('chooses the screens for %s', (_, given, expected) => {
  expect(readFlags(given)).toEqual(expected);
});
