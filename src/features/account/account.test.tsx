/*
 * Runs the account screens against a live sandbox session, from the user's touch to what the
 * server and the store hold afterwards. `session.control` makes the server refuse an operation,
 * lose its answer or change the app info, while `pretend` sets what the device reports. Each
 * control has to be in place before the touch that it is meant for. Results are read from the
 * screen, from the recorded toasts, from the store through `stored`, or from the sandbox's own
 * accounts.
 */
import { accountOf } from '@sandbox/accounts/people';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import * as biometrics from '@/platform/biometrics';
import { pretend } from '@/platform/pretend';
import {
  deleteUserAccount,
  login,
  reloadAccount,
  requestPasswordReset,
  requestVerification,
  requestVerificationCode,
  verifyContactInfoUpdate,
} from '@/state/auth';
import { getAppInfo, getUserPreferencesItem } from '@/state/preference';
import { setBiometricsEnabled } from '@/state/wallet';
import { liveSession } from '@/test/live_session';
import { recordBus } from '@/test/record_bus';
import { renderScreen } from '@/test/render_screen';
import { press, typeInto } from '@/test/user';
import { BiometricsItem } from './biometrics_item';
import { AccountConfirmationScreen } from './editors/confirmation_screen';
import { AccountSettingsPhoneEmailVerifyScreen } from './editors/contact_code_screen';
import { AccountSettingsPasswordScreen } from './editors/password_screen';
import { AccountSettingsNotificationScreen } from './preferences/notification_screen';
import { AccountSettingsSystemScreen } from './preferences/system_screen';

const session = liveSession();
const { toasts } = recordBus();

/**
 * Undefined as long as the store has no such preference, which differs from a stored 'off'.
 */
const stored = (name: string) => getUserPreferencesItem(appStore.getState(), name)?.value;
/**
 * Switches carry their state in either `value` or `on`. The `??` keeps a `false` found in `value`
 * and goes on to `on` only when `value` is missing.
 */
const isOn = (name: string) =>
  screen.getByLabelText(name).props.value ?? screen.getByLabelText(name).props.on;
/**
 * Sends the opposite of what the switch shows at that moment, so calling it twice does not repeat
 * the same request.
 */
const flip = (name: string) => fireEvent(screen.getByLabelText(name), 'valueChange', !isOn(name));

it('shows a flipped switch at once, and takes a refused one back', async () => {
  await renderScreen(<AccountSettingsNotificationScreen />);
  expect(['Email', 'Text Message', 'Scoring'].map(isOn)).toEqual([false, false, true]);

  await session.control('refuse', { operation: 'update_preferences' });
  flip('Scoring');
  // The switch is off only until the refusal arrives. Looking every millisecond catches that short
  // state, which the usual, slower polling could miss.
  await waitFor(() => expect(isOn('Scoring')).toBe(false), { interval: 1 });
  await waitFor(() => expect(isOn('Scoring')).toBe(true));

  await flip('Email');
  await waitFor(() => expect(stored('allow_email')).toBe('on'));
  // The refused change must leave nothing behind, even after another preference was saved.
  expect(stored('allow_pn_scoring')).toBeUndefined();
});

it('says where to allow notifications in a browser that has blocked them', async () => {
  pretend({ pushPermission: 'denied', pushAnswer: 'denied' });
  await renderScreen(<AccountSettingsNotificationScreen showNotificationPrompt />);
  await press(/^Turn On Notifications/);
  await waitFor(() => expect(toasts()).toEqual(['Please enable in settings.']));
  // Now the permission is undecided and the user agrees when asked, so the same button succeeds
  // and disappears.
  pretend({ pushPermission: undefined, pushAnswer: 'authorized' });
  await press(/^Turn On Notifications/);
  await waitFor(() => expect(screen.queryByText('Turn On Notifications')).toBeNull());
  pretend({ pushAnswer: undefined });
});

it('offers the Daily Draft statistics only with their feature, and stores that they are hidden', async () => {
  const name = 'SHOW DAILY DRAFT STATS';
  await renderScreen(<AccountSettingsSystemScreen />);
  expect(screen.queryByText(name)).toBeNull();
  // The flag changes on the server, and the screen learns of it only when the app info is loaded
  // again below.
  await session.control('app_info', { enable_feature: { daily_draft_league_upsell: true } });
  await press(/INVALIDATE DATA CACHE/);
  await act(() => appStore.dispatch(getAppInfo()));
  await screen.findByText(name);
  expect(isOn(name)).toBe(true);
  await flip(name);
  // The label says show and the preference says hide, so switching it off stores 'on'.
  await waitFor(() => expect(stored('hide_daily_draft_stats_in_league')).toBe('on'));
});

