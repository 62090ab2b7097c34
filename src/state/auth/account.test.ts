/*
 * Takes accounts through sign-up, profile changes, password resets and deletion by dispatching the
 * real operations against a live test session. Results are read from the returned action and from
 * the store, which shows whether the two agree. Where a change comes back as an event, the test
 * subscribes first and then waits, since the event may come later than the answer. Faults are set
 * for a named operation, so the steps around it run as usual.
 */
import { VERIFICATION_CODE } from '@sandbox/accounts/contacts';
import { waitFor } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { getUsersInLeague } from '@/state/league';
import { liveSession } from '@/test/live_session';
import {
  deleteUserAccount,
  login,
  loginContext,
  logout,
  lookUpUsername,
  optInAsyncSport,
  optOutAsyncSport,
  requestPasswordReset,
  requestVerification,
  requestVerificationCode,
  resetPassword,
  resetPasswordWithCode,
  signUp,
  tagBrazeUser,
  updatePassword,
  updateUserAvatar,
  updateUserDisplayName,
  updateUserSummonerName,
  verifyContactInfoUpdate,
  verifyVerificationCode,
} from '.';

const { dispatch, getState } = appStore;
const demo = liveSession();
const getUser = () => getState().auth.user;

it('follows what the user changes on another device', async () => {
  // Has to come before the mutation, or its events could pass unheard.
  await demo.followOwnTopic();
  // Goes past the store as another device would, so what the store shows afterwards must have come
  // by event.
  await demo.askAs(
    'ada',
    `mutation {
      add_async_bundles(bundle_names: ["daily_drafts:nfl"])
      tag_braze_user(type: "fan")
      update_user_display_name(display_name: "adam") { user_id }
    }`,
  );
  await waitFor(() =>
    expect(getUser()).toMatchObject({
      display_name: 'adam',
      async_bundles: ['daily_drafts:nfl'],
      metadata: { tag_fan: true },
    }),
  );
});

it('shows what the server holds when a change is refused or its answer lost', async () => {
  // The answer is lost and the change was not made: the name is still ada.
  await demo.control('empty', { operation: 'update_user_display_name' });
  expect(await dispatch(updateUserDisplayName('eve'))).toMatchObject({ isLost: true });
  expect(getUser()?.display_name).toBe('ada');
  // The answer is lost but the change was made: reloading the account brings adam into the store.
  await demo.control('lose', { operation: 'update_user_display_name' });
  expect(await dispatch(updateUserDisplayName('adam'))).toMatchObject({ isLost: true });
  // Another account has this name. The refusal leaves adam in place.
  expect(await dispatch(updateUserDisplayName('ben'))).toHaveProperty('errors');
  await dispatch(optInAsyncSport('daily_drafts', 'nfl'));
  // The opt-out is refused, so its action carries the held list and the bundle stays.
  await demo.control('refuse', { operation: 'delete_async_bundles' });
  await dispatch(optOutAsyncSport('daily_drafts', 'nfl'));
  expect(getUser()).toMatchObject({ display_name: 'adam', async_bundles: ['daily_drafts:nfl'] });
});

it('takes an account from its sign-up to its deletion', async () => {
  const address = 'nora@example.com';
  await dispatch(logout());
  await dispatch(signUp({ username: 'nora' }));
  await demo.followOwnTopic();
  // A function, so that each attempt of waitFor reads the counters anew.
  const getNeeds = () => Object.values(getUser()?.notifications ?? {});
  // Both counters start at 1 for an account with neither a password nor a verified address; the
  // next steps bring them to 0.
  expect(getNeeds()).toEqual([1, 1]);

  await dispatch(updatePassword('first-down1'));
  await dispatch(requestVerification(address));
  // A wrong code must not use up the request: the right one succeeds straight after it.
  expect(await dispatch(verifyContactInfoUpdate('0000'))).toHaveProperty('errors');
  await dispatch(verifyContactInfoUpdate(VERIFICATION_CODE));
  await waitFor(() => expect(getNeeds()).toEqual([0, 0]));
  expect(getUser()).toMatchObject({ email: address, verification: null });

  await dispatch(logout());
  await dispatch(requestVerificationCode(address));
  await dispatch(resetPasswordWithCode(VERIFICATION_CODE, address, 'second-down2'));
  // The reset has to end the old password, not just add a new one.
  expect(await dispatch(login(address, 'first-down1'))).toHaveProperty('errors');
  await dispatch(login(address, 'second-down2'));
  expect(await dispatch(deleteUserAccount('nora', 'second-down2'))).not.toHaveProperty('errors');
  await dispatch(logout());
  expect(await dispatch(login(address, 'second-down2'))).toHaveProperty('errors');
});

it('saves the profile, and league mates see name and picture without a reload', async () => {
  const { league_id: leagueId } = Object.values(getState().league.leaguesMap)[0];
  // The members must be held and the league followed before the changes, or there would be no
  // entry for the events to update.
  await dispatch(getUsersInLeague(leagueId));
  await demo.followLeague(leagueId);
  await dispatch(updateUserDisplayName('Ada'));
  await dispatch(updateUserAvatar('portrait'));
  await dispatch(updateUserSummonerName('Marlow', 'na1'));

  const shown = { display_name: 'Ada', avatar: 'portrait' };
  expect(getUser()).toMatchObject({ ...shown, summoner_name: 'Marlow', summoner_region: 'na1' });
  await waitFor(() =>
    expect(getState().league.usersInLeagueMap[leagueId][demo.idOf('ada')]).toMatchObject(shown),
  );
  // Refused although it differs from the other account's name by a capital letter.
  expect((await dispatch(updateUserDisplayName('Ben'))).errors).toHaveLength(1);
  expect(await dispatch(tagBrazeUser('fan'))).toMatchObject({ isSuccess: true });
});

it('finds an account, and gives it a new password by the code alone', async () => {
  await dispatch(logout());
  expect(await dispatch(loginContext('ben'))).toMatchObject({ hasPassword: true, hasPhone: true });
  // Capitals make no difference to the look-up.
  expect(await dispatch(lookUpUsername('BEN'))).toMatchObject({ userId: demo.idOf('ben') });
  // An unknown name resolves to an error action; the dispatch does not throw.
  expect((await dispatch(lookUpUsername('nobody'))).type).toBe('auth/LOOK_UP_USERNAME_ERROR');

  await dispatch(requestPasswordReset('ben'));
  expect((await dispatch(verifyVerificationCode('ben', '0000'))).errors).toHaveLength(1);
  // Checking the code does not use it up, as the reset below sends the same one.
  expect((await dispatch(verifyVerificationCode('ben', VERIFICATION_CODE))).success).toBe(true);
  await dispatch(resetPassword(VERIFICATION_CODE, 'fieldgoal3'));
  expect((await dispatch(login('ben', 'fieldgoal3'))).type).toBe('auth/LOGIN_COMPLETED');
});
