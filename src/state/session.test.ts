/*
 * Runs sign-in, start-up and sign-out against a demo server with one store and one key-value
 * storage, to show that nothing of an account passes to the next. These are shared by the whole
 * run, so before each test the server address is put back and the session ended. Several tests set
 * the sign-out against unfinished work: loads on their way, a storage read held back, a live
 * topic.
 */
import { waitFor } from '@testing-library/react-native';
import { ApiClient } from '@/core/api';
import config from '@/core/config';
import { mainSocket } from '@/core/realtime';
import { appStore } from '@/core/store';
import * as crashReports from '@/platform/crash_reports';
import { keyValueStorage } from '@/platform/storage';
import { type DemoSandbox, startDemoSandbox } from '@/test/demo_session';
import { mute } from './audio';
import { login, logout } from './auth';
import { initializeApp, type StartUpData, syncMyLeaguesCache } from './bootstrap';
import { connectApiToSession } from './connect_api';
import { apiError401 } from './error';
import { getUsersInLeague } from './league';
import { setSharedNavLeagueId } from './shared_nav_params';
import { setDevMode } from './ui';

const { dispatch, getState } = appStore;
/**
 * Nothing is expected to listen on this port, so requests fail at once with a network error.
 */
const NOWHERE = 'http://localhost:1';

let demo: DemoSandbox;

beforeAll(async () => {
  demo = await startDemoSandbox();
  connectApiToSession();
});

beforeEach(async () => {
  // One test points this at an address that does not answer, and the config outlives it.
  config.app.base_api_url = demo.sandbox.urls.api;
  await dispatch(logout());
});

afterAll(() => demo.stop());

const signInAsAda = () => dispatch(login('ada', 'touchdown1'));
const signInAsBen = () => dispatch(login('ben', 'touchdown2'));

/**
 * Puts keys and values into one string, so that a test can search for an id or a token without
 * knowing under which key it might stand.
 */
async function readStorage(): Promise<string> {
  const entries = await keyValueStorage.multiGet(await keyValueStorage.getAllKeys());
  return JSON.stringify(entries);
}

it('signs in, and keeps the token in one place', async () => {
  expect(await signInAsAda()).toMatchObject({ type: 'auth/LOGIN_COMPLETED' });
  const { token, user } = getState().auth;
  expect(token).toBeTruthy();
  expect(user).toMatchObject({ display_name: 'ada' });
  expect(JSON.stringify(user)).not.toContain(token);
  // Together with the check of the user, this leaves the auth slice's `token` as the place to find
  // it.
  expect(await readStorage()).not.toContain(token);
});

it('refuses a wrong password with a reason, and leaves the session as it is', async () => {
  const action = await dispatch(login('ada', 'fumble'));
  expect(action).toMatchObject({ type: 'auth/LOGIN_ERROR', errors: [expect.any(String)] });
  expect(getState().auth.token).toBeUndefined();
});

it('loads at start, and from its own copy while the server is out of reach', async () => {
  await signInAsAda();
  const onLoaded = jest.fn<void, [StartUpData]>();
  await dispatch(initializeApp(false, undefined, undefined, onLoaded));

  expect(onLoaded.mock.calls[0][0].user).toMatchObject({ display_name: 'ada', metadata: {} });
  const loaded = getState();
  expect(loaded.sportInfo.nfl.season).toBeTruthy();
  expect(loaded.preference.appInfo).toBeTruthy();
  expect(loaded.league.sortedActiveLeagues).not.toHaveLength(0);
  expect(loaded.bootstrap).toEqual({ loading: false, initialized: true, error: false });
  expect(await readStorage()).not.toContain(loaded.auth.user?.email);

  config.app.base_api_url = NOWHERE;
  const onCached = jest.fn<void, [StartUpData]>();
  // The same `onLoaded` is passed again, so its count of one further down proves that the failed
  // start did not report fresh data. The copy on the device goes to `onCached` instead.
  const action = await dispatch(initializeApp(false, undefined, onCached, onLoaded));

  expect(action).toMatchObject({
    type: 'bootstrap/INITIALIZE_APP_ERROR',
    errors: ['Network Error'],
  });
  expect(onLoaded).toHaveBeenCalledTimes(1);
  expect(onCached.mock.calls[0][0].leagues).toHaveLength(loaded.league.leagues.length);
  // A failed request still counts as initialized here, since the copy was enough to start with.
  expect(getState().bootstrap.initialized).toBe(true);
  expect(getState().league.sortedActiveLeagues).toEqual(loaded.league.sortedActiveLeagues);
});

