import { NavigationContext } from '@react-navigation/native';
import { use, useRef, useState } from 'react';
import { useOnReturn } from './use_on_return';

/**
 * Counts how often the app or the network has come back, for the key of a `useLoadWhenMissing` that
 * is to ask anew. On a covered screen several count as one, once that shows again.
 */
export function useReturns(): number {
  const navigation = use(NavigationContext);
  const [returns, setReturns] = useState(0);
  const isUncounted = useRef(false);
  useOnReturn((kind) => {
    if (kind !== 'focus') isUncounted.current = true;
    if (!isUncounted.current || navigation?.isFocused() === false) return;
    isUncounted.current = false;
    setReturns((count) => count + 1);
  });
  return returns;
}
