import { useEffect, useState } from 'react';
import { logException } from '@/core/crash';
import { mainSocket, presenceSocket } from '@/core/realtime';
import { hotswapToSavedEnvironment } from '@/state/debug';

/** Applies the environment that a developer chose. True once it stands, or could not be read. */
export function useSavedEnvironment(): boolean {
  const [isSettled, setIsSettled] = useState(false);
  useEffect(() => {
    hotswapToSavedEnvironment()
      .catch(logException)
      .then(() => {
        mainSocket.init();
        presenceSocket.init();
        setIsSettled(true);
      });
  }, []);
  return isSettled;
}
