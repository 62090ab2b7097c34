import { useState } from 'react';
import { useMessageBus } from './use_message_bus';
import { useSyncedRef } from './use_synced_ref';

declare module '@/core/message_bus/message_stream' {
  interface BusEvents {
    stack_navigator_with_forward_history: { 'swipe:start': object; 'swipe:end': object };
  }
}

const flagByAction: Record<string, boolean> = { 'swipe:start': true, 'swipe:end': false };

/** Whether a finger is swiping forward through the history of a stack. */
export function useIsStackNavigatorWithForwardHistorySwipeActive() {
  const [isStackSwipeActive, setIsStackSwipeActive] = useState(false);
  useMessageBus(
    (stream) =>
      stream
        .filter(({ type }) => type === 'stack_navigator_with_forward_history')
        .subscribe(({ action = '' }) =>
          setIsStackSwipeActive((current) => flagByAction[action] ?? current),
        ),
    [],
  );
  return { isStackSwipeActive, isStackSwipeActiveRef: useSyncedRef(isStackSwipeActive) };
}
