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
