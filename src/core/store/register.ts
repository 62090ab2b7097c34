import { persistReducer } from './persist_reducer';
import { type AnyReducer, registry } from './registry';
import { type Owner, type Persistence, SLICES, type SliceKey } from './slices';

const SIGNED_OUT = 'auth/LOGOUT_COMPLETED';

const getInitialState = (reducer: AnyReducer) => reducer(undefined, { type: '@@initial' });

function emptyAtSignOut(reducer: AnyReducer, owner: Owner): AnyReducer {
  if (owner === 'device') return reducer;
  return (state, action) => {
    if (action.type !== SIGNED_OUT) return reducer(state, action);
    const empty = getInitialState(reducer);
    if (owner === 'account' || !state) return empty;
    const kept = owner.accountBut.map((field) => [field, state[field]]);
    return { ...empty, ...Object.fromEntries(kept) };
  };
}

function keepOnDevice(key: string, reducer: AnyReducer, persistence: Persistence): AnyReducer {
  // Until there is a key an encrypted slice lives in memory: it is never written in the clear.
  if (persistence === 'memory' || persistence === 'encrypted') return reducer;
  if (persistence === 'whole') return persistReducer(key, reducer);
  return 'only' in persistence
    ? persistReducer(key, reducer, persistence.only)
    : persistReducer(key, reducer, undefined, persistence.allBut);
}

const awaitingKey = new Map<string, AnyReducer>();

/**
 * Adds slices to the store, each emptied and kept as the table of slices says. Only at the start:
 * a stored slice that came later would have missed a sign-out, and bring that user's data back.
 */
export function registerReducers(reducers: { readonly [Key in SliceKey]?: AnyReducer }): void {
  const added: Record<string, AnyReducer> = {};
  for (const [key, plain] of Object.entries(reducers)) {
    if (!Object.hasOwn(SLICES, key)) {
      console.error(`[root_reducer] Failed to register reducer: ${key}`);
      continue;
    }
    const [owner, persistence] = SLICES[key as SliceKey];
    const reducer = emptyAtSignOut(plain, owner);
    if (persistence === 'encrypted') awaitingKey.set(key, reducer);
    added[key] = keepOnDevice(key, reducer, persistence);
  }
  registry.registerAll(added);
}

/** Replaces the slices that hold secrets by their encrypted form, which the device may keep. */
export function registerEncryptedReducers(encryptionKey: Uint8Array): void {
  for (const [key, reducer] of awaitingKey) {
    const defaults = getInitialState(reducer);
    registry.register(
      key,
      persistReducer(key, reducer, undefined, undefined, defaults, encryptionKey),
    );
  }
}
