import { AppState } from 'react-native';
import {
  applyMiddleware,
  combineReducers,
  compose,
  legacy_createStore as createStore,
  type Store,
  type StoreEnhancer,
} from 'redux';
import { type PersistorOptions, persistStore } from 'redux-persist';
import { middleware } from './middleware';
import { notifyOncePerFrame } from './notification';
import { registerReducers } from './register';
import { type Reducers, registry } from './registry';
import { timestampReducer } from './timestamp';
import type { AnyAction, AppDispatch, RootState } from './types';

export type AppStore = Omit<Store<RootState, AnyAction>, 'dispatch'> & { dispatch: AppDispatch };

function combine(reducers: Reducers): never {
  const reduce = combineReducers(reducers) as (state: object, action: AnyAction) => object;
  const reduceWithin = (state: object, action: AnyAction) => {
    const next = reduce(state, action);
    const { onlyIn } = action;
    if (!onlyIn) return next;
    return {
      ...state,
      ...Object.fromEntries(Object.entries(next).filter(([key]) => onlyIn.has(key))),
    };
  };
  return reduceWithin as never;
}

const enhancer = compose(
  applyMiddleware(...middleware),
  notifyOncePerFrame('native.ui/SET_APP_STATE'),
) as StoreEnhancer;

// The store keeps the times of requests itself.
registerReducers({ timestamp: timestampReducer });

export const appStore = createStore(combine(registry.getReducers()), enhancer) as AppStore;

const manualStart = { manualPersist: true } as PersistorOptions;
const persistor = persistStore(appStore as Store, manualStart);

registry.setChangeListener((reducers) => appStore.replaceReducer(combine(reducers)));

/** Reads the persisted slices back, and writes each of them after every change from then on. */
export function startPersistence(): Promise<void> {
  persistor.persist();
  // A slice is written field by field, with a timer before each. Out of sight timers may stand still,
  // and a closed app or page has none. Others hear of it later, and put away what is half-written.
  AppState.addEventListener('change', (state) => {
    if (state === 'background') queueMicrotask(persistor.flush);
  });
  return new Promise((resolve) => {
    const finishWhenRead = () => {
      const slicesToRead = persistor.getState().registry;
      if (slicesToRead.length > 0) return;
      unsubscribe();
      resolve();
    };
    const unsubscribe = persistor.subscribe(finishWhenRead);
    finishWhenRead();
  });
}

/** Stops writing and deletes every persisted slice from the device. */
export async function stopPersistanceAndPurge(): Promise<void> {
  persistor.pause();
  // Changes still on their way to the device would otherwise arrive after the deletion.
  await persistor.flush();
  await persistor.purge();
}

/** Whether the persisted slices hold again what the device kept. */
export function getIsRehydrated(state: object): boolean {
  const slices: { _persist?: { rehydrated: boolean } }[] = Object.values(state);
  const marks = slices.flatMap((slice) => slice._persist ?? []);
  return marks.length > 0 && marks.every(({ rehydrated }) => rehydrated);
}

export function getStoreState(): RootState | { hasError: true } {
  try {
    return appStore.getState();
  } catch {
    return { hasError: true };
  }
}
