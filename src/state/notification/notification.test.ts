/*
 * Drives the app's store against a sandbox server and a pretended push device, and compares three
 * places: the store, the account on the server and the device. The tests cover the permission
 * prompt, the push token's life from registration to sign-out, the icon's badge, and the notices
 * and unread counts that league messages cause. They share one store and one session object.
 */
import { setCounters } from '@sandbox/accounts/own_record';
import { accountOf } from '@sandbox/accounts/people';
import { waitFor } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import * as deviceInfo from '@/platform/device_info';
import { pretend } from '@/platform/pretend';
import { type PushPermission, pushMessaging } from '@/platform/push';
import { pushDevice } from '@/platform/push/services.web';
import { logout } from '@/state/auth';
import { onMessageReceivedInLeague } from '@/state/league';
import { findLeague } from '@/test/demo_session';
import { liveSession } from '@/test/live_session';
import {
  checkPermissions,
  clearBadgeCount,
  getNumberOfUnreadLeagues,
  getUnreadLeagueData,
  registerForPushNotifications,
  syncBadgeCount,
  syncPushToken,
} from '.';

const { dispatch, getState } = appStore;
const demo = liveSession();
/**
 * Looked up anew at each call, so that an assertion sees the account as the step before left it.
 */
const getAccount = () => accountOf(demo.world, demo.person('ada'));
const register = () => dispatch(syncPushToken({ hasPermission: true, token: 'device-token' }));

it('asks for permission only where the system lets it', async () => {
  // The third value is what the user would answer if asked. On iOS a status of 'denied' is final,
  // so the waiting 'authorized' is never used and registration fails; 'provisional' already counts
  // as permitted, so the waiting 'denied' does no harm.
  const cases: ['android' | 'ios', PushPermission, answer: PushPermission, success: boolean][] = [
    ['android', 'not_determined', 'denied', false],
    ['android', 'denied', 'authorized', true],
    ['ios', 'denied', 'authorized', false],
    ['ios', 'provisional', 'denied', true],
  ];
  const platform = jest.spyOn(deviceInfo, 'getPlatformName');
  for (const [name, status, answer, success] of cases) {
    platform.mockReturnValue(name);
    await pushDevice.setPermission(status);
    pretend({ pushAnswer: answer });
    expect(await dispatch(registerForPushNotifications())).toMatchObject({ success });
    // Reads the device's permission again without asking, so a granted prompt must have changed
    // the device and not just the returned action.
    expect(await dispatch(checkPermissions())).toEqual({ alert: Number(success) });
  }
  // The later tests send the platform's name with the token, so the spy must not outlive this one.
  platform.mockRestore();
});

it('registers the device, and withdraws it and its badge at sign-out', async () => {
  // A refused call must set the error and leave fbToken null; the same call repeated must then
  // clear the error and store the token.
  await demo.control('refuse', { operation: 'sync_push_token' });
  await register();
  expect(getState().notification).toMatchObject({ errorSyncToken: true, fbToken: null });

  await register();
  // Without setLocal the icon changes only after the server has answered.
  await dispatch(syncBadgeCount(3));
  expect(getState().notification).toMatchObject({ errorSyncToken: null, fbToken: 'device-token' });
  expect([getAccount().pushTokens.size, pushDevice.badgeCount]).toEqual([1, 3]);

  await dispatch(logout());
  expect([getAccount().pushTokens.size, pushDevice.badgeCount]).toEqual([0, 0]);
  expect(getState().notification.fbToken).toBeNull();
});

it('signs out although the withdrawal is never answered, and gives the next user another token', async () => {
  await register();
  const token = await pushMessaging.getToken();
  // The withdrawal gets no answer, so logout must finish without it, and no failure may be written
  // into the state that the next user starts with.
  await demo.control('hang', { operation: 'sync_push_token' });
  await dispatch(logout());
  expect(getState().auth.token).toBeUndefined();
  expect(getState().notification).toMatchObject({ errorSyncToken: null, fbToken: null });
  // The server may still hold the old token for the former user; a new one keeps that user's
  // pushes from reaching the next.
  expect(await pushMessaging.getToken()).not.toBe(token);
});

it('keeps the badge in step with the counters that are worth it', async () => {
  await demo.followOwnTopic();
  // Waits because a counter change first travels over the user's topic, and then the badge makes
  // its own trip to the server; the icon and the server's record must both arrive at the number.
  const expectBadge = (count: number) =>
    waitFor(() => expect([pushDevice.badgeCount, getAccount().badgeCount]).toEqual([count, count]));
  await dispatch(clearBadgeCount(['']));

  setCounters(demo.world, demo.person('ada'), { unread_dms: 2, kyc_promo_1: 5 });
  // The badge becomes 2 + 1 = 3: kyc_promo_1 and league_requests begin with names from the quiet
  // list and add nothing.
  setCounters(demo.world, demo.person('ada'), { friend_requests: 1, league_requests: 4 });
  await expectBadge(3);

  // Removes the 2 of unread_dms and leaves the 1 of friend_requests. The name 'kyc_promo' also
  // clears kyc_promo_1, while league_requests keeps its 4.
  await dispatch(clearBadgeCount(['unread_dms', 'kyc_promo']));
  await expectBadge(1);
  expect(getState().auth.user?.notifications).toMatchObject({ kyc_promo_1: 0, league_requests: 4 });
});

it('makes a notice of other people’s messages, and counts their league as unread', () => {
  const { league_id: leagueId, name } = findLeague('Hardwood Social');
  const receive = (author: string, messageId: string) =>
    dispatch(
      onMessageReceivedInLeague(leagueId, {
        message_id: messageId,
        author_id: demo.idOf(author),
        author_display_name: author,
        text: 'Well done, <@7>',
        text_map: { '@7': { type: 'mention', data: { display_name: 'carla' } } },
      }),
    );

  // The user's own message must make no notice.
  receive('ada', '9000000000000000001');
  expect(getState().notification.inApp.message).toBe('');

  // The two ids differ only in their 19th digit, which a JavaScript number would round away, so
  // they have to stay strings.
  receive('ben', '9000000000000000002');
  expect(getState().notification.inApp).toMatchObject({
    title: name,
    message: '@ben: Well done, @carla',
    navigationData: { screen: 'LeagueScreen', params: { leagueId } },
  });
  // Called without a state, it reads the app's store itself.
  const unread = getUnreadLeagueData();
  expect(unread[leagueId]).toMatchObject({ messageId: '9000000000000000002' });
  expect(getNumberOfUnreadLeagues(getState())).toBe(Object.keys(unread).length);
});
