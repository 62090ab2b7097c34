/*
 * Drives a RealtimeClient over real WebSocket connections to small local gateways that speak the
 * message format of Phoenix channels. A gateway logs each connection with its token and each
 * message by event and topic, and the tests compare that log with what the holders of a topic
 * heard. Every test gets two fresh gateways and a client aimed at the first. The token and the
 * address are handed over as functions, so a test can change either while the client is running.
 */
import '@/test/browser_network';
import type { AddressInfo } from 'node:net';
import { type WebSocket, WebSocketServer } from 'ws';
import { RealtimeClient, setRealtimeToken } from './realtime_client';

/**
 * `ref` pairs a reply with its request and `joinRef` names the join that a message belongs to.
 * What the gateway sends unasked has a null `ref`.
 */
type Message = [joinRef: string | null, ref: string | null, topic: string, event: string, object];

/** Accepts every topic, keeps what it was sent, and tells its members what the test says. */
async function startGateway() {
  // Port 0 lets the system choose a free port, so two gateways can run side by side. The number is
  // known only once the server listens, hence the wait before the address is built.
  const server = new WebSocketServer({ port: 0 });
  const log: string[] = [];
  const members = new Map<string, { connection: WebSocket; joinRef: string | null }>();

  server.on('connection', (connection, { headers }) => {
    // The token travels base64url-encoded in the subprotocol header, behind this prefix. Splitting
    // there leaves it as the second part; without the prefix the log shows an empty token.
    const [, token = ''] = (headers['sec-websocket-protocol'] ?? '').split('base64url.bearer.phx.');
    log.push(`connect ${Buffer.from(token, 'base64url')}`);
    connection.on('message', (text) => {
      const [joinRef, ref, topic, event]: Message = JSON.parse(String(text));
      log.push(`${event} ${topic}`);
      // A later join of the same topic replaces the earlier one, so after a reconnect `tell`
      // speaks over the newest connection and with the reference of its join.
      if (event === 'phx_join') members.set(topic, { connection, joinRef });
      const reply: Message = [joinRef, ref, topic, 'phx_reply', { status: 'ok', response: {} }];
      connection.send(JSON.stringify(reply));
    });
  });
  await new Promise((resolve) => server.once('listening', resolve));

  return {
    url: `http://localhost:${(server.address() as AddressInfo).port}/socket`,
    log,
    // Does nothing when the topic was never joined, so a test must first wait for the join to
    // appear in the log.
    tell(topic: string, event: string, payload: object) {
      const member = members.get(topic);
      const message: Message = [member?.joinRef ?? null, null, topic, event, payload];
      member?.connection.send(JSON.stringify(message));
    },
    /** The present connections stay open, and nothing comes through them any more. */
    fallSilent() {
      // Logging and replying go with the removed listener. A connection made afterwards gets a
      // listener of its own and is answered as usual.
      for (const connection of server.clients) connection.removeAllListeners('message');
    },
    dropConnections() {
      for (const connection of server.clients) connection.terminate();
    },
    close() {
      for (const connection of server.clients) connection.terminate();
      server.close();
    },
  };
}

type Gateway = Awaited<ReturnType<typeof startGateway>>;

let gateways: Gateway[];
let address: string;
let client: RealtimeClient;

beforeEach(async () => {
  gateways = [await startGateway(), await startGateway()];
  address = gateways[0].url;
  // The token belongs to the module, not to one client, so it has to be set back after tests that
  // change it.
  setRealtimeToken(() => 'token-1');
  client = new RealtimeClient(() => address);
});

afterEach(() => {
  // The client goes first: it comes back by itself after a lost connection, and would take the
  // closing gateways for such a break.
  client.disconnect();
  for (const gateway of gateways) gateway.close();
});

/**
 * Looks every 5 ms and has no limit of its own; a condition that never comes true ends with the
 * test runner's timeout.
 */
async function waitUntil(isTrue: () => boolean): Promise<void> {
  while (!isTrue()) await new Promise((resolve) => setTimeout(resolve, 5));
}

/**
 * Compares the whole log, so a surplus entry that has already arrived fails the test as well as a
 * wrong one.
 */
const waitForLog = (gateway: Gateway, log: string[]) =>
  waitUntil(() => gateway.log.length >= log.length).then(() => expect(gateway.log).toEqual(log));

/**
 * Each call opens another holder, even for a topic that is already held. `weeks` goes on filling
 * after the return.
 */
function hold(topic: string) {
  const weeks: number[] = [];
  const channel = client.openChannel(topic);
  channel.join();
  channel.on('league_updated', ({ week }) => weeks.push(week));
  return { channel, weeks };
}

