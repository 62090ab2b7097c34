/*
 * The provider turns the store's fields into one read-only record that fetches what is missing,
 * and shares it together with one map of events. The hook below must run inside the provider; it
 * lays a single mini's actions over the shared record. Minis under the same provider thus share
 * data and fetches, but not actions.
 */
import { createContext, type ReactNode, useContext, useEffect, useMemo, useState } from 'react';
import { useAppDispatch } from '@/core/store';
import type { Mini } from '@/state/mini';
import {
  type EventsMap,
  useActions,
  useEntitlements,
  useEvents,
  useMiniNavigation,
} from '../rights';
import type { MiniContext } from '../sdk/types';
import { TavolenContextBuilder, withActions } from './context_builder';
import { createEntryLoader } from './entry_loader';
import { createLazyFields, useMiniReduxSelector } from './fields';

interface Shared {
  context: MiniContext;
  eventsMap: EventsMap;
}

const SharedContext = createContext<Shared | undefined>(undefined);

/** Follows a dozen slices: it belongs around a mini's screen, not around the app. */
export function MiniContextProvider({ children }: { children: ReactNode }) {
  const dispatch = useAppDispatch();
  const fields = useMiniReduxSelector();
  // A higher count rebuilds the record though the fields are the same, so its readers are drawn
  // again and ask anew.
  const [attempt, setAttempt] = useState(0);
  const [eventsMap] = useState<EventsMap>(() => ({}));
  // One loader outlives the records, so a new record doesn't repeat a fetch that is under way.
  const [loader] = useState(() =>
    createEntryLoader(dispatch, () => setAttempt((former) => former + 1)),
  );
  // After `stop`, a load that ends late finds its key gone and sets no timer.
  useEffect(() => loader.stop, [loader]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each attempt has minis read again
  const context = useMemo(
    () => TavolenContextBuilder(fields, createLazyFields(loader.ask)),
    [fields, loader, attempt],
  );
  // A fresh object at each render would redraw every reader of the context.
  const shared = useMemo(() => ({ context, eventsMap }), [context, eventsMap]);
  return <SharedContext value={shared}>{children}</SharedContext>;
}

/** What one mini gets: the user's data, and its own rights, handlers and actions. */
export function useMiniContextProvider(withNavigation: boolean, mini: Mini | undefined) {
  const shared = useContext(SharedContext);
  if (!shared) throw new Error('Missing Context Declaration');
  const navigate = useMiniNavigation();
  const entitlements = useEntitlements(mini);
  const events = useEvents(mini, shared.eventsMap);
  const actions = useActions(mini, entitlements, withNavigation ? navigate : undefined);
  const context = useMemo(() => withActions(shared.context, actions), [shared.context, actions]);
  return { context, actions, entitlements, events };
}
