import { useMessageBus } from './use_message_bus';
import { useSyncedRef } from './use_synced_ref';

/** Whoever leads to another screen closes the sheets first; a layer that would cover it goes too. */
export function useCloseWithSheets(onClose: () => void): void {
  const closeRef = useSyncedRef(onClose);
  useMessageBus(
    (stream) =>
      stream
        .filter(({ type, action }) => type === 'global_modal' && action === 'close')
        .subscribe(() => closeRef.current()),
    [],
  );
}
