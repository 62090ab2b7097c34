import { useState } from 'react';
import type { Failure } from '@/core/api';
import { showNetworkActionFailureToastIfNeeded } from '@/core/message_bus';

/**
 * A value that is saved as soon as it is chosen. The choice shows at once; after the answer the
 * stored value counts again, so a refused one goes back, with a toast unless `tellFailure` has other
 * words. `choose` tells whether it held.
 */
export function useSavedValue<Value>(
  stored: Value,
  save: (value: Value) => Promise<Partial<Failure>>,
  tellFailure: (outcome: Partial<Failure>) => boolean = showNetworkActionFailureToastIfNeeded,
) {
  const [underWay, setUnderWay] = useState<{ value: Value }>();

  async function choose(value: Value): Promise<boolean> {
    const choice = { value };
    setUnderWay(choice);
    const outcome = await save(value);
    setUnderWay((latest) => (latest === choice ? undefined : latest));
    return !tellFailure(outcome);
  }

  return [underWay ? underWay.value : stored, choose] as const;
}
