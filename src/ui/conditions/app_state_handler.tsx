/*
 * Turns app state messages from the bus into callbacks about changes. The subscription is set up
 * with an empty dependency list, so it reaches the callbacks through a ref that follows the latest
 * props, and the previous state is kept in a second ref.
 */
import { useRef } from 'react';
import { useMessageBus } from '../hooks/use_message_bus';
import { useSyncedRef } from '../hooks/use_synced_ref';

interface AppStateCallbacks {
  onGoingIntoBackground?: () => void;
  onComingBackFromBackground?: () => void;
  onComingBackFromInactive?: () => void;
}

/**
 * The order of the tests matters: from "background" to "inactive" already counts as coming back,
 * and "active" after that is reported separately. "Active" to "inactive" yields nothing.
 */
function callbackFor(last: string | undefined, next: string): keyof AppStateCallbacks | undefined {
  if (next === 'background') return 'onGoingIntoBackground';
  if (last === 'background') return 'onComingBackFromBackground';
  if (last === 'inactive' && next === 'active') return 'onComingBackFromInactive';
}

/** Draws nothing, and tells its owner when the app leaves the foreground and comes back. */
export function AppStateHandler(callbacks: AppStateCallbacks) {
  const latestRef = useSyncedRef(callbacks);
  const last = useRef<string>(undefined);
  useMessageBus(
    (stream) =>
      stream
        .filter(({ type, action }) => type === 'app_event' && action === 'app_state_change')
        .subscribe(({ value }) => {
          if (!value || value === last.current) return;
          const name = callbackFor(last.current, value);
          last.current = value;
          if (name) latestRef.current[name]?.();
        }),
    [],
  );
  return null;
}
