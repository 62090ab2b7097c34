import { useEffect } from 'react';
import { Keyboard } from 'react-native';
import { useSyncedRef } from './use_synced_ref';

/** Calls the latest function each time that the keyboard has closed. Browsers never say so. */
export function useKeyboardHidden(onHidden: () => void): void {
  const latestRef = useSyncedRef(onHidden);
  useEffect(() => {
    const subscription = Keyboard.addListener('keyboardDidHide', () => latestRef.current());
    return () => subscription.remove();
  }, [latestRef]);
}
