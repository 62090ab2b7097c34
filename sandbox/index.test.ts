/*
 * Starts one whole sandbox and tests it from outside, over HTTP and over the sockets of the
 * Phoenix client. Requests go through send, which ask wraps for GraphQL and signIn for tokens;
 * sockets opened by connect are closed after each test. All tests share the one sandbox, so those
 * that delete an account, take a member out of a league or move the clock end with a reset. Some
 * also reach into sandbox.world to read ids or publish events.
 */
import { request } from 'node:http';
import { type Channel, Presence, Socket } from 'phoenix';
import WebSocket from 'ws';
import { type Sandbox, startSandbox } from '.';
import { HOUR } from './clock';
import type { Person } from './domain';

/**
 * Port 0 lets the system pick a free port, so a sandbox that is already running is not in the way.
 * The addresses are read from sandbox.urls afterwards.
 */
const ANY_PORTS = { api: 0, socket: 0, presence: 0, content: 0 };

let sandbox: Sandbox;
const openSockets: Socket[] = [];

beforeAll(async () => {
  sandbox = await startSandbox({ ports: ANY_PORTS, quiet: true });
});
afterEach(() => {
  // splice(0) empties the list as it hands over the sockets, so the next test starts with none.
  for (const socket of openSockets.splice(0)) socket.disconnect();
});
afterAll(() => sandbox.stop());

interface Answer {
  status: number;
  headers: Record<string, unknown>;
  text: string;
}

/** Over Node's own client, since the test environment's `fetch` belongs to the phone. */
function send(
  url: string,
  { body, headers = {} }: { body?: string; headers?: Record<string, string> } = {},
): Promise<Answer> {
  return new Promise((resolve, reject) => {
    // An empty string still makes a POST; leaving the body out makes a GET.
    const method = body === undefined ? 'GET' : 'POST';
    // agent: false gives each request a connection of its own, so one that was cut off cannot
    // disturb the next.
    request(url, { method, headers, agent: false }, async (response) => {
      const pieces = await response.toArray();
      // Joined before decoding, because a character of several bytes may be split between two
      // pieces.
      const text = Buffer.concat(pieces).toString('utf8');
      resolve({ status: response.statusCode ?? 0, headers: response.headers, text });
    })
      .on('error', reject)
      .end(body);
  });
}

async function ask(query: string, { token = '', variables = {} } = {}) {
  const { status, text } = await send(`${sandbox.urls.api}/graphql`, {
    headers: { Authorization: token },
    body: JSON.stringify({ query, variables }),
  });
  // Puts the status beside data and errors. An answer that is not JSON makes this throw.
  return { status, ...JSON.parse(text) };
}

async function signIn(name: string, password: string): Promise<string> {
  const { data } = await ask(
    'query ($name: String!, $password: String) { login(email_or_phone_or_username: $name, password: $password) { token } }',
    { variables: { name, password } },
  );
  // A refused login is null in data, so this gives undefined instead of throwing, and tests can
  // check for that.
  return data.login?.token;
}

/**
 * The ! holds for names that exist; with any other, the caller fails on undefined.
 */
function personNamed(name: string): Person {
  return [...sandbox.world.people.values()].find((person) => person.display_name === name)!;
}

function connect(url: string, token: string): Socket {
  const socket = new Socket(url, { transport: WebSocket, authToken: token });
  openSockets.push(socket);
  socket.connect();
  return socket;
}

function join(channel: Channel): Promise<string> {
  // A refusal resolves with its reason rather than rejecting, so a test can compare both outcomes
  // in the same way.
  return new Promise((resolve) => {
    channel
      .join()
      .receive('ok', () => resolve('joined'))
      .receive('error', ({ reason }) => {
        // Otherwise the client tries again for ever.
        channel.leave();
        resolve(reason);
      });
  });
}

