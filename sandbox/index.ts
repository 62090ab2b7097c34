/*
 * Runs a small platform on localhost: one world, with an API server, a content server and two
 * socket servers around it. World, sockets and presence reach one another through closures, so
 * that an event in the world goes out to the sockets, and what happens on a topic leads back to
 * the domain that has its kind. The servers start one after another, because the world takes its
 * addresses from them before it is seeded. The returned object steers the clock, the reset and the
 * shutdown.
 */
import type { Server } from 'node:http';
import { VERIFICATION_CODE } from './accounts/contacts';
import { DEMO_PEOPLE } from './accounts/people';
import { findTokenOwner, renewToken } from './accounts/tokens';
import type { Person, Setup, World } from './domain';
import { DOMAINS } from './domains';
import { mergeTables } from './merge_tables';
import { createApiServer } from './server/api';
import { createContentServer } from './server/content';
import { createControl } from './server/control';
import { Faults } from './server/faults';
import { close, listen } from './server/http';
import { createPresence } from './server/presence';
import { createSocketServer } from './server/sockets';
import type { FileStore } from './server/uploads';
import { createWorld } from './world';

const PRESENCE_PREFIX = 'presence_';

/** Where the client expects a local platform; 0 takes any free port. */
const DEFAULT_PORTS = { api: 4000, socket: 4100, presence: 4101, content: 4200 };

type Ports = typeof DEFAULT_PORTS;

export interface Sandbox {
  urls: { api: string; socket: string; presence: string; content: string };
  world: World;
  /** Whether an ordered fault has yet to meet its request. */
  isFaultWaiting(): boolean;
  /** Starts the world afresh, connections stay. */
  reset(setup?: Setup): void;
  /** Moves the clock ahead and plays all that lies between. */
  moveClock(time: number): void;
  stop(): Promise<void>;
}

export async function startSandbox(
  options: { ports?: Partial<Ports>; quiet?: boolean; usual?: Omit<Setup, 'now'> } = {},
): Promise<Sandbox> {
  const ports = { ...DEFAULT_PORTS, ...options.ports };
  const faults = new Faults();
  const files: FileStore = new Map();
  // The callback reads `world`, which is declared below, so nothing may call it before createWorld
  // has returned.
  const presence = createPresence(() => world.now());
  // `sockets` does not exist yet either: an event published while the world is still being built
  // would throw.
  const handle = createWorld(
    DOMAINS,
    (...event) => sockets.publish(...event),
    options.usual,
    (topic, person) => presence.visit(PRESENCE_PREFIX + topic, person),
  );
  const { world } = handle;
  const identify = (token: string | undefined) => findTokenOwner(world, token);
  const topics = mergeTables(
    'topic',
    DOMAINS.map((domain) => domain.topics),
  );

  // `league:7` asks the entry for `league` about the id `7`. Without a colon the id is empty, and
  // an unknown kind is refused instead of throwing.
  function mayJoin(topic: string, person: Person): boolean {
    const [kind, id = ''] = topic.split(':');
    return topics.get(kind)?.(id, person, world) ?? false;
  }

  const inTopics = mergeTables(
    'topic',
    DOMAINS.map(({ inTopic }) => inTopic),
  );
  const placeOf = (topic: string) => {
    const [kind, id = ''] = topic.split(':');
    return { calls: inTopics.get(kind), id };
  };

  const sockets = createSocketServer({
    identify,
    mayJoin,
    onJoin(topic, member) {
      const { calls, id } = placeOf(topic);
      calls?.joined?.(id, member, world);
    },
    onLeave(topic, member) {
      const { calls, id } = placeOf(topic);
      calls?.left?.(id, member, world);
    },
    onEvent(topic, member, event, payload) {
      const { calls, id } = placeOf(topic);
      return calls?.said?.[event]?.(id, member, payload, world);
    },
  });
  const presenceSockets = createSocketServer({
    identify,
    // `presence_league:7` is open to whoever may join `league:7`; a topic without the prefix is
    // refused.
    mayJoin: (topic, person) =>
      topic.startsWith(PRESENCE_PREFIX) && mayJoin(topic.slice(PRESENCE_PREFIX.length), person),
    ...presence,
  });

  // Holds the servers that do listen, so that stop() leaves out those that never started.
  const started: Server[] = [];
  async function start(server: Server, port: number): Promise<string> {
    // With port 0 the system chooses, so the address is built from the port found, not the one
    // asked for.
    const found = await listen(server, port);
    started.push(server);
    return `http://localhost:${found}`;
  }

  async function stop() {
    handle.stop();
    // Sockets go first, since a Node server finishes closing only once its connections have ended.
    sockets.stop();
    presenceSockets.stop();
    await Promise.all(started.map(close));
  }

  try {
    const content = await start(createContentServer(handle, files), ports.content);
    // Item types build their asset addresses from this, and seeded gift cards keep a copy, so it
    // must be set before seedAll().
    world.contentUrl = content;
    const cut = (userId: string, milliseconds: number) => {
      for (const server of [sockets, presenceSockets]) server.cut(userId, milliseconds);
    };
    const control = createControl(DOMAINS, handle, faults, cut);
    const settings = { world, domains: DOMAINS, faults, control, files, identify, renewToken };
    const urls = {
      api: await start(createApiServer(settings), ports.api),
      socket: `${await start(sockets.server, ports.socket)}/socket`,
      presence: `${await start(presenceSockets.server, ports.presence)}/socket`,
      content,
    };
    world.apiUrl = urls.api;
    if (!options.quiet) {
      // Whoever signs up before that would be taken for one of the made-up people, and given a team.
      handle.seedAll();
      console.log(greeting(urls.api));
    }
    // A function, because the flag changes with the faults; its value read here would stay as it
    // was at the start.
    const isFaultWaiting = () => faults.isWaiting;
    return { urls, world, isFaultWaiting, reset: handle.reset, moveClock: handle.moveClock, stop };
  } catch (error) {
    // If, say, the third port is taken, the first two servers are closed before the caller gets
    // the error.
    await stop();
    throw error;
  }
}

function greeting(address: string): string {
  const people = DEMO_PEOPLE.map(({ displayName, password }) => `"${displayName}" / "${password}"`);
  return [
    `The sandbox answers at ${address}`,
    `Sign in as ${people.join(' or ')}; every verification code is ${VERIFICATION_CODE}.`,
  ].join('\n');
}
