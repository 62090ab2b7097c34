/*
 * Sends one suggestion request through the client to a local recording server to see which headers
 * leave the app, then checks without any network how a place's components become a street line.
 */
import '@/test/browser_network';
import config from '@/core/config';
import { startRecordingServer } from '@/test/recording_server';
import { setApiHooks } from '.';
import { parseAddress, suggestAddresses } from './places';

it('tells the service nothing of the session, wherever it lives', async () => {
  const server = await startRecordingServer();
  jest.replaceProperty(config, 'googlePlaces', {
    ...config.googlePlaces,
    placesUrl: server.url,
    key: 'key',
  });
  // With both hooks filled, a client that identified itself would send these values; left unset,
  // the headers would be missing in any case.
  setApiHooks({ getToken: () => 'session-token', getDeviceId: () => 'device-1' });
  server.answer(() => ({ body: { status: 'OK', predictions: [] } }));
  expect(await suggestAddresses('12 Main')).toEqual([]);
  const { authorization, 'x-device-id': device } = server.requests[0].headers;
  expect([authorization, device]).toEqual([undefined, undefined]);
  await server.close();
});

// In the third row, cutting "5th Ave" from "12 5th Avenue" leaves "12 nue", so 12 becomes the
// house number. The last row has no route, so its typed 12 is dropped.
test.each([
  [{ premise: 'The Tower', street_number: '1', route: 'Main St' }, '', 'The Tower'],
  [{ street_number: '7', route: 'Main St' }, '12 Main St', '7 Main St'],
  [{ route: '5th Ave' }, '12 5th Avenue, New York, NY 10011', '12 5th Ave'],
  [{ route: '5th Ave' }, '5th Avenue, New York, NY 10011', '5th Ave'],
  [{ route: 'Route 66' }, 'Route 66, Tulsa', 'Route 66'],
  [{ locality: 'Austin' }, '12 Austin', ''],
])('%j, suggested as "%s", has the street line "%s"', (parts, description, line) => {
  const components = Object.entries(parts).map(([type, name]) => ({
    types: [type],
    short_name: `${name}`,
  }));
  expect(parseAddress(components, description).address).toBe(line);
});
