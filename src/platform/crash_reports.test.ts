/*
 * Checks what leaves through a replaced `fetch`: which reports go out, to which address and with
 * what body. Both tests share the module's one session, so breadcrumbs of the first are still
 * there in the second.
 */
import { addBreadcrumb, captureException, captureTrace, setDist, start } from './crash_reports';

const settings = { address: 'https://key1@crashes.example/42', release: 'app@101.16', dist: '0' };

/**
 * The body is three lines of JSON: the event id, the type, then the report, hence index 2.
 */
const readReport = ([, request]: Parameters<typeof fetch>) =>
  JSON.parse(String(request?.body).split('\n')[2]);

test('a report carries the error, the way to it and the running update to the project address', () => {
  const send = jest.spyOn(global, 'fetch').mockRejectedValue(new Error('offline'));
  captureException(new Error('before the start'));
  start({ ...settings, tracesSampleRate: 0, ignoredMessages: ['Network request failed'] });
  setDist('v7');
  addBreadcrumb({ category: 'store', message: 'league', level: 'info' });
  captureException(new Error('Network request failed'));
  captureException(new TypeError('broken'), { action: 'league/GET' });

  // Of three errors only the last goes out: the first came before the start, the second has an
  // ignored message.
  expect(send).toHaveBeenCalledTimes(1);
  expect(send.mock.calls[0][0]).toBe(
    'https://crashes.example/api/42/envelope/?sentry_version=7&sentry_key=key1',
  );
  expect(readReport(send.mock.calls[0])).toMatchObject({
    release: 'app@101.16',
    dist: 'v7',
    exception: { values: [{ type: 'TypeError', value: 'broken' }] },
    breadcrumbs: { values: [{ category: 'store', message: 'league' }] },
    extra: { action: 'league/GET' },
  });
});

test('only a share of the traces is reported', () => {
  const send = jest.spyOn(global, 'fetch').mockClear().mockResolvedValue(new Response());
  const chance = jest.spyOn(Math, 'random');
  start({ ...settings, tracesSampleRate: 0.01 });
  // A trace goes out only below the rate: 0.5 and 0.01 are not less than 0.01, but 0.009 is.
  for (const value of [0.5, 0.01, 0.009]) {
    chance.mockReturnValueOnce(value);
    captureTrace(`screen ${value}`, 'navigation', 1000);
  }
  expect(send.mock.calls.map(readReport)).toEqual([
    expect.objectContaining({ transaction: 'screen 0.009', start_timestamp: 1 }),
  ]);
});