describe('accounts', () => {
  test('a password signs in, a wrong one is refused with a reason', async () => {
    const token = await signIn('ada', 'touchdown1');
    const { data } = await ask('{ me { display_name email } }', { token });
    expect(data.me).toEqual({ display_name: 'ada', email: 'ada@example.com' });

    const refused = await ask(
      '{ login(email_or_phone_or_username: "ada", password: "x") { token } }',
    );
    // A refused operation still answers with status 200; the reason stands in errors.
    expect(refused).toMatchObject({
      status: 200,
      data: { login: null },
      errors: [{ code: 'wrong_password' }],
    });
  });

  test('strangers and forged tokens get 401', async () => {
    const [header, , signature] = (await signIn('ada', 'touchdown1')).split('.');
    const claims = Buffer.from(JSON.stringify({ user_id: personNamed('ben').user_id }));
    // Ada's header and signature around claims that name ben: the signature was made for other
    // claims, so it must not be accepted.
    const forged = `${header}.${claims.toString('base64url')}.${signature}`;
    for (const token of ['', 'nonsense', forged]) {
      expect((await ask('{ user_preferences }', { token })).status).toBe(401);
    }
  });

  test('so does the token of a deleted account, whose number is free again', async () => {
    const token = await signIn('ben', 'touchdown2');
    await ask(
      'mutation { delete_user(email_or_phone_or_username: "ben", password: "touchdown2") { user_id } }',
      { token },
    );
    const { status } = await ask('{ me { user_id } }', { token });
    const known = await ask(
      '{ login_context_by_email_or_phone_or_username(email_or_phone_or_username: "+12025550102") }',
    );
    // Brings ben back before the expectations, so that a failing one cannot leave him deleted for
    // the tests that follow.
    sandbox.reset();
    expect(status).toBe(401);
    expect(Object.values(known.data)).toEqual([null]);
  });

  test('a code signs in only where one was sent', async () => {
    // The order matters: the code fails before one is sent to ada and works afterwards. Sending it
    // to her must not open ben's account.
    expect(await signIn('ada', '1234')).toBeUndefined();
    const sent = await ask('mutation { create_verification_code(email_or_phone: "ada") }');
    expect(sent.data.create_verification_code).toEqual({ value: 'a***@example.com' });
    expect(await signIn('ada', '1234')).toBeTruthy();
    expect(await signIn('ben', '1234')).toBeUndefined();
  });

  test('a new person signs up with a confirmed address, once', async () => {
    // Sent three times: refused while no code has gone out, accepted after one has, and refused
    // again because the name is now taken.
    const signUp = `mutation { user(display_name: "newcomer", email_or_phone: "new@example.com", code: "1234", password: "kickoff99") { email token } }`;
    expect((await ask(signUp)).errors[0].code).toBe('wrong_code');
    await ask('mutation { create_verification_code(email_or_phone: "new@example.com") }');
    expect((await ask(signUp)).data.user.email).toBe('new@example.com');
    // The capitals show that an address is found whatever its case.
    expect(await signIn('NEW@example.com', 'kickoff99')).toBeTruthy();
    expect((await ask(signUp)).errors[0].code).toBe('username_taken');
  });
});

test('a variable of the wrong type is refused like any other mistake, and not reported', async () => {
  const { status, errors } = await ask(
    'query ($name: String!) { login(email_or_phone_or_username: $name) { token } }',
    { variables: { name: 7 } },
  );
  // Compared as one list, so a failure shows the status and the code together.
  expect([status, errors[0].code]).toEqual([200, 'invalid_request']);
});

test('an unchanged answer is not sent again', async () => {
  const address = `${sandbox.urls.api}/players/nfl`;
  const first = await send(address);
  const tag = String(first.headers.etag);
  // Makes sure that the first answer had content, or the empty text below would prove nothing.
  expect(Object.keys(JSON.parse(first.text)).length).toBeGreaterThan(0);
  const again = await send(address, { headers: { 'If-None-Match': tag } });
  // 304 means that the copy the client holds is still good, so the tag comes back without a body.
  expect([again.status, again.headers.etag, again.text]).toEqual([304, tag, '']);
});

