import { waitFor } from '@testing-library/react-native';
import config, { buildSettings } from '@/core/config';
import { appStore } from '@/core/store';
import { pretend } from '@/platform/pretend';
import { keyValueStorage } from '@/platform/storage';
import { findProxiedLocation, getIsLocationBlocked } from '@/state/dfs';
import { setProxiedLocation } from '@/state/location';
import { getAppInfo } from '@/state/preference';
import { updateResponsibleGamingLimit } from '@/state/responsible_gaming';
import { liveSession } from '@/test/live_session';
import { recordBus } from '@/test/record_bus';
import { type PaymentRoad, preparePayment } from './prepare_payment';

const session = liveSession();
const { lastPosted, postedAs } = recordBus();
const { dispatch, getState } = appStore;

const DENVER = { latitude: 39.7, longitude: -105 };
const SEATTLE = { latitude: 47.6, longitude: -122.3 };

const prepare = (road: PaymentRoad, amount = 50) => dispatch(preparePayment(road, amount));

async function answer(title: string, button: number) {
  await waitFor(() => expect(lastPosted('alert')?.title).toBe(title));
  lastPosted('alert')!.resolve(button);
}

beforeEach(async () => {
  const outside = `${config.app.base_api_url}/outside`;
  buildSettings.locationVerification = { url: `${outside}/location/verify`, key: 'test' };
  // One service is down, one network asks for a sign-in first.
  buildSettings.addressEchoes = [
    'http://localhost:1',
    `${outside}/store`,
    `${outside}/address/text`,
  ];
  const geolocateUrl = `${outside}/geolocate`;
  Object.assign(config.googlePlaces, {
    geolocateUrl,
    geocodeUrl: `${outside}/geocode/json`,
    key: 'test',
  });
  pretend({ permissions: { LOCATION: 'granted' }, position: DENVER });
  await dispatch(getAppInfo());
  await session.followOwnTopic();
});

afterEach(() => pretend());

it('gives the place and the address with which money may move', async () => {
  const location = { region: 'CO', country: 'US', ...DENVER };
  expect(await prepare('deposit')).toEqual({ location, clientIp: '203.0.113.7' });
  expect(postedAs('alert')).toEqual([]);
});

it('stops at the first gate that is closed, and says why where the screen does not', async () => {
  pretend({ permissions: { LOCATION: 'denied' } });
  expect((await prepare('deposit')).error).toBeUndefined();
  pretend({ permissions: { LOCATION: 'blocked' } });
  expect((await prepare('deposit')).error).toBe('Please grant location permission to proceed');
  expect((await prepare('withdrawal')).error).toBe('Please grant location permission to proceed');
  pretend({ permissions: { LOCATION: 'granted' }, position: { ...DENVER, mocked: true } });
  expect((await prepare('withdrawal')).error).toBe('Location spoofing identified');
  pretend({ position: 'unavailable' });
  expect(await prepare('entry')).toMatchObject({ gate: 'position', error: expect.any(String) });
});

it('takes deposits only where there is something to play, and pays out everywhere', async () => {
  pretend({ position: SEATTLE });
  const deposit = prepare('deposit');
  await answer('Warning', 0);
  expect(lastPosted('alert')?.message).toContain('Washington, and Wyoming');
  expect(await deposit).toEqual({});
  expect((await prepare('withdrawal')).location?.region).toBe('WA');

  await session.control('place', { state: 'ENG', country: 'GB' });
  const abroad = prepare('deposit');
  await waitFor(() => expect(postedAs('alert')).toHaveLength(2));
  expect(lastPosted('alert')?.message).not.toContain('state');
  lastPosted('alert')!.resolve(0);
  expect(await abroad).toEqual({});
});

it('holds a deposit to the limits of its user before it asks for anything else', async () => {
  pretend({ permissions: { LOCATION: 'blocked' } });
  await dispatch(updateResponsibleGamingLimit('limit_deposit_alert', 'monthly', 400));
  await dispatch(updateResponsibleGamingLimit('limit_deposit_block', 'monthly', 1500));
  await waitFor(() => expect(getState().auth.user?.metadata?.limit_deposit_block).toBeDefined());

  const blocked = prepare('deposit', 2000);
  await answer('Deposit Limit Reached', 0);
  expect(lastPosted('alert')?.message).toMatch(/monthly deposit limit of \$1,500\.$/);
  expect(await blocked).toEqual({});

  const thoughtBetter = prepare('deposit', 900);
  await answer('Deposit Alert', 0);
  expect(await thoughtBetter).toEqual({});
  const wentOn = prepare('deposit', 900);
  await waitFor(() => expect(postedAs('alert')).toHaveLength(3));
  lastPosted('alert')!.resolve(1);
  expect(await wentOn).toMatchObject({ gate: 'permission' });

  await session.control('refuse', { operation: 'check_responsible_gaming_limits' });
  expect(await prepare('deposit', 10)).toMatchObject({ error: expect.any(String) });
});

it('finds out once where the network is', async () => {
  await keyValueStorage.removeItem('setSquadEligibility');
  dispatch(setProxiedLocation(''));
  expect(getIsLocationBlocked(getState())).toBe(true);
  await dispatch(findProxiedLocation());
  expect(getState().location.proxiedLocation).toBe('CA_US');
  expect(getIsLocationBlocked(getState())).toBe(false);

  dispatch(setProxiedLocation(''));
  config.googlePlaces.geolocateUrl = 'http://localhost:1';
  await dispatch(findProxiedLocation());
  expect(getState().location.proxiedLocation).toBe('CA_US');
});
