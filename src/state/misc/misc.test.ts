/*
 * Checks the device-related operations against a live session: what the server records of an
 * installation, which recipients get a download link, and what outlasts a sign-out.
 */
import { accountOf } from '@sandbox/accounts/people';
import { appStore } from '@/core/store';
import * as instance from '@/platform/app_instance_id';
import { updateNetworkState } from '@/state/network';
import { endSession } from '@/state/session';
import { liveSession } from '@/test/live_session';
import {
  sendSmsDownloadLink,
  setAccessibilityScreenReaderEnabled,
  syncUserAppInstanceInfo,
} from '.';

// Fixes the bundle id, so the report can be compared with a known value.
jest.mock('@/platform/app_identity', () => ({
  getAppVersion: () => '1.0.0',
  getBundleId: () => 'example.tavolen',
}));

const session = liveSession();
const { dispatch, getState } = appStore;

it('reports the installation, and nothing when it has no id', async () => {
  const account = accountOf(session.world, session.person('ada'));
  // Fails a single time, so the second report below uses the real lookup and goes through.
  jest.spyOn(instance, 'getAppInstanceId').mockRejectedValueOnce(new Error('no storage'));
  expect((await dispatch(syncUserAppInstanceInfo())).errors).toEqual(['Invalid parameters']);
  // Still null, which shows that the failed attempt sent nothing to the server.
  expect(account.appInformation).toBeNull();

  await dispatch(syncUserAppInstanceInfo());
  expect(account.appInformation).toEqual({
    app_type: 'example.tavolen',
    app_instance_id: await instance.getAppInstanceId(),
  });
});

it('texts a download link to a phone number only', async () => {
  expect((await dispatch(sendSmsDownloadLink('+15551230000'))).errors).toBeUndefined();
  // The operation passes the text on unchecked, so this expects the refusal to come back as
  // errors.
  expect((await dispatch(sendSmsDownloadLink('ada@example.com'))).errors).toBeDefined();
});

it('keeps what the device has reported over a sign-out, as it does not report again', async () => {
  dispatch(setAccessibilityScreenReaderEnabled(true));
  // Reachable but of type none: the connection must read as absent, both before and after the
  // session ends.
  dispatch(updateNetworkState({ type: 'none', isInternetReachable: true }));
  await endSession(dispatch);
  expect(getState().misc.screenReaderEnabled).toBe(true);
  expect(getState().network).toMatchObject({ isConnected: false, connectionType: 'none' });
});
