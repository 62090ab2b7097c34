/*
 * Checks which store actions the operation builders dispatch for good, empty, refused and broken
 * answers, using a local recording server and the app's real store. `run` executes an operation
 * and notes its actions in `dispatched`, while the server notes the requests; tests compare the
 * two to tell a cached answer from a fetched one. Recorded requests, actions and the query cache
 * are emptied before each test, but the store is not, so what one test completes is still there
 * for the next.
 */
import '@/test/browser_network';
import config from '@/core/config';
import {
  type AppDispatch,
  appStore,
  type FailedAction,
  type Operation,
  type StoreAction,
  serverOperation,
} from '@/core/store';
import { type RecordingServer, startRecordingServer } from '@/test/recording_server';
import { Duration } from '@/utils/duration';
import {
  ApiClient,
  abandonRequests,
  cachedQuery,
  cachedRead,
  clearQueryCache,
  field,
  prepareQuery,
  read,
} from '.';

let server: RecordingServer;
/**
 * Adds the test's own action types to the store's payload map, so that their literals type-check.
 * It has no effect at run time.
 */
declare module '@/core/store/types' {
  interface ActionPayloads {
    'test/CHART': object;
    'test/INJURIES_COMPLETED': { players: string[]; sport: string };
    'test/CHART_COMPLETED': { chart: string[] };
    'test/CALENDAR_COMPLETED': { info: { week: number } };
  }
}

let dispatched: StoreAction[];

const run = <Result>(operation: Operation<Result>): Result => {
  // Notes the action, then passes it on to the real store. The passing on matters, because
  // operations also receive `getState` and may depend on what was completed before.
  const dispatch = ((action: StoreAction) => {
    dispatched.push(action);
    return appStore.dispatch(action);
  }) as AppDispatch;
  return operation(dispatch, appStore.getState);
};

beforeAll(async () => {
  server = await startRecordingServer();
});

beforeEach(() => {
  // Empties the array in place, so that counts and indexes such as `requests[0]` refer to the
  // current test alone.
  server.requests.length = 0;
  dispatched = [];
  clearQueryCache();
});

// Also undoes the fixed clock and the replaced base address used further down.
afterEach(() => jest.restoreAllMocks());

afterAll(async () => {
  clearQueryCache();
  await server.close();
  // The store tells its listeners of the last action in the next frame.
  await new Promise(requestAnimationFrame);
});

describe('serverOperation', () => {
  const readChart = (failed: FailedAction<'test/CHART_ERROR'>) =>
    serverOperation({
      start: { type: 'test/CHART' },
      request: () => read<string[]>('/players/nfl/BUF/depth_chart', { season: 2026 }),
      // Returning a falsy value instead of an action is how an empty chart ends up as the failed
      // action.
      completed: (chart) => chart && { type: 'test/CHART_COMPLETED', chart },
      failed,
    });
  const failed = { type: 'test/CHART_ERROR' } as const;
  const refusal = { status: 404, body: { errors: [{ message: 'Unknown team' }] } };

  // An empty body fails with no errors at all, and a refusal supplies the server's message. In the
  // last row the failed action brings its own "No chart", which wins over "Unknown team".
  it.each([
    [{ body: ['qb'] }, failed, { type: 'test/CHART_COMPLETED', chart: ['qb'] }],
    [{ body: '' }, failed, { ...failed, errors: [] }],
    [refusal, failed, { ...failed, errors: ['Unknown team'] }],
    [refusal, { ...failed, errors: ['No chart'] }, { ...failed, errors: ['No chart'] }],
  ])('turns the answer %j into an action', async (answer, failedAction, expected) => {
    server.answer(() => answer);
    expect(await run(readChart(failedAction))).toMatchObject(expected);
    // The start action comes first in every row, and the operation resolves to the one dispatched
    // last.
    expect(dispatched).toMatchObject([{ type: 'test/CHART' }, expected]);
    expect(server.requests[0].url).toBe('/players/nfl/BUF/depth_chart?season=2026');
  });
});

