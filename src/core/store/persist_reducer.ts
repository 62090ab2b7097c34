import {
  FLUSH,
  type PersistedState,
  REHYDRATE,
  persistReducer as wrapReducer,
} from 'redux-persist';
import { keyValueStorage } from '@/platform/storage';
import { encryptFields } from './encryption';
import type { AnyReducer } from './registry';
import type { AnyAction } from './types';

/** An older layout kept each slice as one text under this prefix. */
const OLD_LAYOUT_PREFIX = 'reduxPersist:';

async function readOldLayout(key: string): Promise<PersistedState> {
  const text = await keyValueStorage.getItem(OLD_LAYOUT_PREFIX + key);
  if (!text) return undefined;
  const state = JSON.parse(text);
  await keyValueStorage.removeItem(OLD_LAYOUT_PREFIX + key);
  return state;
}

const isForLibrary = (action: AnyAction, key: string) =>
  action.type === REHYDRATE ? action.key === key : action.type.startsWith('persist/');

/** Keeps a slice on the device: all of it, only some fields or all but some; encrypted with a key. */
export function persistReducer(
  key: string,
  reducer: AnyReducer,
  onlyFields?: string[],
  allButFields?: string[],
  defaults: Readonly<Record<string, unknown>> = {},
  encryptionKey?: Uint8Array,
): AnyReducer {
  const persisted = wrapReducer(
    {
      key,
      storage: keyValueStorage,
      whitelist: onlyFields,
      blacklist: allButFields,
      transforms: encryptionKey ? [encryptFields(encryptionKey, defaults)] : [],
      migrate: async (state) => (state?._persist ? state : readOldLayout(key)),
      // A slow device must not lose what it keeps: without a limit nothing is given up and overwritten.
      timeout: 0,
    },
    reducer,
  ) as AnyReducer;
  // The library copies the whole slice at every action, before it knows whether anything changes.
  return (state, action) => {
    if (!isForLibrary(action, key) && reducer(state, action) === state) return state;
    const next = persisted(state, action);
    return action.type === FLUSH ? state : next;
  };
}
