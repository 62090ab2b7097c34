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