it('offers a code when the sensor that locks the wallet is gone', async () => {
  const name = 'Enable Biometric Security';
  // The lock is set in the store directly, as this device has no sensor to set it with.
  appStore.dispatch(setBiometricsEnabled(true));
  await renderScreen(<BiometricsItem />);
  await flip(name);
  await screen.findByText('Email code to remove biometrics?');
  expect(toasts()).toEqual(['Biometrics not supported on this device']);
  // The switch stays on: without the code, the lock is not lifted.
  expect(isOn(name)).toBe(true);
});

it('locks no wallet with a sensor that the app may not use', async () => {
  const name = 'Enable Biometric Security';
  pretend({ biometrics: { sensor: 'faceid', outcome: 'success' } });
  await renderScreen(<BiometricsItem />);
  // The sensor is there when the prompt opens and gone when it returns. The prompt still answers
  // `true`, so that answer alone must not turn the lock on.
  jest.spyOn(biometrics, 'promptForBiometrics').mockImplementationOnce(async () => {
    // The user refuses it, and enters the passcode.
    pretend();
    return true;
  });
  await flip(name);
  await waitFor(() => expect(toasts()).toEqual(['Biometrics not supported on this device']));
  expect(isOn(name)).toBe(false);
});

it('sets a first password without asking for an old one', async () => {
  // This account has no password, so signing in takes a code.
  await appStore.dispatch(requestVerificationCode('carlawinslow'));
  await appStore.dispatch(login('carlawinslow', '1234'));
  await renderScreen(<AccountSettingsPasswordScreen />);
  expect(screen.queryByText('OLD PASSWORD')).toBeNull();
  await fireEvent.changeText(screen.getByLabelText('Enter a password'), 'kickoff22');
  await press('SAVE');
  // Looks at the sandbox's own record, which shows that the password arrived there and not just
  // that the screen accepted it.
  const account = accountOf(session.world, session.person('carlawinslow'));
  await waitFor(() => expect(account.passwordHash).not.toBeNull());
});

it('counts a new password and a new address that were saved though their answers were lost', async () => {
  await renderScreen(<AccountSettingsPasswordScreen />);
  typeInto('Enter old password', 'touchdown1');
  for (const label of ['Enter new password', 'Confirm new password']) typeInto(label, 'kickoff22');
  // The server makes the change but its answer never arrives. The second press on SAVE therefore
  // sends an old password that is no longer valid, and must still end in success.
  await session.control('lose', { operation: 'change_password' });
  await press('SAVE');
  await screen.findByText(/No answer came/);
  await press('SAVE');
  await waitFor(() => expect(toasts()).toEqual(['Your password has been saved']));
  // The next screen is rendered in the same test, and this one must be gone first.
  screen.unmount();

  await appStore.dispatch(requestVerification('ada@example.org'));
  await session.control('lose', { operation: 'verify_contact_update' });
  // `me` is refused as well, so the success message has to come without its answer.
  await session.control('refuse', { operation: 'me' });
  await renderScreen(<AccountSettingsPhoneEmailVerifyScreen email="ada@example.org" />);
  const code = screen.getByLabelText('verification code');
  // Nothing is pressed afterwards: entering the fourth digit submits the code.
  await fireEvent.changeText(code, '1234');
  await waitFor(() => expect(toasts().at(-1)).toMatch(/linked to ada@example.org/));
  expect(session.person('ada').email).toBe('ada@example.org');
});

it('sends a verification, and says when the account is verified', async () => {
  const { notifications } = accountOf(session.world, session.person('ada'));
  // Set on the server's side, so the app knows of it only after `reloadAccount`.
  notifications.account_needs_email_or_phone = 1;
  await appStore.dispatch(reloadAccount());
  await renderScreen(<AccountConfirmationScreen />);
  // The field is still empty, so this press must bring the request to fill it in.
  await press('Send');
  await screen.findByText('Please enter your email or phone');
  await fireEvent.changeText(screen.getByLabelText('Enter email or phone number'), 'a@example.org');
  await press('Send');
  await screen.findByText('Verification has been sent to: a@example.org');
  // The code goes in through the store and not through this screen, which has to notice the change
  // by itself.
  await act(() => appStore.dispatch(verifyContactInfoUpdate('1234')));
  await screen.findByText('You da MPV. a@example.org has been verified!');
});

it('deletes an account that has no password only with a code', async () => {
  const { dispatch } = appStore;
  const name = 'carlawinslow';
  await dispatch(requestVerificationCode(name));
  await dispatch(login(name, '1234'));
  await dispatch(requestPasswordReset(name));
  // The wrong guess comes first and does not use up the code: '1234' still works after it.
  expect((await dispatch(deleteUserAccount(name, 'anything'))).errors).toHaveLength(1);
  expect((await dispatch(deleteUserAccount(name, '1234'))).errors).toBeUndefined();
});
