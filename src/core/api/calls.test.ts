/*
 * Sends real requests through the API functions to a recording server and checks both ends: what
 * went over the wire, and what the caller and the app's hooks got back. The latest `server.answer`
 * call decides each reply, `server.requests` keeps what arrived, and the hooks write to `told`.
 * These and `token` are shared by the tests, so they are reset before each one. The hooks are not:
 * a test that swaps one has to put it back.
 */
import '@/test/browser_network';
import { type RecordingServer, startRecordingServer } from '@/test/recording_server';
import {
  abandonRequests,
  get,
  graphql,
  LegacyRequestClient,
  pathOf,
  type QueryParams,
  RequestFailure,
  StrictRequestClient,
  setApiHooks,
  upload,
} from '.';
import { isPlatformAddress } from './trusted_hosts';

/**
 * The `getToken` hook reads this at each call, so a test can change the session even while a
 * request is under way.
 */
let token: string | undefined;
/** What the API client told the rest of the app, in order. */
const told: unknown[][] = [];

let server: RecordingServer;

beforeAll(async () => {
  server = await startRecordingServer();
  setApiHooks({
    getToken: () => token,
    getDeviceId: () => 'device-1',
    onUnauthorized: ({ data }) => told.push(['unauthorized', data.token]),
    onServerError: ({ status }) => told.push(['server error', status]),
    onForbidden: (message) => told.push(['forbidden', message]),
  });
});

beforeEach(() => {
  token = 'session-token';
  told.length = 0;
  server.requests.length = 0;
  // Without this, a test that sets no answer would get the one left by the test before.
  server.answer(() => ({}));
});

afterAll(() => server.close());

describe('the session token', () => {
  // The refused rows put a platform name where it does not decide the host: in the query, before
  // the @, or as part of a longer name. Backslashes count as slashes in web addresses, so that row
  // leads to another host too. Port and scheme matter as well.
  it.each([
    ['/graphql', true],
    ['https://api.app.tavolen.example/graphql', true],
    ['https://tavolen.example', true],
    ['http://localhost:4000/upload', true],
    ['http://localhost:4001/upload', false],
    ['//other.example/graphql', false],
    ['\\\\other.example/graphql', false],
    ['https://other.example/?from=app.tavolen.example', false],
    ['https://app.tavolen.example@other.example/', false],
    ['https://app.tavolen.example.other.example/', false],
    ['https://nottavolen.example/', false],
    ['ftp://tavolen.example/', false],
  ])('goes to %s: %s', (address, isTrusted) => {
    expect(isPlatformAddress(address)).toBe(isTrusted);
  });

  it('travels with the identification of the app, and to the platform only', async () => {
    await get(`${server.url}/players`);
    // The same server under a name that is not the platform's, so that one recording shows both
    // kinds of request.
    await get(`${server.url.replace('localhost', '127.0.0.1')}/players`);
    const [toPlatform, toOthers] = server.requests.map(({ headers }) => headers);
    expect(toPlatform).toMatchObject({
      authorization: 'session-token',
      'x-device-id': 'device-1',
      'x-platform': 'android',
      'x-build': expect.stringMatching(/\.0$/),
    });
    expect(toOthers).toMatchObject({ accept: 'application/json' });
    // A single header name that fits the pattern is enough to fail this.
    expect(Object.keys(toOthers)).not.toEqual(
      expect.arrayContaining([expect.stringMatching(/^(authorization|x-.*)$/)]),
    );
  });
});