// The last origin begins like the allowed one, and would pass a check that compared just the
// beginning.
test.each([
  ['http://localhost:8090', 200],
  ['https://elsewhere.example', 403],
  ['http://localhost.elsewhere.example', 403],
])('a page of %s gets %i', async (origin, status) => {
  const answer = await send(`${sandbox.urls.api}/control/clock`, {
    headers: { Origin: origin },
    body: JSON.stringify({ now: sandbox.world.now() }),
  });
  expect(answer.status).toBe(status);
});

test('an event reaches those who may join its topic, and nobody else', async () => {
  const topic = `user:${personNamed('ada').user_id}`;
  const adas = connect(sandbox.urls.socket, await signIn('ada', 'touchdown1')).channel(topic);
  const bens = connect(sandbox.urls.socket, await signIn('ben', 'touchdown2')).channel(topic);
  // Ben listens although his join will be refused, so an event that leaked to him would be
  // noticed.
  const overheard = jest.fn();
  bens.on('cookies_updated', overheard);
  expect(await join(adas)).toBe('joined');
  expect(await join(bens)).toBe('unauthorized');

  // The listener must stand before the event is published, or it could pass unheard.
  const received = new Promise((resolve) => adas.on('cookies_updated', resolve));
  sandbox.world.publish(topic, 'cookies_updated', { cookies: 7 });
  expect(await received).toEqual({ cookies: 7 });
  expect(overheard).not.toHaveBeenCalled();
});

test('who has left a league hears no more of it', async () => {
  const { user_id: userId } = personNamed('ben');
  // The ! needs at least one league that ben belongs to.
  const { league, members } = [...sandbox.world.leagues.values()].find((state) =>
    state.members.has(userId),
  )!;
  const socket = connect(sandbox.urls.socket, await signIn('ben', 'touchdown2'));
  const [leagues, own] = [`league:${league.league_id}`, `user:${userId}`].map((topic) =>
    socket.channel(topic),
  );
  const overheard = jest.fn();
  leagues.on('roster_updated', overheard);
  await Promise.all([join(leagues), join(own)]);

  // Ben is taken straight out of the state while his channel stays joined, so a check made on
  // joining alone would not pass this test.
  members.delete(userId);
  const received = new Promise((resolve) => own.on('league_left', resolve));
  sandbox.world.publish(`league:${league.league_id}`, 'roster_updated', {});
  // Goes over the same socket after the league's event. Once it has arrived, the first would have
  // arrived too, so the silence means something and no waiting time is needed.
  sandbox.world.publish(`user:${userId}`, 'league_left', {});
  await received;
  sandbox.reset();
  expect(overheard).not.toHaveBeenCalled();
});

test('what nobody can read ends one connection at most', async () => {
  const token = await signIn('ada', 'touchdown1');
  // Spells out the subprotocol that carries the token, since the plain WebSocket below does
  // without the Phoenix client.
  const bearer = `base64url.bearer.phx.${Buffer.from(token).toString('base64url')}`;
  const closeAfter = (message: string | Buffer) =>
    new Promise((resolve) => {
      const socket = new WebSocket(`${sandbox.urls.socket}/websocket`, ['phoenix', bearer]);
      // binary: false sends even a Buffer as a text frame, so the byte 0xff arrives as text that
      // is not valid UTF-8.
      socket.on('open', () => socket.send(message, { binary: false }));
      socket.on('close', resolve);
    });
  // The topic, third in the list, is an object instead of a string. Close code 1003 stands for
  // data that cannot be accepted, 1007 for text in a broken encoding.
  expect(await closeAfter('[null, "1", {}, "phx_join", {}]')).toBe(1003);
  expect(await closeAfter(Buffer.from([0xff]))).toBe(1007);
  // A fresh connection still gets an answer, so the server has outlived both closes. The topic is
  // named after a property that ordinary objects inherit, and must be refused like any unknown
  // one.
  expect(await join(connect(sandbox.urls.socket, token).channel('__proto__:1'))).toBe(
    'unauthorized',
  );
  expect((await send(`${sandbox.urls.content}//`)).status).toBe(404);
});

