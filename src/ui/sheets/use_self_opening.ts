import { NavigationContext } from '@react-navigation/native';
import { use, useSyncExternalStore } from 'react';
import { useTimeout } from '../hooks/use_timeout';
import { useIsCovered } from './layers';

/**
 * Opens something that nobody has asked for, such as a welcome, once the caller's screen has been in
 * front for so many milliseconds, with no sheet, menu or hint over it; never without a delay. So one
 * comes after the other, and none over what the user has just opened.
 */
export function useSelfOpening(open: () => void, delay?: number | null): void {
  const navigation = use(NavigationContext);
  const isInFront = () => navigation?.isFocused() ?? true;
  const follow = (tell: () => void) => {
    const ends = [navigation?.addListener('focus', tell), navigation?.addListener('blur', tell)];
    return () => {
      for (const end of ends) end?.();
    };
  };
  const isFocused = useSyncExternalStore(follow, isInFront);
  const isCovered = useIsCovered();
  const run = () => {
    // A busy device may not have drawn yet what has come in front meanwhile.
    if (isInFront()) open();
  };
  useTimeout(run, isFocused && !isCovered ? delay : null);
}