it('tells each holder when it begins to hear: a late one too, and all after a break', async () => {
  const told: string[] = [];
  for (const name of ['first', 'late']) {
    const channel = client.openChannel('league:1');
    channel.on('topic_joined', () => told.push(name));
    channel.join();
    await waitUntil(() => told.includes(name));
  }
  gateways[0].dropConnections();
  // The wait may end at the third entry while four are expected, so both holders have to be told
  // of the same comeback practically together.
  await waitUntil(() => told.length > 2);
  expect(told).toEqual(['first', 'late', 'first', 'late']);
});

it('comes back with all held topics after a break, with the token of that moment', async () => {
  const [gateway] = gateways;
  const { weeks } = hold('league:1');
  await waitForLog(gateway, ['connect token-1', 'phx_join league:1']);

  // Set before the break, so that the second connection shows whether the token is asked for anew
  // or kept from the first.
  setRealtimeToken(() => 'token-2');
  gateway.dropConnections();
  await waitForLog(gateway, [
    'connect token-1',
    'phx_join league:1',
    'connect token-2',
    'phx_join league:1',
  ]);
  gateway.tell('league:1', 'league_updated', { week: 5 });
  await waitUntil(() => weeks.length > 0);
  expect(weeks).toEqual([5]);
});

it('is back at once when asked to, though the connection still looks open', async () => {
  const [gateway] = gateways;
  const { weeks } = hold('league:1');
  await waitForLog(gateway, ['connect token-1', 'phx_join league:1']);
  client.reconnect();
  // Four entries are a connect and a join, twice over. The gateway has closed nothing here, so the
  // second pair comes from `reconnect` alone.
  await waitUntil(() => gateway.log.length === 4);
  gateway.tell('league:1', 'league_updated', { week: 5 });
  await waitUntil(() => weeks.length > 0);
  expect(weeks).toEqual([5]);
});

it('finds out that a connection has died without a word', async () => {
  const [gateway] = gateways;
  hold('league:1');
  await waitForLog(gateway, ['connect token-1', 'phx_join league:1']);
  gateway.fallSilent();
  // Whatever the check sends into the silent connection is not logged, so entries three and four
  // are the new connection and its join.
  await client.check();
  await waitUntil(() => gateway.log.length === 4);
  expect(gateway.log.slice(2)).toEqual(['connect token-1', 'phx_join league:1']);
});

it('moves the held topics to another environment, and otherwise stays where it is', async () => {
  const [first, second] = gateways;
  const { weeks } = hold('league:1');
  // The address is unchanged, so this must not open a second connection. The count of connects at
  // the end of the test proves it.
  client.init();
  await waitForLog(first, ['connect token-1', 'phx_join league:1']);

  address = second.url;
  client.init();
  await waitForLog(second, ['connect token-1', 'phx_join league:1']);
  second.tell('league:1', 'league_updated', { week: 6 });
  await waitUntil(() => weeks.length > 0);
  expect(weeks).toEqual([6]);
  expect(first.log.filter((line) => line.startsWith('connect'))).toHaveLength(1);
});

it('knows a topic once, however many hold it', async () => {
  const [gateway] = gateways;
  const one = hold('score:nfl');
  const other = hold('score:nfl');
  await waitForLog(gateway, ['connect token-1', 'phx_join score:nfl']);
  // The topic is still held by the other, so nothing may be sent to the gateway yet. The exact log
  // at the end shows one join for two holders, and a leave only after the last has gone.
  one.channel.leave();
  gateway.tell('score:nfl', 'league_updated', { week: 7 });
  await waitUntil(() => other.weeks.length > 0);
  expect([one.weeks, other.weeks]).toEqual([[], [7]]);
  other.channel.leave();
  await waitForLog(gateway, ['connect token-1', 'phx_join score:nfl', 'phx_leave score:nfl']);
});

it('connects again for the next person after a disconnect', async () => {
  const [gateway] = gateways;
  hold('league:1');
  await waitForLog(gateway, ['connect token-1', 'phx_join league:1']);
  client.disconnect();
  setRealtimeToken(() => 'token-of-the-next-person');
  hold('league:2');
  await waitUntil(() => gateway.log.includes('phx_join league:2'));
  // The join of 'league:2' directly follows the new connect, so the topic held before the
  // disconnect was not taken along ahead of it.
  expect(gateway.log.slice(-2)).toEqual(['connect token-of-the-next-person', 'phx_join league:2']);
});

it('delivers nothing that was still on its way at a disconnect', async () => {
  const [gateway] = gateways;
  const { weeks } = hold('league:1');
  await waitForLog(gateway, ['connect token-1', 'phx_join league:1']);
  gateway.tell('league:1', 'league_updated', { week: 5 });
  // Runs in the same turn as the sending, so week 5 cannot have arrived yet. Waiting for the next
  // join gives it time to turn up wrongly.
  client.disconnect();
  hold('league:2');
  await waitUntil(() => gateway.log.includes('phx_join league:2'));
  expect(weeks).toEqual([]);
});
