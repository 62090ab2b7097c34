/*
 * Takes WebSocket connections from known people and passes messages between them and the topics
 * they join. An upgrade request is checked once, then each frame is parsed, answered and, after a
 * successful join, announced through `onJoin`. `topics` holds who has joined what, `people` whose
 * each open socket is. A `phx_leave`, a repeated join and a closed socket all end a membership
 * through `leave`, which calls `onLeave`.
 */
import { createServer, type IncomingMessage, type Server } from 'node:http';
import { type WebSocket, WebSocketServer } from 'ws';
import type { Member, Person, World } from '../domain';
import { isAllowedOrigin } from './http';

export interface SocketSettings {
  identify(token: string | undefined): Person | undefined;
  /**
   * Asked at a join, and again before an event is passed on or a published message sent, so a
   * right can end while the device stays joined.
   */
  mayJoin(topic: string, person: Person): boolean;
  onJoin?(topic: string, member: Member): void;
  onLeave?(topic: string, member: Member): void;
  /** Answers an event that a device sends to a topic it has joined; `undefined` if nobody knows it. */
  onEvent?(topic: string, member: Member, event: string, payload: object): object | undefined;
}

export interface SocketServer {
  server: Server;
  publish: World['publish'];
  /** Drops somebody's connections, and takes no new ones for so long. */
  cut(userId: string, milliseconds: number): void;
  stop(): void;
}

type Message = [
  joinReference: string | null,
  reference: string | null,
  topic: string,
  event: string,
  payload: object,
];

const TOKEN_PREFIX = 'base64url.bearer.phx.';
const PATH = '/socket/websocket';

