import { createContext, type ReactNode, use, useEffect, useSyncExternalStore } from 'react';
import { useAppSelector } from '@/core/store';
import { useRestartHold } from '@/ui/hooks';
import { type Attempt, entrySlip, type Slip } from './entry_slip';

export const SoloOverUnderContext = createContext<typeof entrySlip | undefined>(undefined);

interface ProviderProps {
  children: ReactNode;
  disablePersistence?: boolean;
}

const readPicks = () => entrySlip.read().lineIdsMap;

/** Gives everything below it the entry that the user is building, which ends with his session. */
export function SoloOverUnderProvider({ children, disablePersistence = false }: ProviderProps) {
  const userId = useAppSelector(({ auth }) => auth.user?.user_id);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each user has a slip of his own
  useEffect(() => entrySlip.begin(!disablePersistence), [userId, disablePersistence]);
  const picks = useSyncExternalStore(entrySlip.subscribe, readPicks);
  useRestartHold(Object.keys(picks).length > 0, picks);
  return <SoloOverUnderContext value={entrySlip}>{children}</SoloOverUnderContext>;
}

/** What `read` takes from the slip; only when that changes is the view drawn again. */
export function useSlip<Value>(read: (slip: Slip) => Value): Value {
  const slip = use(SoloOverUnderContext);
  if (!slip) throw new Error('Missing Context Declaration');
  const getValue = () => read(slip.read());
  return useSyncExternalStore(slip.subscribe, getValue, getValue);
}

const readAll = (slip: Slip) => slip;

/** The whole slip. A row or a card reads its own part with `useSlip`. */
export const useSoloOverUnderProvider = (): Slip => useSlip(readAll);

const readAttempt = () => entrySlip.attempt;

/** How far the slip has come on its way to the platform. */
export const useAttempt = (): Attempt => useSyncExternalStore(entrySlip.subscribe, readAttempt);