describe('a request that fails', () => {
  // The last column is what one request announces; the test expects it twice, as `graphql` and
  // `get` each send one. 'Error: down' keeps its prefix here, because only errors in the body of a
  // successful answer have it cut off.
  it.each([
    [500, { errors: [{ message: 'Error: down' }] }, 'Error: down', [['server error', 500]]],
    [401, { errors: { login: 'Expired' } }, 'Expired', [['unauthorized', undefined]]],
    [403, {}, 'Sorry, something went wrong.', [['forbidden', 'Sorry, something went wrong.']]],
    [400, { errors: [{ message: null }] }, 'Sorry, something went wrong.', []],
    [200, { errors: [{ message: null }] }, 'Sorry, something went wrong.', []],
    [404, '', 'API error response Not Found', []],
  ])('with status %i resolves to its errors', async (status, body, error, expected) => {
    server.answer(() => ({ status, body }));
    expect(await graphql('{ me }')).toMatchObject({ errors: [error] });
    expect(await get(`${server.url}/x`)).toMatchObject({ errors: [error] });
    expect(told).toEqual([...expected, ...expected]);
  });

  it('without any answer is a network error', async () => {
    const nowhere = { base_api_url: 'http://localhost:1' };
    expect(await graphql('{ me }', {}, nowhere)).toEqual({ errors: ['Network Error'] });
    expect(await get('http://localhost:1/x', {}, '')).toEqual({ errors: ['Network Error'] });
  });

  it('whose answer was cut off on its way is a network error', async () => {
    const headers = { 'Content-Type': 'application/json; charset=utf-8' };
    server.answer(() => ({ headers, body: '{"data":{"saved":tr' }));
    expect(await graphql('{ me }')).toEqual({ errors: ['Network Error'] });
  });

  // The answer is unreadable, but the mutation may have been carried out, hence `isLost`. The
  // query in the test above gets no such mark.
  it.each(['Connection reset', '<html>Back soon</html>'])(
    'with %j in place of an answer is a network error',
    async (body) => {
      server.answer(() => ({ body }));
      expect(await graphql('mutation save { save }')).toEqual({
        errors: ['Network Error'],
        isLost: true,
      });
    },
  );

  // `isGivenUp` draws the line: 422 is a refusal, so nothing was changed and its records are kept;
  // 500 and 524 leave the outcome open, and their records are dropped.
  it.each([
    [422, undefined],
    [500, true],
    [524, true],
  ])('with status %i leaves open whether a change was made: %s', async (status, isLost) => {
    server.answer(() => ({ status, body: { errors: ['Down'] } }));
    expect((await graphql('mutation save { save }')).isLost).toBe(isLost);
    // Only a refusal has records.
    expect((await get(server.url)).errors_with_code).toEqual(isLost ? null : ['Down']);
  });

  // Errors need not be a list: the values of an object are taken as texts, and a bare string
  // becomes a list of one.
  it.each([
    [{ detail: 'Not allowed' }, ['Not allowed']],
    ['Not allowed', ['Not allowed']],
  ])('with status 200 and the errors %j resolves to them', async (errors, texts) => {
    server.answer(() => ({ body: { errors } }));
    expect(await graphql('{ me }')).toMatchObject({ errors: texts });
    expect(await get(`${server.url}/x`)).toMatchObject({ errors: texts });
  });

  it('is given up when its time is over, or its session', async () => {
    // The server never answers, so only the time limit or `abandonRequests` can end these
    // requests. The legacy client then resolves to undefined, where the strict one rejects.
    server.answer(() => new Promise(() => undefined));
    expect(await LegacyRequestClient.get(server.url, { timeout: 20 })).toBeUndefined();
    const answer = StrictRequestClient.get(server.url);
    abandonRequests();
    await expect(answer).rejects.toThrow(RequestFailure);
  });

  it('is not given up for the time that the device has slept', async () => {
    server.answer(() => ({ body: 'awake' }));
    const answer = StrictRequestClient.get(server.url, { timeout: 100 });
    // Blocks the thread for 700 ms, seven times the limit, so that no timer can fire meanwhile. As
    // after a sleep, the limit is long past when the code runs on, yet the answer must win.
    // Awaiting a delay instead would let the timer fire.
    for (const end = Date.now() + 700; Date.now() < end; );
    expect(await answer).toMatchObject({ data: 'awake' });
  });

  it('keeps the records of the server and shows their reasons', async () => {
    // A text with 'Error:' is cut at each colon and space, and its second piece is shown: 'GraphQL
    // Error: Too late: sorry' gives 'Too late'.
    const errors = [
      { message: 'Error: Roster is locked', code: 'locked' },
      { message: 'Plain text' },
      { message: 'GraphQL Error: Too late: sorry' },
    ];
    server.answer(() => ({ body: { data: null, errors, token: 'fresh-token' } }));
    expect(await graphql('{ me }')).toMatchObject({
      errors: ['Roster is locked', 'Plain text', 'Too late'],
      errors_with_code: errors,
    });
    // A token beside the errors is announced even though the status is 200.
    expect(told).toEqual([['unauthorized', 'fresh-token']]);
  });

  it('goes out once more with the token that its refusal brings', async () => {
    setApiHooks({
      onUnauthorized: ({ data }) => {
        token = data.token;
      },
    });
    server.answer(({ headers }) =>
      headers.authorization === 'fresh'
        ? { body: '[1]' }
        : { status: 401, body: { token: 'fresh' } },
    );
    // Both leave with the old token. The first refusal renews the session; the second finds its
    // token to be the one just replaced, so it may repeat too. That makes four requests, sorted
    // below because their order of arrival is not fixed.
    const calls = [get(server.url), upload(new Blob(['picture']))];
    expect(await Promise.all(calls)).toMatchObject([[1], { data: [1] }]);
    expect(server.requests.map(({ headers }) => headers.authorization).sort()).toEqual([
      'fresh',
      'fresh',
      'session-token',
      'session-token',
    ]);

    // Each refusal now brings a token, which alone would be a reason to repeat again. The count of
    // two shows that a request is repeated once at most.
    server.answer(() => ({ status: 401, body: { token: 'never good enough' } }));
    server.requests.length = 0;
    expect(await graphql('mutation save { save }')).toHaveProperty('errors');
    expect(server.requests).toHaveLength(2);
    // The next test expects `told` to stay empty, and with the swapped hook it would pass whatever
    // happened.
    setApiHooks({ onUnauthorized: ({ data }) => told.push(['unauthorized', data.token]) });
  });

  it('says nothing about a session that has begun since', async () => {
    server.answer(() => {
      // Changes the session after the request has left and before its refusal arrives, so the
      // token sent is no longer the current one.
      token = 'token-of-the-next-person';
      return { status: 401, body: { token: 'fresh-token' } };
    });
    await graphql('{ me }');
    expect(told).toEqual([]);
  });
});

