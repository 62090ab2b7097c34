import type { BusEvents } from '@/core/message_bus';
import { useMessageBus } from './use_message_bus';
import { useSyncedRef } from './use_synced_ref';

export type BusHandlers<Type extends keyof BusEvents> = {
  [Action in keyof BusEvents[Type]]?: (event: BusEvents[Type][Action]) => void;
};

type Handlers = Partial<Record<string, (event: object) => void>>;

/**
 * Hears what the views around one thing tell each other: a handler for each action of the type. Of
 * each event, the field `subject` names the thing that it is about.
 */
export function useBusActions<Type extends keyof BusEvents>(
  type: Type,
  subject: string,
  id: string | number | undefined,
  handlers: BusHandlers<Type>,
) {
  const latestRef = useSyncedRef(handlers);
  useMessageBus(
    (stream) =>
      stream
        .filter((event) => event.type === type && event[subject] === id)
        .subscribe((event) => (latestRef.current as Handlers)[event.action ?? '']?.(event)),
    [type, subject, id],
  );
}