it('leaves nothing of one account for the next', async () => {
  await signInAsAda();
  await dispatch(initializeApp());
  const adaId = getState().auth.user?.user_id;
  // Without this, the same search after the sign-out could pass merely because the id was never
  // written.
  expect(await readStorage()).toContain(adaId);

  await dispatch(logout());
  expect(await readStorage()).not.toContain(adaId);
  expect(getState()).toMatchObject({ sportInfo: {}, league: { leagues: [], leaguesMap: {} } });

  await signInAsBen();
  await dispatch(initializeApp());
  expect(getState().auth.user).toMatchObject({ display_name: 'ben' });
  // This looks for the key of Ada's start-up copy, a narrower search than the one made straight
  // after her sign-out.
  expect(await readStorage()).not.toContain(`start_up_data_${adaId}`);
});

it('empties the account’s slices and the query cache at sign-out, and keeps the device’s', async () => {
  await signInAsAda();
  await dispatch(initializeApp());
  const [leagueId] = getState().league.leagues;
  await dispatch(getUsersInLeague(leagueId));
  await dispatch(setSharedNavLeagueId(leagueId));
  await dispatch(mute(true));
  dispatch(setDevMode(true));
  dispatch({
    type: 'notification/NOTIFICATION_ON_OPENED',
    data: { additionalData: { type: 'topic_push' } },
  });
  // A function, because the cache has to be read afresh after the sign-out.
  const getCached = () => ApiClient.Client.getQueryCache().getAll();
  expect(getCached()).not.toEqual([]);

  await dispatch(logout());
  expect(getCached()).toEqual([]);
  // The id was put into the shared navigation as well as the leagues, so searching the whole state
  // catches a slice that was not emptied.
  expect(JSON.stringify(getState())).not.toContain(leagueId);
  expect(getState()).toMatchObject({
    audio: { enabled: false },
    ui: { devMode: true, isOpenFromPush: false },
  });
});

it('reports no fault in the name of whoever has signed out', async () => {
  const address = 'https://key@crashes.example/1';
  crashReports.start({ address, release: '', dist: '', tracesSampleRate: 0 });
  crashReports.setUser({ id: '1', username: 'ada' });
  await dispatch(logout());
  // The spy is set after the sign-out, so that the request it catches is the crash report's and
  // not one of the sign-out's own.
  const send = jest.spyOn(globalThis, 'fetch').mockResolvedValueOnce(new Response());
  crashReports.captureException(new Error('broken'));
  // The report's body is made of lines of JSON, and the third holds the event with its user.
  expect(JSON.parse(String(send.mock.lastCall?.[1]?.body).split('\n')[2]).user).toBeNull();
  // Starting again without an address keeps the made-up one from serving later tests.
  crashReports.start({ release: '', dist: '', tracesSampleRate: 0 });
  send.mockRestore();
});

it('takes a start-up answer of nothing but nulls for a failure, not for an empty account', async () => {
  await signInAsAda();
  const nulls = JSON.stringify({ data: { p0: null, p1: null } });
  // Just the next request gets this answer; later ones reach the demo server again.
  const send = jest.spyOn(globalThis, 'fetch').mockResolvedValueOnce(new Response(nulls));
  expect(await dispatch(initializeApp())).toMatchObject({ type: 'bootstrap/INITIALIZE_APP_ERROR' });
  expect(getState().bootstrap.initialized).toBe(false);
  send.mockRestore();
});

it('clears away what a lost session left behind before somebody else comes in', async () => {
  await signInAsAda();
  await dispatch(initializeApp());
  const adaId = getState().auth.user?.user_id;

  // No sign-out comes between. This is the case in which `beginSession` finds another user's id on
  // the device and ends that session first.
  await signInAsBen();

  expect(getState().league.leagues).toEqual([]);
  expect(await readStorage()).not.toContain(adaId);
});