/** A listener for topics and events, in the channel protocol that the client's library speaks. */
export function createSocketServer(settings: SocketSettings): SocketServer {
  const topics = new Map<string, Map<WebSocket, Member>>();
  const people = new Map<WebSocket, Person>();
  /** User id → until when, in real time, his connections are refused. */
  const cutOff = new Map<string, number>();
  // `noServer` leaves the upgrade to the handler below, which can refuse first. The fixed protocol
  // name keeps the one that carries the token out of the response.
  const sockets = new WebSocketServer({ noServer: true, handleProtocols: () => 'phoenix' });

  const server = createServer((_request, response) => response.writeHead(426).end());
  server.on('upgrade', (request, stream, head) => {
    const person = settings.identify(tokenOf(request));
    const isExpected = request.url?.startsWith(PATH) && isAllowedOrigin(request.headers.origin);
    if (!person || !isExpected || Date.now() < (cutOff.get(person.user_id) ?? 0)) {
      // Both listeners stand before the write: an `error` that nobody listens for would end the
      // process, and `finish` destroys the stream only once the refusal is written out.
      stream.once('error', () => stream.destroy());
      stream.once('finish', () => stream.destroy());
      stream.end('HTTP/1.1 403 Forbidden\r\nContent-Length: 0\r\nConnection: close\r\n\r\n');
      return;
    }
    sockets.handleUpgrade(request, stream, head, (socket) => welcome(socket, person));
  });

  function welcome(socket: WebSocket, person: Person) {
    people.set(socket, person);
    // The socket closes by itself after a frame that nobody can read.
    socket.on('error', () => undefined);
    socket.on('message', (data) => {
      const message = parseMessage(String(data));
      if (!message) return socket.close(1003, 'Not a message');
      const [joinReference, reference, topic] = message;
      const { status, response } = answer(socket, person, message);
      // The reply goes out before `onJoin` runs, so whatever that sends to the new member arrives
      // after the "ok" of his join.
      send(socket, [joinReference, reference, topic, 'phx_reply', { status, response }]);
      if (message[3] === 'phx_join' && status === 'ok') {
        const member = topics.get(topic)?.get(socket);
        if (member) settings.onJoin?.(topic, member);
      }
    });
    socket.on('close', () => {
      people.delete(socket);
      // `leave` may delete the very topic that the loop stands on; a Map's iterator allows that
      // and still reaches the remaining ones.
      for (const topic of topics.keys()) leave(socket, topic);
    });
  }

  function answer(
    socket: WebSocket,
    person: Person,
    [joinReference, , topic, event, payload]: Message,
  ) {
    if (event === 'heartbeat') return { status: 'ok', response: {} };
    if (event === 'phx_leave') {
      leave(socket, topic);
      return { status: 'ok', response: {} };
    }
    if (event !== 'phx_join') {
      // A right may have ended since the joining.
      const member = settings.mayJoin(topic, person) && topics.get(topic)?.get(socket);
      // No right, no membership, no handler and an event nobody knows all end in the same error.
      const response = member && settings.onEvent?.(topic, member, event, payload);
      if (response) return { status: 'ok', response };
      return { status: 'error', response: { reason: 'unknown event' } };
    }
    if (!settings.mayJoin(topic, person)) {
      return { status: 'error', response: { reason: 'unauthorized' } };
    }
    // A second join replaces the first, whose `onLeave` runs here. The map is looked up only
    // afterwards, because `leave` drops a topic that it empties, and a member added to the dropped
    // map would never be reached.
    leave(socket, topic);
    const members = topics.get(topic) ?? new Map<WebSocket, Member>();
    topics.set(topic, members);
    members.set(socket, {
      person,
      send: (name, payload) => send(socket, [joinReference, null, topic, name, payload]),
    });
    return { status: 'ok', response: {} };
  }

  function leave(socket: WebSocket, topic: string) {
    const members = topics.get(topic);
    const member = members?.get(socket);
    if (!members || !member) return;
    members.delete(socket);
    if (members.size === 0) topics.delete(topic);
    // Runs when the member is already out, so a message published from here doesn't reach him.
    settings.onLeave?.(topic, member);
  }

  return {
    server,
    publish(topic, event, payload, reaches = () => true) {
      const members = topics.get(topic);
      if (!members) return;
      for (const [socket, { person }] of members) {
        // A right may have ended since the joining, as when somebody has left a league.
        if (!reaches(person) || !settings.mayJoin(topic, person)) continue;
        // A function makes the payload for each recipient, so two people can get different content
        // from one call.
        const content = typeof payload === 'function' ? payload(person) : payload;
        send(socket, [null, null, topic, event, content]);
      }
    },
    cut(userId, milliseconds) {
      cutOff.set(userId, Date.now() + milliseconds);
      // The refusal is set before the sockets end, so an immediate reconnection fails. The `close`
      // handler of each socket then clears its memberships.
      for (const [socket, person] of people) if (person.user_id === userId) socket.terminate();
    },
    stop() {
      for (const socket of sockets.clients) socket.terminate();
    },
  };
}

function send(socket: WebSocket, message: Message) {
  socket.send(JSON.stringify(message));
}

/**
 * An array of five with a text in third place, such as ["1","2","room:5","heartbeat",{}], is a
 * message; other JSON and broken text give `undefined`, which closes the socket.
 */
function parseMessage(text: string): Message | undefined {
  try {
    const message: unknown = JSON.parse(text);
    if (Array.isArray(message) && message.length === 5 && typeof message[2] === 'string') {
      return message as Message;
    }
  } catch {
    // Whoever sends anything else is disconnected.
  }
  return undefined;
}

/** The token travels among the sub-protocols, where neither logs nor histories keep it. */
function tokenOf(request: IncomingMessage): string | undefined {
  // From "phoenix, base64url.bearer.phx.YWJj" comes the token "abc". Without such an entry the
  // result is `undefined`, which `identify` has to judge.
  const protocols = request.headers['sec-websocket-protocol']?.split(/\s*,\s*/) ?? [];
  const encoded = protocols.find((protocol) => protocol.startsWith(TOKEN_PREFIX));
  return encoded && Buffer.from(encoded.slice(TOKEN_PREFIX.length), 'base64').toString('utf8');
}
