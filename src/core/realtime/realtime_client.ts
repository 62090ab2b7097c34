import type { Channel, Socket } from 'phoenix';
import { callListener } from '@/core/crash';
import { Duration } from '@/utils/duration';
import { once } from '@/utils/once';
import { wait } from '@/utils/wait';
import { withinTime } from '@/utils/within_time';

type Payload = Record<string, unknown>;
// biome-ignore lint/suspicious/noExplicitAny: each event has a payload of its own
type EventHandler = (payload: any) => void;

/** One holder's view of a topic. */
export interface SocketChannel {
  readonly topic: string;
  /**
   * Events arrive from `topic_joined` on, which comes again after every break. Whoever may not hear
   * them gets `topic_refused`, again at each further try.
   */
  join(): void;
  on(event: string, handler: EventHandler): void;
  /** Tells the server something. Lost during a break: say at `topic_joined` what still holds. */
  push(event: string, payload: object): void;
  /** No event arrives after this. */
  leave(): void;
}

/** A topic that somebody holds. The server knows it once, however many hold it. */
interface HeldTopic {
  params: Payload;
  holders: Set<Map<string, EventHandler[]>>;
  channel?: Channel;
}

/** Our own event: unlike the server's reply, it also reaches a holder who comes later. */
const JOINED = 'topic_joined';
const REFUSED = 'topic_refused';

function tell(handlers: Map<string, EventHandler[]>, event: string, payload: unknown): void {
  for (const handler of handlers.get(event) ?? []) callListener(handler, payload);
}

let getToken: () => string | undefined | null = () => undefined;

/** Where the clients find the session token, each time they connect. */
export function setRealtimeToken(readToken: typeof getToken): void {
  getToken = readToken;
}

const LOAD_INTERVAL = Duration.seconds(5);

/** Milliseconds between the tries to come back. A live draft doesn't wait for anybody. */
const RECONNECT_PAUSES = [10, 50, 100, 200, 400, 800];
const LONGEST_PAUSE = 1000;

const LONGEST_ANSWER = Duration.seconds(3);

const getReconnectPause = (tries: number) => RECONNECT_PAUSES[tries - 1] ?? LONGEST_PAUSE;

/** The protocol's code comes with the first channel: like a connection, it is tried for until then. */
const loadProtocol = once(async () => {
  for (;;) {
    try {
      return await import('phoenix');
    } catch {
      await wait(LOAD_INTERVAL);
    }
  }
});

/**
 * A connection to a gateway that opens with the first topic held, and comes back by itself with all
 * that are held after a break.
 */
export class RealtimeClient {
  private socket?: Socket;
  private address?: string;
  private openedAt = 0;
  private readonly topics = new Map<string, HeldTopic>();

  constructor(private readonly getAddress: () => string) {}

  /** Moves the held topics to the gateway of the present environment, if that has changed. */
  init(): void {
    if (!this.socket || this.address === this.getAddress()) return;
    this.closeSocket();
    this.joinHeldTopics();
  }

  /**
   * Connects anew at once, in place of waiting for the next try: for when the device's network is
   * back. A connection that still looks open may have died with the old network, unless it has been
   * opened since that was lost.
   */
  reconnect(lostAt = Date.now()): void {
    const { socket } = this;
    if (!socket || (socket.isConnected() && this.openedAt > lostAt)) return;
    socket.replaceTransport(WebSocket);
    socket.connect();
  }

  /**
   * Connects anew if the gateway doesn't answer: for when the device has slept. A connection that
   * died meanwhile looks open, and the next heartbeat would notice it only after half a minute.
   */
  async check(): Promise<void> {
    const { socket } = this;
    if (!socket?.isConnected()) return;
    let opening = '';
    const answer = new Promise<true>((resolve) => {
      socket.ping(() => resolve(true));
      // Meanwhile it may have come back by itself.
      opening = socket.onOpen(() => resolve(true));
    });
    const isAlive = await withinTime(answer, LONGEST_ANSWER);
    socket.off([opening]);
    if (!isAlive && socket === this.socket) this.reconnect();
  }

  get heldTopics(): string[] {
    return [...this.topics.keys()];
  }

  openChannel(topic: string, params: Payload = {}): SocketChannel {
    const handlers = new Map<string, EventHandler[]>();
    return {
      topic,
      join: () => this.hold(topic, params, handlers),
      on: (event, handler) => {
        handlers.set(event, [...(handlers.get(event) ?? []), handler]);
      },
      push: (event, payload) => {
        const channel = this.topics.get(topic)?.channel;
        if (channel?.state === 'joined') channel.push(event, payload);
      },
      leave: () => this.release(topic, handlers),
    };
  }

  /** Ends all channels. The next one that is joined connects again. */
  disconnect(): void {
    // A socket takes a while to close, and goes on delivering until then.
    for (const held of this.topics.values()) held.holders.clear();
    this.closeSocket();
    this.topics.clear();
  }

  private hold(topic: string, params: Payload, handlers: Map<string, EventHandler[]>): void {
    const held = this.topics.get(topic) ?? { params, holders: new Set() };
    if (held.channel?.state === 'joined' && !held.holders.has(handlers)) tell(handlers, JOINED, {});
    held.holders.add(handlers);
    if (this.topics.has(topic)) return;
    this.topics.set(topic, held);
    this.joinHeldTopics();
  }

  private release(topic: string, handlers: Map<string, EventHandler[]>): void {
    const held = this.topics.get(topic);
    if (!held?.holders.delete(handlers) || held.holders.size > 0) return;
    this.topics.delete(topic);
    held.channel?.leave();
  }

  private async joinHeldTopics(): Promise<void> {
    const protocol = await loadProtocol();
    for (const [topic, held] of this.topics) {
      if (held.channel) continue;
      this.socket ??= this.connect(protocol.Socket);
      held.channel = this.joinTopic(this.socket, topic, held);
    }
  }

  private joinTopic(socket: Socket, topic: string, held: HeldTopic): Channel {
    const channel = socket.channel(topic, held.params);
    const tellAll = (event: string, payload: unknown) => {
      for (const handlers of [...held.holders]) tell(handlers, event, payload);
    };
    channel.onMessage = (event, payload) => {
      tellAll(event, payload);
      return payload;
    };
    channel
      .join()
      .receive('ok', () => tellAll(JOINED, {}))
      // Any other fault may be over at the next try.
      .receive('error', ({ reason }) => reason === 'unauthorized' && tellAll(REFUSED, {}));
    return channel;
  }

  private connect(ProtocolSocket: typeof Socket): Socket {
    this.address = this.getAddress();
    // The library takes a function here, as it does for parameters, and calls it per connection.
    const authToken = (() => getToken() ?? '') as unknown as string;
    const socket = new ProtocolSocket(this.address.replace(/^http/, 'ws'), {
      authToken,
      reconnectAfterMs: getReconnectPause,
    });
    socket.onOpen(() => {
      this.openedAt = Date.now();
    });
    socket.connect();
    return socket;
  }

  private closeSocket(): void {
    this.socket?.disconnect();
    // A channel that is not left keeps its timers: for an answer, and for joining again.
    for (const held of this.topics.values()) {
      held.channel?.leave();
      held.channel = undefined;
    }
    this.socket = undefined;
  }
}
