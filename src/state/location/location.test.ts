import { listCalls } from '@sandbox/outside_services/recorder';
import { Platform } from 'react-native';
import config, { buildSettings } from '@/core/config';
import { appStore } from '@/core/store';
import type { DevicePosition } from '@/platform/position';
import { pretend } from '@/platform/pretend';
import { enableFeatureFlag } from '@/state/debug';
import { getAppInfo } from '@/state/preference';
import { liveSession } from '@/test/live_session';
import * as location from '.';

const session = liveSession();
const { dispatch, getState } = appStore;

const DENVER = { latitude: 39.7, longitude: -105 };
const SEATTLE = { latitude: 47.6, longitude: -122.3 };
const SPOOFED = ['Location spoofing identified'];

/**
 * The position has to be in place before the dispatch, which may ask the device for it at once.
 * Without an interval getLocation falls back on 0, so the tests that leave it out get a new check.
 */
function locateAt(position: DevicePosition, validCachedLocationInterval?: number) {
  pretend({ position });
  return dispatch(location.getLocation({ validCachedLocationInterval }));
}

/**
 * The type is always "dfs", as judge answers "invalid" to any other before it looks at the
 * location.
 */
const statusFor = async (validDuration?: number) =>
  (await dispatch(location.isValidLocation({ type: 'dfs', validDuration }))).status;

// The services are pointed at the test server before each test, since some tests change these
// settings and do not put them back.
beforeEach(() => {
  const outside = `${config.app.base_api_url}/outside`;
  buildSettings.locationVerification = { url: `${outside}/location/verify`, key: 'test' };
  Object.assign(config.googlePlaces, { geocodeUrl: `${outside}/geocode/json`, key: 'test' });
});

// Takes back the pretended device, the mocked clock and the replaced platform, which would
// otherwise reach into the next test.
afterEach(() => {
  pretend();
  jest.restoreAllMocks();
});

// "denied" ends as pending, not as no: only "blocked" is taken for a final refusal.
it.each([
  ['granted', 'GRANTED', 'yes'],
  ['blocked', 'DENIED', 'no'],
  ['denied', 'UNKNOWN', 'pending'],
] as const)('reports a permission that is %s', async (status, permission, held) => {
  pretend({ permissions: { LOCATION: status } });
  expect(await dispatch(location.requestPermission())).toMatchObject({ permission });
  expect(getState().location.hasPermission).toBe(held);
});

// The app info comes first because the DFS selectors read their regions from it; without it they
// would find no region valid.
it('verifies a position for the signed-in user, and judges its region', async () => {
  await dispatch(getAppInfo());
  // No region is held yet, which gives "check" whatever the duration.
  expect(await statusFor(1000)).toBe('check');
  expect(await locateAt(DENVER)).toMatchObject({ ...DENVER, state: 'CO', postalCode: '80202' });
  expect(listCalls(session.world, 'location')[0].properties.userId).toBe(session.idOf('ada'));
  // The same fresh position gives two answers: within 60,000 ms Colorado is valid, but without a
  // duration judge stops at "pending" before it looks at age or region.
  expect([await statusFor(60_000), await statusFor()]).toEqual(['valid', 'pending']);
  expect(location.isUserLocationValidForDfs(getState())).toBe(true);
  expect(location.isCachedUserLocationLimitedForDfs(getState())).toBe(true);

  await locateAt(SEATTLE);
  // The check is fresh, but WA is not among the DFS states, so the answer is "pending" and not
  // "invalid".
  expect(await statusFor(60_000)).toBe('pending');
  expect(location.isCachedUserLocationValidForDfs(getState())).toBe(false);
});

// Reading the held location must not renew its time of check. The read at 40 seconds is served
// from the slice; had it moved the stamp, the location would be only 40 seconds old at the
// 80-second mark and would still count.
it('lets a location grow old, however often it is read from the slice', async () => {
  await locateAt(DENVER);
  const checkedAt = Date.now();
  const clock = jest.spyOn(Date, 'now').mockReturnValue(checkedAt + 40_000);
  expect(await locateAt(SEATTLE, 60_000)).toMatchObject({ state: 'CO', isFromCache: true });
  clock.mockReturnValue(checkedAt + 80_000);
  expect(await statusFor(60_000)).toBe('invalid');
  expect((await locateAt(SEATTLE, 60_000)).state).toBe('WA');
});

