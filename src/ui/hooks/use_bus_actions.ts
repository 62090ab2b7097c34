import type { MessageBusEvent } from '@/core/message_bus';
import { useMessageBus } from './use_message_bus';
import { useSyncedRef } from './use_synced_ref';

type Handlers = Partial<Record<string, (event: MessageBusEvent) => void>>;

/**
 * Hears what the views around one thing tell each other: a handler for each action of the type. Of
 * each event, the field `subject` names the thing that it is about.
 */
export function useBusActions(
  type: string,
  subject: string,
  id: string | number | undefined,
  handlers: Handlers,
) {
  const latest = useSyncedRef(handlers);
  useMessageBus(
    (stream) =>
      stream
        .filter((event) => event.type === type && event[subject] === id)
        .subscribe((event) => latest.current[event.action ?? '']?.(event)),
    [type, subject, id],
  );
}
