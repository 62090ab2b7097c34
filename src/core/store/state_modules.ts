import { persistReducer } from './persist_reducer';
import { PERSISTENCE, type Persistence } from './persisted_slices';
import { type AnyReducer, registry } from './registry';
import type { StateModule } from './types';

// biome-ignore lint/suspicious/noExplicitAny: each module has a state of its own
export type AnyStateModule = StateModule<any>;
type Selectors = AnyStateModule['selectors'];
type Defaults = Readonly<Record<string, unknown>>;

/** The selectors of all registered modules by name; of two with one name the later stands. */
export const allSelectors: Selectors = {};

const encryptedModules: Record<string, AnyStateModule> = {};

export function registerSelectors(selectors: Selectors): void {
  Object.assign(allSelectors, selectors);
}

function wrapReducer(
  key: string,
  reducer: AnyReducer,
  initialState?: Defaults,
  encryptionKey?: Uint8Array,
): AnyReducer | undefined {
  const persistence: Persistence | undefined = PERSISTENCE[key];
  switch (persistence?.kind) {
    case 'memory':
      return reducer;
    case 'whole':
      return persistReducer(key, reducer);
    case 'only':
      return persistReducer(key, reducer, persistence.fields);
    case 'allBut':
      return persistReducer(key, reducer, undefined, persistence.fields);
    case 'encrypted':
      // Until there is a key the slice lives in memory: it is never written in the clear.
      return encryptionKey
        ? persistReducer(key, reducer, undefined, undefined, initialState, encryptionKey)
        : reducer;
    default:
      // Its key is missing in the table of persisted slices.
      console.error(`[root_reducer] Failed to register reducer: ${key}`);
      return undefined;
  }
}

/** Adds one slice to the store, kept on the device as the table of persisted slices says. */
export function registerReducer(
  key: string,
  reducer: AnyReducer,
  initialState?: Defaults,
  encryptionKey?: Uint8Array,
): AnyReducer | undefined {
  const wrapped = wrapReducer(key, reducer, initialState, encryptionKey);
  if (wrapped) registry.register(key, wrapped);
  return wrapped;
}

/** Adds the slices of all these modules in one change of the store. */
export function registerStateModules(modules: Readonly<Record<string, AnyStateModule>>): void {
  const reducers: Record<string, AnyReducer> = {};
  for (const [key, module] of Object.entries(modules)) {
    const reducer = wrapReducer(key, module.reducer);
    if (reducer) reducers[key] = reducer;
    if (PERSISTENCE[key]?.kind === 'encrypted') encryptedModules[key] = module;
    registerSelectors(module.selectors);
  }
  registry.registerAll(reducers);
}

/** Replaces the slices that hold secrets by their encrypted form, which the device may keep. */
export function registerEncryptedReducers(encryptionKey: Uint8Array): void {
  for (const [key, { reducer, initialState }] of Object.entries(encryptedModules)) {
    registerReducer(key, reducer, initialState, encryptionKey);
  }
}
