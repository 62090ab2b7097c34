/** @jest-environment jsdom */
import { requestPermission } from './permissions.web';

it('waits no longer than a minute for somebody who doesn’t say whether he may be located', async () => {
  jest.useFakeTimers();
  Object.assign(navigator, {
    geolocation: { getCurrentPosition: () => {} },
    permissions: { query: async () => ({ state: 'prompt' }) },
  });
  const answer = requestPermission('LOCATION');
  // The position never arrives, so only the time limit ends the wait; the state is still "prompt"
  // then, which counts as "denied".
  await jest.advanceTimersByTimeAsync(60_000);
  expect(await answer).toBe('denied');
});