// The limit of 2000 on accuracy holds for iOS alone, so 2500 passes on Android. The last two rows
// differ in the vertical accuracy that decides: -1 meets the condition of at most -1, and 3 does
// not.
it.each([
  ['android', { mocked: true }, SPOOFED],
  ['android', { horizontalAccuracy: 2500 }, undefined],
  ['ios', { horizontalAccuracy: 2500 }, SPOOFED],
  ['ios', { horizontalAccuracy: 5, verticalAccuracy: -1, speed: -1 }, SPOOFED],
  ['ios', { horizontalAccuracy: 5, verticalAccuracy: 3, speed: 0 }, undefined],
] as const)('on %s takes %j for %j', async (system, fix, errors) => {
  jest.replaceProperty(Platform, 'OS', system);
  expect((await locateAt({ ...DENVER, ...fix })).errors).toEqual(errors);
});

it('keeps the old location after a proxy, spoofing or no position at all', async () => {
  await locateAt(DENVER);
  await session.control('proxy', { isOn: true });
  expect((await locateAt(SEATTLE)).errors).toEqual(['Proxy fraud identified']);
  // The proxy is still on, so this also pins the order in locate: spoofing is reported ahead of a
  // proxy.
  expect((await locateAt({ ...SEATTLE, mocked: true })).errors).toEqual(SPOOFED);
  pretend({ position: 'unavailable' });
  // Dispatched directly, since locateAt would put a position back in place. A device without a
  // position rejects, whereas spoofing and a proxy come back as errors.
  await expect(dispatch(location.getLocation())).rejects.toThrow();
  expect(getState().location.location?.state).toBe('CO');
});

it('has whoever tries the demo abroad be where he can play, unless a command says where', async () => {
  const abroad = [
    { latitude: 52.5, longitude: 13.4 },
    { latitude: 45.4, longitude: -75.7 },
    { latitude: -33.9, longitude: 151.2 },
    { latitude: 0, longitude: 0 },
  ];
  // None of these places is in the US, and all end up in Texas.
  for (const position of abroad) {
    expect(await locateAt(position)).toMatchObject({ state: 'TX', country: 'US' });
  }
  await session.control('place', { state: 'ENG', country: 'GB' });
  expect(await locateAt(DENVER)).toMatchObject({ state: 'ENG', country: 'GB' });
  // An empty command lifts the chosen place, after which the device's own position counts again.
  await session.control('place', {});
  expect(await locateAt(SEATTLE)).toMatchObject({ state: 'WA', country: 'US' });
});

it('asks the geocoder when the verification fails', async () => {
  buildSettings.locationVerification.key = '';
  expect(await locateAt(SEATTLE)).toMatchObject({ state: 'WA', country: 'US' });
  // With the geocoder out of reach too, geocode throws on the network error rather than reading an
  // empty answer, so the whole request rejects.
  config.googlePlaces.geocodeUrl = 'http://localhost:1';
  await expect(locateAt(DENVER)).rejects.toThrow('Network Error');
});

// The position is marked as mocked and would be refused if it were looked at; the null latitude
// shows that the fixed location was used instead.
it('puts a developer with the override in California, without asking the device', async () => {
  dispatch(enableFeatureFlag('squad_location_override', true));
  const found = await locateAt({ ...SEATTLE, mocked: true });
  // Switched off before the expectation, so that a failing test does not leave the override on.
  dispatch(enableFeatureFlag('squad_location_override', false));
  expect(found).toMatchObject({ latitude: null, state: 'CA', country: 'US' });
});

it('falls back on the region of the public address', async () => {
  await session.control('app_info', {
    dfs_regions: { US: ['NJ'] },
    daily_draft_regions: { US: ['NY'], CA: ['ON'] },
  });
  // The command changes only the server's answer; the store learns of the new regions by loading
  // the app info again.
  await dispatch(getAppInfo());
  expect(location.getCachedUserLocation(getState())).toEqual({ state: null, country: null });
  expect(location.getDfsOrDailyDraftCountryRegionMap(getState())).toEqual({
    US: { NJ: true, NY: true },
    CA: { ON: true },
  });

  dispatch(location.setProxiedLocation('NJ_US'));
  expect(location.isCachedUserLocationValidForDfs(getState())).toBe(true);
  // The public address satisfies the cached selector, but this one looks at the device's position
  // alone, and none is held.
  expect(location.isUserLocationValidForDfs(getState())).toBe(false);
  expect(location.isUserInRegionState(getState(), ['NJ', 'NY'])).toBe(true);
  // The region code still matches, so only the country can make the answer false.
  dispatch(location.setProxiedLocation('NJ_MX'));
  expect(location.isUserInRegionState(getState(), ['NJ', 'NY'])).toBe(false);
});