describe('get', () => {
  const ask = (params: QueryParams) => get(`${server.url}/stats`, params);

  // Lists are sorted as numbers (as text, 20 would come before 3), undefined values are left out,
  // and names are escaped like values.
  it.each<[QueryParams, string]>([
    [{ season: 2024, weeks: [3, 1, 20] }, '?season=2024&weeks[]=1&weeks[]=3&weeks[]=20'],
    [
      { name: "D'Andre & Co", 'a=b': 'ü', week: undefined },
      "?name=D'Andre%20%26%20Co&a%3Db=%C3%BC",
    ],
    [{}, ''],
  ])('writes %j into the address', async (params, query) => {
    await ask(params);
    // Decoding both sides makes escaped and plain brackets equal, while an escaped & or = stays
    // escaped and cannot pass for a separator.
    expect(decodeURI(server.requests[0].url)).toBe(decodeURI(`/stats${query}`));
  });

  it.each<[string, string, { status: number; etag?: string }, number[] | undefined, boolean]>([
    ['a changed answer', '"old"', { status: 200, etag: '"new"' }, [1, 2], false],
    ['the same answer sent again', '"old"', { status: 200, etag: '"old"' }, [1, 2], true],
    ['"not modified" with a hidden tag', '"old"', { status: 304 }, undefined, true],
    ['a first answer', '', { status: 200, etag: '"new"' }, [1, 2], false],
  ])('tells %s by its tag', async (_, tag, { status, etag }, data, etagsMatch) => {
    // Across origins, a script can read the ETag header only if the server exposes it. The 304 row
    // has none, and must count as a match by its status.
    const headers = etag ? { ETag: etag, 'Access-Control-Expose-Headers': 'ETag' } : undefined;
    server.answer(() => ({ status, headers, body: status === 200 ? [1, 2] : '' }));
    expect(await get(`${server.url}/x`, undefined, tag)).toEqual({ data, etagsMatch, etag });
    expect(server.requests[0].headers['if-none-match']).toBe(tag || undefined);
  });

  it('keeps outside values within their piece of the path', () => {
    // An escaped slash cannot start a new piece. Dots need escaping twice, since address parsers
    // treat %2E%2E as a step up just like two plain dots.
    expect(pathOf`/players/${'nfl/../me'}/${'..'}/${7}`).toBe(
      '/players/nfl%2F..%2Fme/%252E%252E/7',
    );
  });
});

