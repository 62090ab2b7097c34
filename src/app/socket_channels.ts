import { logExceptionMessage } from '@/core/crash';
import {
  mainSocket,
  presenceSocket,
  type RealtimeClient,
  type SocketChannel,
} from '@/core/realtime';
import type { AppDispatch, Operation, StoreAction } from '@/core/store';
import { Duration } from '@/utils/duration';
import { isRecord } from '@/utils/records';
import { throttle } from '@/utils/time_windows';

/** What each named event of a topic dispatches. */
export type TopicEvents = readonly (readonly [
  event: string,
  createAction: (payload: never) => StoreAction | Operation<unknown>,
])[];

interface ConnectionListener {
  /** The connection broke; the client itself will try to bring it back. */
  onInterrupted: () => void;
  /** It is back. What happened meanwhile was not heard. */
  onResumed: () => void;
}

/** A connection or a topic that breaks each time it is back would never stop asking for all. */
const BETWEEN_RETURNS = Duration.seconds(5);

interface WantedTopics {
  main: Record<string, TopicEvents>;
  presence: Record<string, TopicEvents>;
}

/** The realtime topics that a signed-in user follows, each joined once. */
export class SocketChannels {
  private readonly held = new Map<string, SocketChannel>();
  private isInterrupted = false;
  private readonly tellOfReturn = throttle(BETWEEN_RETURNS, () => this.listener.onResumed());

  constructor(
    private readonly dispatch: AppDispatch,
    private readonly listener: ConnectionListener,
  ) {}

  /** Joins the topics that are new and leaves those that are no longer wanted. */
  follow({ main, presence }: WantedTopics): void {
    for (const topic of this.held.keys()) {
      if (!(topic in main) && !(topic in presence)) this.leave(topic);
    }
    for (const [topic, events] of Object.entries(main)) this.join(mainSocket, topic, events);
    for (const [topic, events] of Object.entries(presence))
      this.join(presenceSocket, topic, events);
  }

  leaveAll(): void {
    this.tellOfReturn.cancel();
    for (const topic of this.held.keys()) this.leave(topic);
    mainSocket.disconnect();
    presenceSocket.disconnect();
  }

  private join(client: RealtimeClient, topic: string, events: TopicEvents): void {
    if (this.held.has(topic)) return;
    const channel = client.openChannel(topic, {});
    this.held.set(topic, channel);
    for (const [event, createAction] of events) {
      channel.on(event, (payload) => {
        // Reducers lay a payload over what they hold: of a text or a list they would keep the pieces.
        if (isRecord(payload)) this.dispatch(createAction(payload as never) as StoreAction);
        else logExceptionMessage(`The payload of "${event}" is no record`);
      });
    }
    if (client === mainSocket) this.watchForBreaks(channel);
    channel.join();
  }

  /** Every topic tells of a break and of its end. The first one speaks for all. */
  private watchForBreaks(channel: SocketChannel): void {
    channel.on('phx_error', () => {
      if (this.isInterrupted) return;
      this.isInterrupted = true;
      this.listener.onInterrupted();
    });
    channel.on('phx_reply', ({ status }) => {
      if (!this.isInterrupted || status !== 'ok') return;
      this.isInterrupted = false;
      this.tellOfReturn();
    });
  }

  private leave(topic: string): void {
    this.held.get(topic)?.leave();
    this.held.delete(topic);
  }
}
