import { callListener } from '@/core/crash';

/**
 * All that travels on the bus: by type and action, what an event carries. Whoever owns a type adds
 * it here. The action '' stands for none.
 */
// biome-ignore lint/suspicious/noEmptyInterface: filled by the owners
export interface BusEvents {}

type BusEventType = keyof BusEvents;

/** An event as it is sent. */
export type BusEvent<Type extends BusEventType = BusEventType> = {
  [Each in Type]: {
    [Action in keyof BusEvents[Each]]: { type: Each } & (Action extends ''
      ? unknown
      : { action: Action }) &
      BusEvents[Each][Action];
  }[keyof BusEvents[Each]];
}[Type];

/** And as it is heard, before anybody knows which it is. */
export type MessageBusEvent = {
  [Type in BusEventType]: {
    type: Type;
    action?: Exclude<keyof BusEvents[Type], ''>;
    // biome-ignore lint/suspicious/noExplicitAny: each type of event carries fields of its own
    [field: string]: any;
  };
}[BusEventType];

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
  onNext(event: BusEvent): void {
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
