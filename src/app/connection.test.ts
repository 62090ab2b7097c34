import { getBaseApiUrl, LegacyRequestClient } from '@/core/api';
import * as network from '@/platform/network';
import { connection } from './connection';

afterEach(() => jest.useRealTimers());

it('counts a question without any answer as offline, and asks once for all who doubt', async () => {
  jest.useFakeTimers();
  const ask = jest.spyOn(globalThis, 'fetch').mockReturnValue(new Promise(() => undefined));
  for (let doubt = 0; doubt < 20; doubt += 1) connection.suspect();
  expect(ask).toHaveBeenCalledTimes(1);
  await jest.advanceTimersByTimeAsync(6_000);
  expect(connection.isOnline()).toBe(false);
  ask.mockResolvedValue(new Response());
  await jest.advanceTimersByTimeAsync(10_000);
  expect(connection.isOnline()).toBe(true);
});

it('is back as soon as the device’s network is', async () => {
  jest.useFakeTimers();
  const subscribe = jest.spyOn(network, 'subscribeToNetwork').mockReturnValue(jest.fn());
  const ask = jest.spyOn(globalThis, 'fetch').mockRejectedValue(new Error('offline'));
  connection.start();
  const tell = async (isConnected: boolean) => {
    subscribe.mock.calls[0][0]({ type: 'wifi', isConnected, isInternetReachable: isConnected });
    await jest.advanceTimersByTimeAsync(10);
  };
  await tell(false);
  expect(connection.isOnline()).toBe(false);
  ask.mockResolvedValue(new Response());
  await tell(true);
  expect(connection.isOnline()).toBe(true);
});

it('is back with any answer of the platform, though the question itself is stuck', async () => {
  jest.useFakeTimers();
  const question = getBaseApiUrl();
  jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(async (url) =>
      url === question ? new Promise(() => undefined) : new Response('{}'),
    );
  connection.suspect();
  await jest.advanceTimersByTimeAsync(6_000);
  expect(connection.isOnline()).toBe(false);
  await LegacyRequestClient.get(`${question}/scores`);
  await jest.advanceTimersByTimeAsync(10);
  expect(connection.isOnline()).toBe(true);
});

it('goes offline although an earlier answer comes in after the first failure', async () => {
  jest.useFakeTimers();
  const question = getBaseApiUrl();
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (url) => {
    if (url !== question) return new Response('{}');
    await new Promise((resolve) => setTimeout(resolve, 100));
    throw new TypeError('Failed to fetch');
  });
  connection.suspect();
  await LegacyRequestClient.get(`${question}/scores`);
  await jest.advanceTimersByTimeAsync(200);
  expect(connection.isOnline()).toBe(false);
});
