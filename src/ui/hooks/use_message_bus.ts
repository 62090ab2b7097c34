import { type DependencyList, useEffect, useInsertionEffect, useMemo } from 'react';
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
  'use no memo'; // It can't follow a list of dependencies that the caller makes.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller's list decides
  const held = useMemo<{ subscription?: ReturnType<typeof subscribe> }>(() => ({}), dependencies);
  // Before all layout effects, in which a child may post already.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the same list, through `held`
  useInsertionEffect(() => {
    held.subscription ??= subscribe(messageStream);
  }, [held]);
  // Not in the effect above: phones don't undo it for a screen that is removed while it is frozen.
  useEffect(
    () => () => {
      held.subscription?.dispose();
      held.subscription = undefined;
    },
    [held],
  );
  return messageStream;
}
