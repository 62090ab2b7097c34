import { useEffect, useState } from 'react';
import { useAppSelector } from '@/core/store';
import { getEnvironment } from './environment';

const NOT_READY = { isReady: false, isMiniTestCDN: null, isBundleTestCDN: null } as const;

/** The content hosts' switches, read again whenever one of them is flipped. */
export function useEnvironment() {
  const switches = useAppSelector(
    ({ mini, debug }) => `${mini.useTestCDN} ${debug.useCodePushStagingEnvironment}`,
  );
  const [read, setRead] = useState<Awaited<ReturnType<typeof getEnvironment>>>();
  // biome-ignore lint/correctness/useExhaustiveDependencies: they say that the stored ones changed
  useEffect(() => {
    getEnvironment().then(setRead);
  }, [switches]);
  return read ? { ...read, isReady: true as const } : NOT_READY;
}