describe('cachedRead', () => {
  const readInjuries = (sport: string) =>
    cachedRead({
      type: 'test/INJURIES_COMPLETED',
      path: [sport],
      minutes: 5,
      url: `/players/${sport}/injuries`,
      payload: (players: string[]) => ({ players, sport }),
      failed: { type: 'test/INJURIES_ERROR' },
    });

  it('asks again only after a while, with the tag, and dispatches only what is new', async () => {
    // Across origins a script can read `ETag` only if the server exposes it; without the second
    // header there would be no tag to send back.
    const headers = { ETag: '"1"', 'Access-Control-Expose-Headers': 'ETag' };
    server.answer(() => ({ headers, body: ['player-1'] }));
    await run(readInjuries('nfl'));
    expect(dispatched).toEqual([
      {
        type: 'test/INJURIES_COMPLETED',
        players: ['player-1'],
        sport: 'nfl',
        timeStampPath: ['nfl'],
        etag: '"1"',
      },
    ]);

    // Still within the five minutes: the operation gives undefined, sends no request and
    // dispatches nothing.
    expect(await run(readInjuries('nfl'))).toBeUndefined();
    expect(server.requests).toHaveLength(1);

    // Six minutes exceed the limit of five. The time is computed before the clock is fixed, since
    // afterwards `Date.now` returns the same value on each call.
    const later = Date.now() + Duration.minutes(6);
    jest.spyOn(Date, 'now').mockReturnValue(later);
    server.answer(() => ({ status: 304 }));
    expect(await run(readInjuries('nfl'))).toMatchObject({ etagsMatch: true });
    expect(server.requests[1].headers['if-none-match']).toBe('"1"');
    // Still the one action from the first read: a 304 is reported to the caller but not to the
    // store.
    expect(dispatched).toHaveLength(1);
  });

  it.each([
    ['a refusal', { status: 500, body: { errors: [{ message: 'Down' }] } }, ['Down']],
    ['an answer without a body', { status: 200, body: '' }, []],
    ['the text of a broken connection', { body: 'Connection reset' }, ['Network Error']],
  ])('keeps %s from the completed action', async (_, answer, errors) => {
    server.answer(() => answer);
    // Another sport than in the test above, whose completed "nfl" read remains in the store.
    await run(readInjuries('nba'));
    expect(dispatched).toMatchObject([{ type: 'test/INJURIES_ERROR', errors }]);
  });
});

describe('cachedQuery', () => {
  // `info` is the name that `completed` receives, while the server answers under the field's own
  // name, `sport_info`. The sport is both a variable of the query and part of the key.
  const readCalendar = (staleTime: number) =>
    cachedQuery({
      query: prepareQuery('sport_info', {
        info: field<{ week: number }>('sport_info', { sport: ['String!', 'nfl'] }),
      }),
      queryKey: ['sport_info', 'nfl'],
      staleTime,
      cacheTime: Duration.minutes(5),
      completed: ({ info }) => info && { type: 'test/CALENDAR_COMPLETED', info },
      failed: { type: 'test/CALENDAR_ERROR' },
    });

  const completed = { type: 'test/CALENDAR_COMPLETED', info: { week: 5 } };

  it('dispatches a new answer once, and gives the action each time', async () => {
    server.answer(() => ({ body: { data: { sport_info: { week: 5 } } } }));
    // Both start before either is awaited, so the second finds the first under way. They share one
    // request and one dispatch, yet each gets the action.
    const both = [run(readCalendar(1000)), run(readCalendar(1000))];
    expect(await Promise.all(both)).toEqual([completed, completed]);
    expect(await run(readCalendar(1000))).toEqual(completed);
    expect(dispatched).toEqual([completed]);
    expect(server.requests).toHaveLength(1);

    // A stale time of 0 makes the held answer count as old, so it is fetched and dispatched again
    // although its content is equal.
    await run(readCalendar(0));
    expect(dispatched).toEqual([completed, completed]);
  });

  // The prefix "Error: " is removed from a server message. A null field without errors gives an
  // empty list, whereas a body that isn't a GraphQL answer counts as a network error.
  it.each([
    ['errors', { data: { sport_info: null }, errors: [{ message: 'Error: No' }] }, ['No']],
    ['nothing', { data: { sport_info: null } }, []],
    ['no body', '', ['Network Error']],
    ['a web page', '<html>Back soon</html>', ['Network Error']],
  ])('tells an answer with %s as an error', async (_, body, errors) => {
    server.answer(() => ({ body }));
    await run(readCalendar(0));
    expect(dispatched).toEqual([{ type: 'test/CALENDAR_ERROR', errors }]);
  });

  it('fails like any other request when the session ends meanwhile', async () => {
    // A promise that never settles keeps the request open until it is abandoned.
    server.answer(() => new Promise(() => undefined));
    const operation = run(readCalendar(0));
    // Waits until the request has reached the server; otherwise the session could end before there
    // is anything to interrupt.
    while (server.requests.length === 0) await new Promise((resolve) => setTimeout(resolve, 5));
    abandonRequests();
    clearQueryCache();
    await operation;
    expect(dispatched).toMatchObject([{ errors: ['Network Error'] }]);
  });

  it('fails at once while offline', async () => {
    // Nothing is expected to listen on port 1, so the connection is refused at once instead of
    // timing out.
    jest.replaceProperty(config.app, 'base_api_url', 'http://localhost:1');
    await run(readCalendar(0));
    expect(dispatched).toMatchObject([{ errors: ['Network Error'] }]);
  });
});

it.each(['', '<html>Back soon</html>'])('the query cache keeps its entry over %j', async (body) => {
  // No stale time means 0, so the second read really asks the server. The cache time has to be
  // given, as its default of 0 would not keep the entry for the last check.
  const settings = { queryKey: ['players'], cacheTime: Duration.minutes(5) };
  const readPlayers = () => ApiClient.get(`${server.url}/players`, {}, settings);
  server.answer(() => ({ body: ['player-1'] }));
  await readPlayers();
  server.answer(() => ({ body }));
  // An empty body and a text are both rejected before an entry is built, which is why the earlier
  // players remain.
  await expect(readPlayers()).rejects.toThrow('Network Error');
  expect(ApiClient.Client.getQueryData(['players'])).toMatchObject({ data: ['player-1'] });
});