test('presence follows the devices of a person', async () => {
  const token = await signIn('ada', 'touchdown1');
  const { user_id } = personNamed('ada');
  const topic = `presence_presence:${user_id}`;
  const channel = connect(sandbox.urls.presence, token).channel(topic);
  const presence = new Presence(channel);
  // metas has one entry for each connection, so [2] means one person with two devices, not two
  // people.
  const devices = () => presence.list((_id, { metas }) => metas.length);
  const synced = () => new Promise<void>((resolve) => presence.onSync(resolve));

  // Called before the step that causes the change, so the sync cannot come before somebody waits
  // for it. Each call replaces the listener of the one before.
  let change = synced();
  await join(channel);
  await change;
  expect(devices()).toEqual([1]);

  change = synced();
  // A second socket with the same token counts as another device of the same person.
  const second = connect(sandbox.urls.presence, token);
  await join(second.channel(topic));
  await change;
  expect(devices()).toEqual([2]);

  change = synced();
  second.disconnect();
  await change;
  expect(devices()).toEqual([1]);
});

test('trouble can be ordered for the next requests of a name', async () => {
  const order = (command: string, body: object) =>
    send(`${sandbox.urls.api}/control/${command}`, { body: JSON.stringify(body) });

  await order('refuse', { operation: 'app_info', message: 'Not today.' });
  expect((await ask('{ app_info }')).errors).toMatchObject([{ message: 'Not today.' }]);
  // The order was used up by the request before, so this one is answered as usual.
  expect((await ask('{ app_info }')).errors).toBeUndefined();

  await order('drop', { operation: 'app_info' });
  // A dropped request gives no status to look at, so ask itself rejects.
  await expect(ask('{ app_info }')).rejects.toThrow();
});

test('the clock goes ahead or runs fast on command, and nonsense is refused', async () => {
  const order = (command: string, body: object) =>
    send(`${sandbox.urls.api}/control/${command}`, { body: JSON.stringify(body) });
  const start = sandbox.world.now();
  await order('clock', { hours: 1 });
  // Not an exact match, because the clock may run on between the two readings.
  expect(sandbox.world.now()).toBeGreaterThanOrEqual(start + HOUR);
  // start now lies an hour back, and the clock refuses to go there.
  expect((await order('clock', { now: start })).status).toBe(400);

  // One hour is left until this moment. At 36,000 times the usual pace it passes in 3,600,000 /
  // 36,000 = 100 milliseconds.
  const reached = new Promise<void>((resolve) => sandbox.world.at(start + 2 * HOUR, resolve));
  await order('play', { speed: 36_000 });
  await reached;

  expect((await order('reset', { phases: { nfl: 'soon' } })).status).toBe(400);
  // Puts the clock back for the tests that follow.
  sandbox.reset();
});

test('an uploaded picture is served, a page that could run is refused', async () => {
  const token = await signIn('ada', 'touchdown1');
  const upload = async (type: string) => {
    // A multipart body written by hand: the first empty line parts the headers from the content,
    // and the last one makes the body end with a line break once all are joined by \r\n.
    const lines = [
      '--edge',
      `Content-Disposition: form-data; name="file"; filename="a"\r\nContent-Type: ${type}`,
      '',
      'content',
      '--edge--',
      '',
    ];
    const { text } = await send(`${sandbox.urls.api}/upload`, {
      headers: { 'Content-Type': 'multipart/form-data; boundary=edge', Authorization: token },
      body: lines.join('\r\n'),
    });
    return JSON.parse(text);
  };
  const { url } = await upload('image/png');
  // Fetched without a token: the address alone is enough to see a picture.
  expect((await send(url)).text).toBe('content');
  // A browser could run scripts in an HTML page, so this type is refused though the content is the
  // same.
  expect((await upload('text/html')).errors[0].code).toBe('unsupported_type');
});