describe('upload', () => {
  const file = new Blob(['picture'], { type: 'image/png' });

  it('sends the file with its greatest size', async () => {
    server.answer(() => ({ body: { id: 'picture-1' } }));
    const size = { maxWidth: 640, maxHeight: 480 };
    expect(await upload(file, undefined, { size })).toMatchObject({
      status: 200,
      data: { id: 'picture-1' },
    });
    const [{ headers, body }] = server.requests;
    expect(headers).toMatchObject({
      authorization: 'session-token',
      'content-type': expect.stringMatching(/^multipart\/form-data; boundary=/),
    });
    // The s flag lets the dots run across the line breaks between the parts of the form.
    expect(body).toMatch(/name="file".*picture.*size\[\]"\s+640.*size\[\]"\s+480/s);
  });

  it('tells its progress in whole percentages, once the total is known', () => {
    // Nothing is sent: the events fire within `send`, so the calls are there as soon as `upload`
    // returns. Its promise is not awaited, as no answer will come.
    jest.spyOn(XMLHttpRequest.prototype, 'send').mockImplementationOnce(function (
      this: XMLHttpRequest,
    ) {
      const advance = (progress: ProgressEventInit) =>
        this.upload.dispatchEvent(new ProgressEvent('progress', progress));
      advance({ lengthComputable: false, loaded: 1 });
      advance({ lengthComputable: true, loaded: 1, total: 3 });
      advance({ lengthComputable: true, loaded: 3, total: 3 });
    });
    const onProgress = jest.fn();
    upload(file, onProgress);
    expect(onProgress.mock.calls).toEqual([[33], [100]]);
  });

  it('rejects when the file does not arrive', async () => {
    // Unlike `graphql` and `get`, `upload` rejects on a bad status, and also on a good one whose
    // body cannot be parsed.
    server.answer(() => ({ status: 413, body: 'Too large' }));
    await expect(upload(file)).rejects.toMatchObject({ status: 413, responseText: 'Too large' });
    server.answer(() => ({ body: 'not JSON' }));
    await expect(upload(file)).rejects.toThrow(SyntaxError);
  });

  it('can be given up', async () => {
    server.answer(() => new Promise(() => undefined));
    const giving = new AbortController();
    const sending = upload(file, undefined, { signal: giving.signal });
    giving.abort();
    await expect(sending).rejects.toBeTruthy();
    // This signal was aborted beforehand and will not fire again, so `upload` has to look at its
    // state first.
    await expect(upload(file, undefined, { signal: giving.signal })).rejects.toThrow('Given up');
  });

  it('ends with the session', async () => {
    server.answer(() => new Promise(() => undefined));
    const sending = upload(file);
    abandonRequests();
    await expect(sending).rejects.toBeTruthy();
  });

  it('of nothing asks nobody', async () => {
    // The successful answer is made up locally, with null for data.
    expect(await upload(undefined)).toEqual({ status: 200, statusText: 'OK', data: null });
    expect(server.requests).toEqual([]);
  });
});
