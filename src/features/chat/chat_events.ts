import type { MessageBusEvent } from '@/core/message_bus';
import { useMessageBus, useSyncedRef } from '@/ui/hooks';

type Handlers = Partial<Record<string, (event: MessageBusEvent) => void>>;

/** Hears what the views of one chat tell each other: a handler for each action of the type. */
export function useChatEvents(type: string, parentId: string | undefined, handlers: Handlers) {
  const latest = useSyncedRef(handlers);
  useMessageBus(
    (stream) =>
      stream
        .filter((event) => event.type === type && event.parentId === parentId)
        .subscribe((event) => latest.current[event.action ?? '']?.(event)),
    [type, parentId],
  );
}
