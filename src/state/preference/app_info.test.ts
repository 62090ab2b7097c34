/*
 * Follows one feature switch through a sign-out, a request that times out and one that is refused
 * at first, using the shared store and a controllable test server.
 */
import { waitFor } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { logout } from '@/state/auth';
import { liveSession } from '@/test/live_session';
import { getAppInfo, isFeatureEnabled } from '.';

const { dispatch } = appStore;
const demo = liveSession();

it('keeps the platform’s switches past a sign-out and a failure, and needs no sign-in', async () => {
  await demo.control('app_info', { disable_feature: { voice_chat: true } });
  await dispatch(getAppInfo());
  await dispatch(logout());
  expect(isFeatureEnabled('voice_chat')).toBe(false);

  // From here on the server has the feature on, so a false below can only be the kept value.
  await demo.control('app_info', { disable_feature: {} });
  await demo.control('hang', { operation: 'app_info' });
  expect(await dispatch(getAppInfo({ timeout: 50 }))).toMatchObject({
    type: 'preference/GET_APP_INFO_ERROR',
  });
  expect(isFeatureEnabled('voice_chat')).toBe(false);

  await demo.control('refuse', { operation: 'app_info' });
  // The one retry is what gets past the refusal.
  const answer = dispatch(getAppInfo({ retry: 1 }));
  // On a busy machine the request before was given up before it left: then this one hangs first.
  await waitFor(() => expect(demo.isFaultWaiting()).toBe(false));
  // Lets go of any request that is still hanging, so that the answer can arrive.
  await demo.control('release', {});
  await answer;
  expect(isFeatureEnabled('voice_chat')).toBe(true);
});
