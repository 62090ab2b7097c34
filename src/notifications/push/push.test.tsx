/*
 * Follows pushes from arrival to tray, chat cache, link and server, using the sandbox's world and
 * a pretended device. Most checks call one function directly and read what the device's tray or
 * the store then holds; the last two render the components that listen. The tests share one
 * session and one device, and those that need exact delays switch to fake timers and back to real
 * ones at their end.
 */
import { accountOf } from '@sandbox/accounts/people';
import { postMessage } from '@sandbox/chat/post';
import { act, render, waitFor } from '@testing-library/react-native';
import { messageStream } from '@/core/message_bus';
import { mainSocket } from '@/core/realtime';
import { appStore } from '@/core/store';
import * as navigation from '@/navigation/navigation_service';
import * as links from '@/platform/links';
import { pretend } from '@/platform/pretend';
import { type PushNotification, pushMessaging } from '@/platform/push';
import { pushDevice } from '@/platform/push/services.web';
import { logout } from '@/state/auth';
import { CHAT_KEY, getMessages, SyncStorage } from '@/state/comment';
import { setAppState } from '@/state/native_ui';
import { findLeague } from '@/test/demo_session';
import { liveSession } from '@/test/live_session';
import { passTime } from '@/test/time';
import { wrapper } from '@/test/wrapper';
import { extractAndCacheComment } from './carried_comment';
import { displayNotification, shouldDisplayInApp } from './display';
import { initialize } from './initialize';
import { NotificationManager } from './notification_manager';
import { normalizeNotificationData } from './payload';
import { PushTokenSyncHandler, sendToken } from './token_sync';

// As Android, so that the channel, group and subtitle are worked out, and the background handler
// shows pushes itself.
jest.mock('@/platform/device_info', () => ({
  ...jest.requireActual('@/platform/device_info'),
  getPlatformName: () => 'android',
}));

const session = liveSession();
const { dispatch } = appStore;

/**
 * The fields are spread last and can replace any default, even the JSON text: `{ data: '{"dm_id":'
 * }` makes a push with a broken subject.
 */
const push = (fields: Record<string, string>, subject: object = {}): PushNotification => ({
  data: { title: 'ben', body: 'Hello', data: JSON.stringify(subject), ...fields },
});

// Creates the channels and sets the background handler. Without a channel to find, the first row
// below would fall back to Default.
beforeAll(initialize);

// The group is the first id present in the order conversation, league, topic, draft, so league 2
// with topic 3 gives group 2. The subtitle prefers a league's name to a conversation's title, and
// both to the general words.
it.each([
  [{ android_sound: 'push.mp3' }, {}, { channelId: 'Breaking News', groupId: undefined }],
  [{ android_sound: 'alert' }, { draft_id: '4' }, { channelId: 'Default', groupId: '4' }],
  [{}, { league_id: '2', topic_id: '3' }, { subtitle: 'League', groupId: '2' }],
  [{}, { dm_id: '1', league_id: '2' }, { subtitle: 'DM', groupId: '1' }],
  [{}, { league_name: 'Club', dm_title: 'Trade talk' }, { subtitle: 'Club' }],
  [{}, { league_name: { not: 'a text' } }, { subtitle: undefined }],
  [{ type: 'league' }, { message: { parent_id: '2' } }, { collapseKey: 'chat 2' }],
  [{ type: 'mention' }, { message: { parent_id: '2' } }, { collapseKey: undefined }],
  [{ type: 'league' }, { league_id: '2', transaction_id: '8' }, { collapseKey: undefined }],
  [{ data: '{"dm_id":' }, {}, { body: 'Hello', groupId: undefined }],
])('shows a push with %j about %j as %j', async (fields, subject, shown) => {
  await displayNotification(push(fields, subject));
  expect(pushDevice.tray.at(-1)).toMatchObject(shown);
});

it('keeps one summary for a group, with the newest text, and nothing after a sign-out', async () => {
  for (const body of ['One', 'Two']) await displayNotification(push({ body }, { dm_id: '1' }));
  await displayNotification(push({ title: '' }));
  // The first push left a summary and One. The second replaced that summary, as both have the id
  // 1, and added Two. The push without a title added nothing.
  expect(pushDevice.tray.map(({ body, isGroupSummary }) => [body, !!isGroupSummary])).toEqual([
    ['One', false],
    ['Two', true],
    ['Two', false],
  ]);
  await dispatch(logout());
  expect(pushDevice.tray).toEqual([]);
});

it("shows in the background, and counts in the badge, only the user's own", async () => {
  // Only Ada's may count: had either of the others been let through, the tray would hold more than
  // one. These pushes have no group, so hers adds one entry and no summary.
  pushDevice.deliver(push({ target_user_id: session.idOf('ben'), badge_count: '9' }), false);
  pushDevice.deliver(push({ badge_count: '9' }), false);
  pushDevice.deliver(push({ target_user_id: session.idOf('ada'), badge_count: '7' }), false);
  await waitFor(() => expect([pushDevice.tray.length, pushDevice.badgeCount]).toEqual([1, 7]));
});

