import { VERIFICATION_CODE } from '@sandbox/accounts/contacts';
import { waitFor } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { liveSession } from '@/test/live_session';
import {
  deleteUserAccount,
  login,
  logout,
  optInAsyncSport,
  optOutAsyncSport,
  requestVerification,
  requestVerificationCode,
  resetPasswordWithCode,
  signUp,
  updatePassword,
  updateUserDisplayName,
  verifyContactInfoUpdate,
} from '.';

const { dispatch, getState } = appStore;
const demo = liveSession();
const getUser = () => getState().auth.user;

it('follows what the user changes on another device', async () => {
  await demo.followOwnTopic();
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
  await demo.control('lose', { operation: 'update_user_display_name' });
  expect(await dispatch(updateUserDisplayName('adam'))).toMatchObject({ isLost: true });
  expect(await dispatch(updateUserDisplayName('ben'))).toHaveProperty('errors');
  await dispatch(optInAsyncSport('daily_drafts', 'nfl'));
  await demo.control('refuse', { operation: 'delete_async_bundles' });
  await dispatch(optOutAsyncSport('daily_drafts', 'nfl'));
  expect(getUser()).toMatchObject({ display_name: 'adam', async_bundles: ['daily_drafts:nfl'] });
});

it('takes an account from its sign-up to its deletion', async () => {
  const address = 'nora@example.com';
  await dispatch(logout());
  await dispatch(signUp({ username: 'nora' }));
  await demo.followOwnTopic();
  const getNeeds = () => Object.values(getUser()?.notifications ?? {});
  expect(getNeeds()).toEqual([1, 1]);

  await dispatch(updatePassword('first-down1'));
  await dispatch(requestVerification(address));
  expect(await dispatch(verifyContactInfoUpdate('0000'))).toHaveProperty('errors');
  await dispatch(verifyContactInfoUpdate(VERIFICATION_CODE));
  await waitFor(() => expect(getNeeds()).toEqual([0, 0]));
  expect(getUser()).toMatchObject({ email: address, verification: null });

  await dispatch(logout());
  await dispatch(requestVerificationCode(address));
  await dispatch(resetPasswordWithCode(VERIFICATION_CODE, address, 'second-down2'));
  expect(await dispatch(login(address, 'first-down1'))).toHaveProperty('errors');
  await dispatch(login(address, 'second-down2'));
  expect(await dispatch(deleteUserAccount('nora', 'second-down2'))).not.toHaveProperty('errors');
  await dispatch(logout());
  expect(await dispatch(login(address, 'second-down2'))).toHaveProperty('errors');
});
