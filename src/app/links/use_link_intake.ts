import { useEffect, useState } from 'react';
import { tell } from '@/core/analytics';
import { startLinkIntake } from './link_intake';

function createSignal() {
  const signal = { give: () => {} };
  const given = new Promise<void>((resolve) => {
    signal.give = resolve;
  });
  return { ...signal, given };
}

/** Starts the services that links come through. Gives what to call once the store is read back. */
export function useLinkIntake(isEnabled: boolean): () => void {
  const [storeIsRead] = useState(createSignal);
  useEffect(() => {
    if (!isEnabled) return;
    tell('facebook', '$start');
    tell('singular', '$start', { skAdNetworkEnabled: true });
    return startLinkIntake(storeIsRead.given);
  }, [isEnabled, storeIsRead]);
  return storeIsRead.give;
}
