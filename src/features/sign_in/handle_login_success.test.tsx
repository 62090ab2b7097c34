/*
 * Checks what follows a sign-in by running the real operations on the app's store within a live
 * test session. Each invitation case puts referring data into the store, dispatches the success
 * operation and then reads the navigation target, the remaining invitation and the notification
 * request. Navigation resets and push registration are mocked, so that they are recorded instead
 * of carried out.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { InviteErrorScreen } from '@/features/invites/landing/invite_error_screen';
import { resetMain } from '@/navigation';
import { acceptRules, type ReferringParams, setReferringBranchData } from '@/state/branch';
import { registerForPushNotifications } from '@/state/notification';
import { liveSession } from '@/test/live_session';
import { renderScreen } from '@/test/render_screen';
import { _handleLoginSuccess, _handleSignUpSuccess } from './handle_login_success';

// Just resetMain is replaced; the rest of the module stays real, because the store and screens
// under test use it too.
jest.mock('@/navigation/navigation_service', () => ({
  ...jest.requireActual('@/navigation/navigation_service'),
  resetMain: jest.fn(),
}));
// The mock returns a function because its result is dispatched as an operation; a bare jest.fn()
// would hand undefined to dispatch.
jest.mock('@/state/notification/registration', () => ({
  ...jest.requireActual('@/state/notification/registration'),
  registerForPushNotifications: jest.fn(() => () => undefined),
}));

const session = liveSession();
const { dispatch, getState } = appStore;
// Clearing drops recorded calls but keeps the implementations given above. The counts of one call,
// and the reading of the first resetMain call, depend on it.
beforeEach(() => jest.clearAllMocks());

// Each row holds the end of the test's name, the invitation and the part of the state it must lead
// to. Ids that the server assigns are matched by their digits, not by a fixed value.
it.each<[string, ReferringParams, object]>([
  [
    'a league',
    { type: 'league_invite', code: 'lakeside', league_id: '7' },
    {
      nativeNav: { selectedNavType: 'LEAGUE', selectedNavTypeId: expect.stringMatching(/^\d{9}/) },
    },
  ],
  [
    'a new friend, by a link that holds only the code',
    { type: 'deep_link_league_invite_code', code: 'friend-of-ivo' },
    {
      nativeNav: { selectedNavType: 'FRIENDS', selectedNavTypeId: expect.stringMatching(/^\d{9}/) },
    },
  ],
  [
    'a draft, without using the code',
    { type: 'draft_invite', code: 'unknown', draft_id: '9', sport: 'nba' },
    {
      nativeNav: {
        selectedNavType: 'DRAFTBOARDS',
        selectedNavTypeCallbackScreenParams: { draftId: '9', sport: 'nba' },
      },
    },
  ],
  [
    'a channel',
    { type: 'channel_invite', code: 'hoops' },
    {
      nativeNav: { selectedNavType: 'CHANNEL', selectedNavTypeId: expect.stringMatching(/^\d+$/) },
    },
  ],
  [
    'the picks, whose promotion comes along without a code',
    { type: 'picks_invite', promo: 'PODCAST' },
    {
      nativeNav: { selectedNavType: 'SOLO_OVER_UNDER' },
      onboarding: { onboardingInstallParams: { promoCode: 'PODCAST' } },
    },
  ],
  ['nowhere without a code', { type: 'league_invite' }, { nativeNav: { selectedNavType: null } }],
])('leads from an invitation to %s', async (_, invite, state) => {
  dispatch(setReferringBranchData(invite));
  await dispatch(_handleLoginSuccess());

  expect(getState()).toMatchObject(state);
  // Even the invitation without a code is used up, so it cannot be taken up again at the next
  // sign-in.
  expect(getState().branch.referringParams).toEqual({});
  expect(registerForPushNotifications).toHaveBeenCalledTimes(1);
});

it('asks about notifications only once a refused invitation is dismissed', async () => {
  dispatch(setReferringBranchData({ type: 'league_invite', code: 'last-summer' }));
  await dispatch(_handleLoginSuccess());
  expect(getState().branch.referringParams.code).toBe('last-summer');
  expect(registerForPushNotifications).not.toHaveBeenCalled();

  // The mocked resetMain opens nothing, so the screen is rendered by hand with the params it was
  // called with. Pressing DISMISS then runs the real path to the notification request.
  const [, params] = jest.mocked(resetMain).mock.calls[0];
  renderScreen(<InviteErrorScreen {...(params as object)} />);
  await screen.findByText(/no longer valid/);
  fireEvent.press(screen.getByRole('button', { name: 'DISMISS' }));
  expect(getState().branch.referringParams).toEqual({});
  expect(registerForPushNotifications).toHaveBeenCalledTimes(1);
});

it('takes up no invitation to a contest whose rules the server did not hear accepted', async () => {
  const { league, optedIn } = [...session.world.leagues.values()][0];
  const invited = { type: 'league_invite', code: 'lakeside', league_id: league.league_id } as const;
  // Both the invitation and the acceptance are set again for each attempt, so the second does not
  // lean on what the first left behind.
  const accept = () => {
    dispatch(setReferringBranchData(invited));
    dispatch(acceptRules(league.league_id));
    return dispatch(_handleLoginSuccess());
  };
  await session.control('refuse', { operation: 'accept_league_opt_in', message: 'Not today' });
  await accept();
  expect(resetMain).toHaveBeenCalledWith(
    'InviteErrorScreen',
    expect.objectContaining({ errors: ['Not today'] }),
  );
  // The same steps now succeed: the server lists the user as opted in, and the app heads for the
  // league.
  await accept();
  expect(optedIn.has(session.idOf('ada'))).toBe(true);
  expect(getState().nativeNav.selectedNavType).toBe('LEAGUE');
});

it('leaves the question about notifications to a new person’s onboarding', async () => {
  await dispatch(_handleSignUpSuccess());
  expect(registerForPushNotifications).not.toHaveBeenCalled();
});