it('takes up no answer that arrives after the sign-out', async () => {
  await signInAsAda();
  // Neither load is awaited, so both are still under way when the sign-out begins. They settle
  // with error actions instead of rejecting, which lets `Promise.all` collect them.
  const loads = [dispatch(initializeApp()), dispatch(syncMyLeaguesCache())];
  await dispatch(logout());
  expect(await Promise.all(loads)).toMatchObject([
    { type: 'bootstrap/INITIALIZE_APP_ERROR' },
    { type: 'bootstrap/SYNC_MY_LEAGUES_ERROR' },
  ]);
  expect(getState().league.leagues).toEqual([]);
});

it('takes up no answer either that had come in but was waiting for the device', async () => {
  await signInAsAda();
  const adaId = getState().auth.user?.user_id;
  let finishReading = () => {};
  // The executor runs at once, so `finishReading` is already the real one when the test calls it.
  const reading = new Promise<null>((resolve) => {
    finishReading = () => resolve(null);
  });
  // Set after the sign-in, so that the read held back is the next one, made by the start-up.
  jest.spyOn(keyValueStorage, 'getItem').mockReturnValueOnce(reading);
  // A spy without a mocked result lets requests through and records their promises.
  const send = jest.spyOn(globalThis, 'fetch');

  const load = dispatch(initializeApp(false, undefined, jest.fn()));
  // Waits until the answer has come in completely. Reading a clone leaves the original's body for
  // the app, as a body can be read once.
  await (await send.mock.results[0].value).clone().text();
  // The sign-out begins before the read is let go, so the load goes on in a session that is
  // ending.
  const signOut = dispatch(logout());
  finishReading();
  await Promise.all([load, signOut]);

  expect(getState().league.leagues).toEqual([]);
  expect(await readStorage()).not.toContain(adaId);
});

it('hears nothing more of the account’s topics after the sign-out', async () => {
  await signInAsAda();
  const topic = `user:${getState().auth.user?.user_id}`;
  const listen = (event: string, onEvent: () => void) => {
    const channel = mainSocket.openChannel(topic);
    channel.on(event, onEvent);
    channel.join();
  };
  const overheard = jest.fn();
  listen('league_joined', overheard);
  // A join is answered with "phx_reply". Waiting for it makes sure that the topic is live;
  // otherwise the silence later would prove nothing.
  await new Promise<void>((joined) => listen('phx_reply', joined));

  await dispatch(logout());
  await signInAsBen();
  demo.sandbox.world.publish(topic, 'league_joined', {});
  // A whole start-up gives a stray event time to arrive before the check.
  await dispatch(initializeApp());
  expect(overheard).not.toHaveBeenCalled();
});

describe('a refused token', () => {
  // Hands a 401 answer straight to the error handling, with no request behind it.
  const refusal = (data: object) =>
    apiError401({ status: 401, statusText: 'Unauthorized', headers: {}, data });

  it('is replaced by the one that the refusal brings', async () => {
    await signInAsAda();
    await dispatch(refusal({ token: 'new-token' }));
    expect(getState().auth).toMatchObject({ token: 'new-token', user: { display_name: 'ada' } });
  });

  it('ends the session like a sign-out when there is no other', async () => {
    await signInAsAda();
    await dispatch(initializeApp());
    const adaId = getState().auth.user?.user_id;
    // Taken up as a replacement like the one in the test above, but the server does not know it
    // and refuses the start-up that follows.
    await dispatch(refusal({ token: 'forged' }));

    await dispatch(initializeApp(true));
    // The clearing may still be running when the start-up has settled, hence the wait.
    await waitFor(async () => expect(await readStorage()).not.toContain(adaId));

    expect(getState().auth).toEqual({});
    await waitFor(() => expect(getState().error.hasSessionEnded).toBe(true));
    await signInAsAda();
    expect(getState().error.hasSessionEnded).toBe(false);
    expect(getState().league.leagues).toEqual([]);
  });

  it('never brings a session back', async () => {
    // The session was ended before the test, so there is no user whom this token could belong to.
    await dispatch(refusal({ token: 'late-token' }));
    expect(getState().auth.token).toBeUndefined();
  });
});
