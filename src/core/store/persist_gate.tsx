import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { logException } from '@/core/crash';
import { once } from '@/utils/once';
import { registerEncryptedReducers } from './register';
import { getStorageKey } from './storage_key';
import { startPersistence } from './store';

/** Reads back what the device kept. It may begin before the gate is there. */
export const restoreState = once(async () => {
  try {
    registerEncryptedReducers(await getStorageKey());
  } catch (error) {
    // Without a key the sign-in stays in memory and lasts until the app closes.
    logException(error);
  }
  await startPersistence();
});

interface PersistGateProps {
  loadingView?: ReactNode;
  onPersistComplete?: () => void;
  children: ReactNode;
}

/** Shows its children once the store holds again what the device kept. */
export function PersistGate({ loadingView, onPersistComplete, children }: PersistGateProps) {
  const [isOpen, setIsOpen] = useState(false);
  const open = useEffectEvent(() => {
    onPersistComplete?.();
    setIsOpen(true);
  });

  useEffect(() => {
    let isMounted = true;
    restoreState().then(() => {
      if (isMounted) open();
    });
    return () => {
      isMounted = false;
    };
  }, []);

  return isOpen ? children : loadingView;
}
