import { type DependencyList, useLayoutEffect } from 'react';
import { messageStream } from '@/core/message_bus';

type Stream = typeof messageStream;

/**
 * Listens to the message bus for as long as the component is mounted:
 *
 *     useMessageBus((stream) => stream.filter(isToast).subscribe(show), []);
 */
export function useMessageBus(
  subscribe: (stream: Stream) => { dispose: () => void },
  dependencies: DependencyList,
): Stream {
  useLayoutEffect(() => {
    const subscription = subscribe(messageStream);
    return () => subscription.dispose();
    // biome-ignore lint/correctness/useExhaustiveDependencies: the caller's list decides
  }, dependencies);
  return messageStream;
}
