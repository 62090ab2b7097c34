import { callListener } from '@/core/crash';

/** Anything that travels on the bus; what else it carries depends on its type. */
export interface MessageBusEvent {
  type: string;
  action?: string;
  // biome-ignore lint/suspicious/noExplicitAny: each type of event carries fields of its own
  [field: string]: any;
}

type Predicate = (event: MessageBusEvent) => boolean;
type Handler = (event: MessageBusEvent) => void;

export interface MessageSubscription {
  dispose(): void;
}

class MessageStream {
  constructor(
    private readonly handlers = new Set<Handler>(),
    private readonly admits: Predicate = () => true,
  ) {}

  /** Delivers the event at once, in the order of subscription. Nobody gets it later. */
  onNext(event: MessageBusEvent): void {
    // Whoever subscribes meanwhile comes too late for this event, whoever leaves is spared it.
    for (const handler of [...this.handlers]) {
      if (this.handlers.has(handler)) callListener(handler, event);
    }
  }

  filter(predicate: Predicate): MessageStream {
    return new MessageStream(this.handlers, (event) => this.admits(event) && predicate(event));
  }

  /** Of a handler in a time window (`debounce`, `throttle`, `gather`), what waits ends with it. */
  subscribe(handler: Handler & { cancel?: () => void }): MessageSubscription {
    const handleAdmitted: Handler = (event) => {
      if (this.admits(event)) handler(event);
    };
    this.handlers.add(handleAdmitted);
    return {
      dispose: () => {
        this.handlers.delete(handleAdmitted);
        handler.cancel?.();
      },
    };
  }
}

/**
 * Joins parts of the app that do not know each other.
 *
 *     const subscription = messageStream.filter(({ type }) => type === 'toast').subscribe(show);
 *     subscription.dispose();
 */
export const messageStream = new MessageStream();