it('hides only the pushes about the draft that is on screen', () => {
  const board = { routeName: 'DraftboardScreen', params: { draftId: '4' } };
  jest.spyOn(navigation, 'getCurrentMainRouteData').mockReturnValue(board);
  const isShown = (type: string, draft_id: string) =>
    shouldDisplayInApp(push({ type }, { draft_id }));
  // The second is about another draft. The third is about the open one, but a mention is never
  // held back.
  expect([isShown('draft', '4'), isShown('draft', '5'), isShown('mention', '4')]).toEqual([
    false,
    true,
    true,
  ]);
});

// The first does not parse, and null throws when its fields are read. The list and the number do
// parse, but are not plain objects.
it.each(['{"league_id":', 'null', '[]', '7'])(
  'gives the payload %s no type to route by',
  (data) => {
    const { payload } = normalizeNotificationData(push({ type: 'request', data })).notification;
    expect(payload.additionalData).toEqual({ data: {} });
  },
);

it("caches the message in a chat's push only where it leaves no gap", async () => {
  const id = findLeague('Sunday Supper Club').league_id;
  // The chat's messages must be loaded first, since a push is never cached for a chat that has no
  // cache yet.
  await Promise.all([sendToken('phone'), dispatch(getMessages(id)), session.followOwnTopic()]);
  const pushes: PushNotification[] = [];
  const channel = mainSocket.openChannel(`user:${session.idOf('ada')}`);
  channel.on('push', (sent) => pushes.push(sent));
  channel.join();
  session.leaveAtEnd(channel.leave);
  for (const text of ['You & me', 'Again']) {
    postMessage(session.world, { type: 'league', id }, { author: session.person('ben'), text });
  }
  await waitFor(() => expect(pushes.map(({ data }) => data.body)).toEqual(['You & me', 'Again']));

  jest.useFakeTimers();
  const newestAfter = async (message: PushNotification) => {
    // In the active state there is no closing wait, which would never end while the fake clock
    // stands still.
    await extractAndCacheComment(message, 'active');
    // The message is dispatched from a timer, so the clock must move before the cache is read.
    passTime(1);
    const { ids, comments } = SyncStorage.get(CHAT_KEY(id));
    return comments[ids.at(-1)!].text;
  };
  // The second push names the first message as a previous one, so it is refused until that has
  // been cached, and accepted on the next try.
  expect(await newestAfter(pushes[1])).not.toBe('Again');
  expect(await newestAfter(pushes[0])).toBe('You &amp; me');
  expect(await newestAfter(pushes[1])).toBe('Again');
  jest.useRealTimers();
});

it('opens the first link after a while and the next at once, and routes only the others', async () => {
  jest.useFakeTimers();
  const openOwnLink = jest.spyOn(links, 'openOwnLink').mockImplementation();
  const posted = jest.fn();
  const bus = messageStream.filter(({ type }) => type === 'background_notification');
  const subscription = bus.subscribe(posted);
  const linked = push({ ab_uri: 'vevoreruza://picks' });
  // Set before rendering, because the component asks on mounting what opened the app.
  pretend({ openedBy: linked });
  const view = render(<NotificationManager />);
  await act(() => jest.advanceTimersByTimeAsync(2900));
  expect(openOwnLink).not.toHaveBeenCalled();
  // Completes the 3000 ms that the first link waits. The two presses then go without that delay:
  // the linked one makes the second call, and the plain one is posted to the stream.
  passTime(100);
  pushDevice.press({ id: 'linked', ...linked });
  pushDevice.press({ id: 'plain', ...push({ type: 'dm' }) });
  passTime(1);
  expect([openOwnLink.mock.calls.length, posted.mock.calls.length]).toEqual([2, 1]);
  view.unmount();
  subscription.dispose();
  jest.useRealTimers();
});

it('gives the server the token once push is permitted, and again when it has changed', async () => {
  const tokens = () => [...accountOf(session.world, session.person('ada')).pushTokens.keys()];
  const getToken = jest.spyOn(pushMessaging, 'getToken').mockResolvedValue('first');
  // Each state gets its own act, so effects of going to the background run before the return.
  async function leaveAndReturn() {
    for (const state of ['background', 'active'])
      await act(async () => dispatch(setAppState(state)));
  }
  await pushDevice.setPermission('denied');
  const view = render(<PushTokenSyncHandler />, { wrapper });
  await leaveAndReturn();
  expect(getToken).not.toHaveBeenCalled();

  // Provisional permission is enough for the token to be fetched and sent.
  await pushDevice.setPermission('provisional');
  await leaveAndReturn();
  await waitFor(() => expect(tokens()).toEqual(['first']));
  getToken.mockResolvedValue('second');
  await leaveAndReturn();
  // Asks only that the new token has arrived, and says nothing about whether the old one is still
  // there.
  await waitFor(() => expect(tokens()).toContain('second'));
  view.unmount();
});
