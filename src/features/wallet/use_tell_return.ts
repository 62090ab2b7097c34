import { useEffect, useEffectEvent } from 'react';
import { useAppNavigation } from '@/navigation';

/**
 * Whoever waits for the user's return from this page hears of it, whichever way he takes. Below a
 * receipt it goes with the rest of the way, and a payment outside of the app leads on to the wallet:
 * then the user isn't back yet.
 */
export function useTellReturn(tell: (() => void) | undefined) {
  const { addListener, isFocused } = useAppNavigation();
  const leave = useEffectEvent((action: string) => isFocused() && action !== 'POP_TO' && tell?.());
  useEffect(
    () => addListener('beforeRemove', ({ data }) => leave(data.action.type)),
    [addListener],
  );
}
